namespace Vitrail.Battle;

/// <summary>Passes each entity its local time and skips paused ones. An exception in one does not stop the others.</summary>
/// <param name="subscribeSimTime">Takes the time of the world's steps, not that of its drawing passes.</param>
public abstract class EntityProcessingSystemWithLocalTimeScale(Aspect aspect, bool subscribeSimTime)
    : EntityProcessingSystemWithTime(aspect, subscribeSimTime)
{
    public sealed override void Process(Entity entity, float deltaTime)
    {
        var time = entity.GetComponent<TimeScaleComponent>();
        if (time is { IsPaused: true })
            return;
        try
        {
            OnProcess(entity, (time?.TimeScale ?? 1) * deltaTime);
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }

    protected abstract void OnProcess(Entity entity, float deltaTime);
}
