namespace Vitrail.Battle;

/// <summary>Where a body touched the map.</summary>
/// <param name="gavethCollisionType">Null for an object that brings none.</param>
public readonly record struct GavethCollision(
    CollisionSphere collisionSphere,
    GavethCollisionType? gavethCollisionType,
    SceneObject sceneObject,
    Vector3 point,
    Vector3 normal
);

/// <summary>What kind of ground an object is. Objects without one are ordinary ground.</summary>
public sealed class GavethCollisionType : Component
{
    /// <summary>Degrees of the steepest slope on which one can stand.</summary>
    public float StandAngle { get; set; } = 80;

    public float SlopeLimit { get; set; } = 80;
}
