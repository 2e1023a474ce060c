namespace Vitrail.Foundation;

/// <summary>Holds an object's turn in the world about some axes, however its parents turn.</summary>
public sealed class LockRotation : Component
{
    private Vector3 _originalRot;

    public bool lockX { get; init; }
    public bool lockY { get; init; }
    public bool lockZ { get; init; }

    protected override void OnCreated() => _originalRot = Transform.Euler;

    protected override void OnFrame()
    {
        var now = Transform.Euler;
        Transform.Euler = new(lockX ? _originalRot.X : now.X, lockY ? _originalRot.Y : now.Y, lockZ ? _originalRot.Z : now.Z);
    }
}
