namespace Vitrail.Shell;

/// <summary>Strikes a spark wherever the player presses, over everything else.</summary>
public sealed class TouchEffects : Component
{
    private const int PanelsHigher = 99;

    private SceneObject? _particle;

    protected override void OnFrame()
    {
        foreach (var pointer in Input.Pointers)
            if (pointer.WasPressed)
                Strike(pointer.Position);
    }

    private void Strike(Vector2 pixels)
    {
        var rig = CameraUtils.GetCamera(CameraGroup.UI_5);
        // The last one went with its scene.
        if (_particle is not { IsAlive: true })
            _particle = EffectType.Tap.Instantiate(rig, PanelsHigher, true);
        if (_particle == null || rig.GetInChildren<Camera>() is not { } camera)
            return;
        _particle.Transform.Position = camera.FromPixels(pixels);
        _particle.PlayFx();
    }
}
