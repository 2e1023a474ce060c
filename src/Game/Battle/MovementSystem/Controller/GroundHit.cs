namespace Vitrail.Battle;

/// <summary>Ground that a probe found. One that found none is all zero, which counts as flat and close.</summary>
public readonly record struct GroundHit(Vector3 point, Vector3 normal, float distance);
