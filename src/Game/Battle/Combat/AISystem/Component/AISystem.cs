namespace Vitrail.Battle;

/// <summary>Ticks the behaviour tree of every combatant.</summary>
public sealed class AISystem(bool subscribeSimTime = true)
    : EntityProcessingSystemWithTime(Aspect.All(typeof(AIComponent)), subscribeSimTime)
{
    public bool enableUpdate { get; set; } = true;

    public override void Process(Entity entity, float deltaTime) => entity.GetComponent<AIComponent>()!.Update(deltaTime);

    protected override void ProcessEntities(EntityMap entities)
    {
        if (enableUpdate)
            base.ProcessEntities(entities);
    }
}
