namespace Vitrail.Battle;

/// <summary>
/// Ticks the behaviour tree of every combatant whose time passes. In a hit stop a tree would take the frozen body for one out
/// of control, and begin again what it was waiting for.
/// </summary>
public sealed class AISystem(bool subscribeSimTime = true)
    : EntityProcessingSystemWithTime(Aspect.All(typeof(AIComponent)), subscribeSimTime)
{
    public bool enableUpdate { get; set; } = true;

    public override void Process(Entity entity, float deltaTime)
    {
        if (entity.GetComponent<TimeScaleComponent>() is not { IsPaused: true })
            entity.GetComponent<AIComponent>()!.Update(deltaTime);
    }

    protected override void ProcessEntities(EntityMap entities)
    {
        if (enableUpdate)
            base.ProcessEntities(entities);
    }
}
