namespace Vitrail.Foundation;

/// <summary>Keeps its object's size under a scaled parent.</summary>
public sealed class IgnoreCameraScale : Component
{
    protected override void OnStarted() => Transform.LocalScale = Vector3.One / (Transform.Parent?.Scale.X ?? 1);
}
