namespace Vitrail.Foundation;

/// <summary>Gives an object a fixed turn in the world, in every frame after everything else has moved it.</summary>
public sealed class RotationKeeper : Component
{
    /// <summary>Radians about x, y and z.</summary>
    public Vector3 rotation { get; set; }

    protected override void OnLateFrame() => Transform.Euler = rotation * Angles.ToDegrees;
}
