namespace Vitrail.Shell;

/// <summary>Holds a camera and a tap effect across scenes.</summary>
public sealed class MouseClickDetect : Component
{
    private const int PanelDepthOffset = 99;

    public Camera? camera { get; private set; }
    public SceneObject? fx { get; private set; }

    /// <summary>Without a running context there is no camera, which is no error.</summary>
    public void CheckCamera()
    {
        if (camera.IfAlive() == null && GameContext.Active.Count > 0)
            camera = CameraUtils.GetCamera(CameraGroup.UI_2).GetInChildren<Camera>();
    }

    public void InitFx(SceneObject parent) => fx = EffectType.Tap.Instantiate(parent, PanelDepthOffset, true);

    protected override void OnCreated() => Owner.Survives = true;
}
