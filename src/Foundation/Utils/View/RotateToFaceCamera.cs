namespace Vitrail.Foundation;

/// <summary>Turns an object about its upright axis so that it always shows the camera its front, or its back.</summary>
public sealed class RotateToFaceCamera : Component
{
    public enum Dir
    {
        Front = 0,
        Back = 1,
    }

    public Dir face { get; init; }

    /// <summary>What it looks at; the first camera of the scene unless it is set.</summary>
    public Transform? cameraTransform { get; set; }

    protected override void OnFrame()
    {
        cameraTransform ??= Drawing.Cameras.FirstOrDefault()?.Transform;
        if (cameraTransform == null)
            return;
        var way = cameraTransform.Position - Transform.Position;
        if (face == Dir.Back)
            way = -way;
        Transform.Euler = new(0, MathF.Atan2(way.X, way.Z) * Angles.ToDegrees, 0);
    }
}
