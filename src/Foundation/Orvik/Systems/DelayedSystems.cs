/*
 * Runs a system's pass once after a delay in real time: StartDelayedRun arms a timer,
 * CheckProcessing feeds it the world's Delta, and the pass that reaches the delay processes the
 * entities and then stops the run.
 */
namespace Orvik;

/// <summary>Processes once, some real time after it was started.</summary>
public abstract class DelayedEntitySystem(Aspect aspect) : EntitySystem(aspect)
{
    private Timer? timer;

    public TimeSpan InitialTimeDelay { get; private set; }

    public bool IsRunning { get; private set; }

    public void StartDelayedRun(TimeSpan delay)
    {
        InitialTimeDelay = delay;
        timer = new(delay);
        IsRunning = true;
    }

    public void Stop()
    {
        if (timer == null)
            throw new NullReferenceException("Call StartDelayRun before Stop.");
        IsRunning = false;
        timer.Reset();
    }

    /// <summary>
    /// With a delay of 5 s and 2 s counted, this gives 3 s. The timer exists whenever IsRunning is
    /// true.
    /// </summary>
    public TimeSpan GetRemainingTimeUntilProcessing() =>
        IsRunning ? InitialTimeDelay - TimeSpan.FromTicks(timer!.AccumulatedTicks) : TimeSpan.Zero;

    /// <param name="accumulatedDelta">By how much the delay was overrun.</param>
    public abstract void ProcessEntities(EntityMap entities, TimeSpan accumulatedDelta);

    /// <summary>
    /// The order matters: without a run the timer isn't touched, while a disabled system still
    /// counts time.
    /// </summary>
    protected override bool CheckProcessing() => IsRunning && timer!.IsReached(EntityWorld.Delta) && IsEnabled;

    protected override void ProcessEntities(EntityMap entities)
    {
        // The overrun is read before Stop resets the timer.
        ProcessEntities(entities, TimeSpan.FromTicks(timer!.AccumulatedTicks));
        Stop();
    }
}

public abstract class DelayedEntityProcessingSystem(Aspect aspect) : DelayedEntitySystem(aspect)
{
    public abstract void Process(Entity entity, TimeSpan accumulatedDelta);

    public override void ProcessEntities(EntityMap entities, TimeSpan accumulatedDelta)
    {
        foreach (var entity in entities)
            Process(entity, accumulatedDelta);
    }
}
