namespace Vitrail.Foundation.SceneParts;

/// <summary>Turns its object about the object's own upright axis.</summary>
public sealed class Turnaround : Component
{
    /// <summary>Degrees per second.</summary>
    public float speed { get; set; }

    protected override void OnFrame() => Transform.LocalRotation *= Quaternion.AngleAxis(speed * Clock.Delta, Vector3.Up);
}
