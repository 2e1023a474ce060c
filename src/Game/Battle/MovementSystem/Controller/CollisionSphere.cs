namespace Vitrail.Battle;

/// <summary>One of the spheres that a body is made of when it meets the map.</summary>
[Owned]
public sealed class CollisionSphere
{
    /// <summary>Units from the body's place; mirrored when the body looks left.</summary>
    public Vector2 offset { get; set; }

    public bool isFeet { get; init; }
    public bool isHead { get; init; }
}
