namespace Vitrail.Foundation;

/// <summary>Sets a fixed world rotation every frame, after everything else has moved the object.</summary>
public sealed class RotationKeeper : Component
{
    /// <summary>Radians about x, y and z.</summary>
    public Vector3 rotation { get; set; }

    protected override void OnLateFrame() => Transform.Euler = rotation * Angles.ToDegrees;
}
