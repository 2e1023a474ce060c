namespace Vitrail.Lobby;

/// <summary>Moves a bar's thumb to another offset while the bar is full.</summary>
public sealed class ProgressBarOffsetThumb : Component
{
    public ProgressBar? ProgressBar;
    public SceneObject? thumb;
    public Vector3 offset;
    public Vector3 offsetWhenProgressFully;

    public void UpdatePosition()
    {
        if (ProgressBar != null && thumb != null)
            thumb.Transform.LocalPosition = ProgressBar.Value == 1 ? offsetWhenProgressFully : offset;
    }
}
