/*
 * Adds up the caster's path frame by frame and triggers the action's event once the sum reaches
 * the set distance.
 */
namespace Vitrail.Battle;

/// <summary>Raises an event id whenever the caster has gone some way, once a frame at most.</summary>
public sealed class DistanceTracker(DistanceTrackerAction action, Skill skill, Skills.Character caster) : Loopable
{
    /// <summary>
    /// End frame 45 is 1.5 s into the skill; started at 0.5 s, the tracker runs for 1 s.
    /// </summary>
    private readonly float duration = FrameAndSecondsConverter._30Fps.FramesToSeconds(action.endFrame) - skill.Elapsed;
    private Vector3 lastPosition = caster.Position;
    private float travelled;
    private double elapsed;

    public bool IsFinished { get; private set; }

    public void Update(float dt)
    {
        elapsed += dt;
        travelled += (caster.Position - lastPosition).Length;
        if (travelled >= action.distance)
        {
            skill.TriggerEventWithId(action.eventId);
            // The surplus is dropped: 5 travelled against a distance of 2 gives one event, not
            // two.
            travelled = 0;
        }
        lastPosition = caster.Position;
        IsFinished |= elapsed >= duration;
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => IsFinished = true;
}
