/*
 * Counts time in Update and fires the event in LateUpdate, once after the wait and then once per
 * interval if it repeats. Without repeat, IsFinished is already true after the Update that reaches
 * the wait time, before LateUpdate has fired.
 */
namespace Vitrail.Battle.Skills;

/// <summary>Fires an event id after a delay, and optionally repeats it.</summary>
public sealed class Timer(TimerAction action, Skill skill) : Loopable
{
    private readonly float waitTime = FrameAndSecondsConverter._30Fps.FramesToSeconds(action.frame);
    private readonly float interval = FrameAndSecondsConverter._30Fps.FramesToSeconds(action.interval);
    private double elapsed,
        intervalElapsed;
    private bool hasFired,
        isInterrupted;
    private int repeatCount;

    public bool IsFinished => isInterrupted || (action.repeat ? repeatCount >= action.count : IsDue);

    private bool IsDue => elapsed >= waitTime;

    public void Update(float dt)
    {
        elapsed += dt;
        if (IsDue)
            intervalElapsed += dt;
    }

    public void LateUpdate(float dt)
    {
        if (!IsDue)
            return;
        if (!hasFired)
        {
            hasFired = true;
            skill.TriggerEventWithId(action.eventId);
        }
        if (!action.repeat || intervalElapsed < interval)
            return;
        intervalElapsed -= interval;
        // The first firing is not counted, so a count of 2 means three events in all.
        repeatCount++;
        skill.TriggerEventWithId(action.eventId);
    }

    public void Interrupt() => isInterrupted = true;
}
