namespace Vitrail.Foundation;

/// <summary>Multiplies the image of the camera on this object by what a second camera, which sees only lights, draws.</summary>
public sealed class LightingRenderTexture : Component
{
    public Material? ScreenMat;
    public Camera lightingCam;

    protected override void OnStarted()
    {
        lightingCam.Target = new(Screen.Width, Screen.Height);
        ScreenMat?.SetTexture(Material.LightTexture, lightingCam.Target);
        Get<Camera>()!.ImageMaterial = ScreenMat;
    }
}
