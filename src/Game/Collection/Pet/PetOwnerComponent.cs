namespace Vitrail.Collection;

/// <summary>Leads from a companion to whoever summoned it.</summary>
public sealed class PetOwnerComponent(Entity owner) : IComponent
{
    public Entity Owner { get; } = owner;
}
