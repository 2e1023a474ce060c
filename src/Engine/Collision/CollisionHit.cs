namespace Vitrail.Engine;

/// <summary>What a cast met first.</summary>
/// <param name="Distance">How far the ray, or the circle's centre, travelled.</param>
/// <param name="Point">Where they touch.</param>
/// <param name="Normal">Out of the surface, towards the circle's centre.</param>
public readonly record struct CollisionHit(Collider Collider, float Distance, Vector3 Point, Vector3 Normal);
