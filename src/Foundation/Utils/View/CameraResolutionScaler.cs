namespace Vitrail.Foundation;

/// <summary>Draws a camera at a reduced resolution and stretches the image.</summary>
public sealed class CameraResolutionScaler : Component
{
    public Camera camera;
    public float renderScale = 1;
    public TextureFilter filterMode = TextureFilter.Bilinear;

    protected override void OnLateFrame() => (camera.RenderScale, camera.ImageFilter) = (renderScale, filterMode);

    protected override void OnDeactivated() => camera.RenderScale = 1;
}
