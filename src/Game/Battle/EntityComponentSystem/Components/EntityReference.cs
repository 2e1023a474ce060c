namespace Vitrail.Battle;

/// <summary>Links a body in the scene to its entity.</summary>
public sealed class EntityReference : Component
{
    public Entity? Entity { get; set; }
}
