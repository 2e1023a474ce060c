/*
 * Announces an entity with its type; the entity must already have an EntityTypeComponent.
 */
namespace Vitrail.Battle;

public sealed class EntityCreationEventArg(Entity entity) : EventArgs
{
    public Entity Entity { get; } = entity;
    public EntityType EntityType { get; } = entity.GetComponent<EntityTypeComponent>()!.Type;
}
