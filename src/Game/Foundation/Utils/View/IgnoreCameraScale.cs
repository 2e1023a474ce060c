namespace Vitrail.Foundation;

/// <summary>Keeps its object at its own size although it stands below something that is scaled.</summary>
public sealed class IgnoreCameraScale : Component
{
    protected override void OnStarted() => Transform.LocalScale = Vector3.One / (Transform.Parent?.Scale.X ?? 1);
}
