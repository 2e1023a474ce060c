namespace Orvik;

/// <summary>Processes each time an interval of real time has passed.</summary>
public abstract class IntervalEntitySystem(TimeSpan interval, Aspect aspect) : EntitySystem(aspect)
{
    private readonly Timer timer = new(interval);

    // The timer counts on while the system is disabled.
    protected override bool CheckProcessing() => timer.IsReached(EntityWorld.Delta) && IsEnabled;
}

public abstract class IntervalEntityProcessingSystem(TimeSpan interval, Aspect aspect) : IntervalEntitySystem(interval, aspect)
{
    public abstract void Process(Entity entity);

    protected override void ProcessEntities(EntityMap entities)
    {
        foreach (var entity in entities)
            Process(entity);
    }
}

public abstract class IntervalTagSystem(TimeSpan interval, string tag) : TagSystem(tag)
{
    private readonly Timer timer = new(interval);

    protected override bool CheckProcessing() => timer.IsReached(EntityWorld.Delta) && IsEnabled;
}
