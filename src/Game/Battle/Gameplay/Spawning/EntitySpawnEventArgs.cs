/*
 * Hands a spawn's listeners the new entity along with the promise of its readiness, because the
 * event is raised without waiting for that promise.
 */
namespace Vitrail.Battle;

public sealed class EntitySpawnEventArgs(Entity entity, Promise<Entity> entityPromise, HeroConfig.BasicStats basicStats) : EventArgs
{
    public long UniqueId { get; } = entity.UniqueId;
    public Entity Entity { get; } = entity;

    /// <summary>Resolved when the entity is ready.</summary>
    public Promise<Entity> EntityPromise { get; } = entityPromise;
    public HeroConfig.BasicStats BasicStats { get; } = basicStats;
}
