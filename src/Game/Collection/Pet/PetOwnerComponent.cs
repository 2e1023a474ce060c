namespace Vitrail.Collection;

/// <summary>Links a companion to its summoner.</summary>
public sealed class PetOwnerComponent(Entity owner) : IComponent
{
    public Entity Owner { get; } = owner;
}
