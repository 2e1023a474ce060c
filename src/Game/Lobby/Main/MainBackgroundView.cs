namespace Vitrail.Lobby;

/// <summary>The place behind the lobby's screens, with the camera that looks at it.</summary>
public sealed class MainBackgroundView : Component
{
    private static readonly RunState<MainBackgroundView?> Current = new(() => null);

    [Child]
    private readonly BackgroundPointer? pointer;

    /// <summary>Nothing outside the lobby.</summary>
    public static MainBackgroundView? Instance => Current.Value.IfAlive();

    public BackgroundPointer? background => pointer;

    /// <summary>Follows what the screens want to show.</summary>
    public Camera2D? cameraPro2d { get; private set; }

    protected override void OnCreated()
    {
        Current.Value = this;
        cameraPro2d = Owner.GetInChildren<Camera2D>(includeInactive: true);
    }
}
