/*
 * Sorts entities with health into two lists, one for pending hits and one for recorded healing,
 * which the damage system queues when its own step begins. An entity with both is in both lists.
 */
namespace Vitrail.Battle;

/// <summary>Lists the entities that the damage system has to process in this step.</summary>
public sealed class CollectorSystem() : EntityProcessingSystem(Aspect.All(typeof(HealthComponent)))
{
    public List<Entity> EntitiesReceiveDirectDamage { get; } = [];
    public List<Entity> EntitiesRecoverHealth { get; } = [];

    public override void Process(Entity entity)
    {
        var health = entity.GetComponent<HealthComponent>()!;
        if (health.ReceivedDamages.Count > 0)
            EntitiesReceiveDirectDamage.Add(entity);
        if (health.HealthRecoveryHistory.Count > 0)
            EntitiesRecoverHealth.Add(entity);
    }

    protected override void Begin()
    {
        // Otherwise entities of the previous step would be listed again.
        EntitiesReceiveDirectDamage.Clear();
        EntitiesRecoverHealth.Clear();
    }
}
