/*
 * Lets queries and events tell what type an entity is.
 */
namespace Vitrail.Battle;

public sealed class EntityTypeComponent(EntityType type) : IComponent
{
    public EntityType Type { get; } = type;
}
