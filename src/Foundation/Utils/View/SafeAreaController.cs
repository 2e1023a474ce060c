/*
 * Checks the screen size once at start and sets either the camera's viewport or the panel's region
 * by mode; after a later change of size or mode, ExecuteScale must be called again.
 */
namespace Vitrail.Foundation;

/// <summary>Keeps a camera or a panel away from the edges of screens that have a notch, recognized by their size.</summary>
public sealed class SafeAreaController : Component
{
    private static readonly (int Width, int Height)[] specificSizes = [(1792, 828), (2436, 1125), (2688, 1242)];

    public Mode mode;
    public Rect cameraRect = new(0.05f, 0, 0.95f, 1);
    public Vector2 panelSize = new(1404, 720);

    public enum Mode
    {
        Panel = 0,
        Camera = 1,
    }

    public void ExecuteScale()
    {
        // Both numbers must match in this order: 2436 by 1125 counts, 1125 by 2436 does not.
        var hasNotch = specificSizes.Contains((Screen.Width, Screen.Height));
        if (mode == Mode.Camera && Get<Camera>() is { } camera)
            camera.Viewport = hasNotch ? cameraRect : Camera.FullViewport;
        else if (mode == Mode.Panel && Get<Panel>() is { } panel)
            Fit(panel, hasNotch);
    }

    protected override void OnStarted() => ExecuteScale();

    private void Fit(Panel panel, bool hasNotch)
    {
        panel.Clips = false;
        panel.Region = hasNotch ? Rect.Around(Vector2.Zero, panelSize.X, panelSize.Y) : null;
        // Without a notch the panel keeps its position.
        if (hasNotch)
            Transform.LocalPosition = Vector3.Zero;
    }
}
