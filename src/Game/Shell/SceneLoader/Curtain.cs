namespace Vitrail.Shell;

/// <summary>A black overlay from which a new scene fades in. It does not block presses.</summary>
public sealed class Curtain : Component
{
    private const float Seconds = 0.35f;

    /// <summary>The frame that builds a scene may be long and must not skip the animation.</summary>
    private const float MaxStep = 1 / 30f;

    private const int CameraOrder = 200;

    private readonly Shape darkness = new(new PlainForm(Color.Black, 0), Interface.MinWidth, Interface.MinHeight);
    private float left;

    /// <summary>Call it when what is seen changes as a whole.</summary>
    public static void Rise()
    {
        var curtain = Scenes.FindFirst<Curtain>() ?? Create();
        curtain.left = Seconds;
        curtain.darkness.Alpha = 1;
    }

    protected override void OnFrame()
    {
        left -= MathF.Min(Clock.RealDelta, MaxStep);
        darkness.Alpha = Easing.EaseInQuad.Evaluate(left / Seconds);
        if (left <= 0)
            Owner.Destroy();
    }

    private static Curtain Create()
    {
        var layer = Layers.Index(GameLayers.Curtain);
        var curtain = new Curtain();
        var view = InterfaceView.Create(nameof(Curtain), layer, CameraOrder).With(curtain);
        view.With(new SceneObject("darkness", curtain.darkness).FillScreen(2));
        view.SetLayerOfAll(layer);
        view.Survives = true;
        Scenes.Add(view);
        return curtain;
    }
}
