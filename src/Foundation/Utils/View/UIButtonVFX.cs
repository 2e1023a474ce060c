namespace Vitrail.Foundation;

/// <summary>Shows an effect for a while after each click.</summary>
public sealed class UIButtonVFX : Component
{
    [Child]
    private readonly SceneObject vfx;

    private float elapsed;

    /// <summary>Seconds; a click meanwhile starts them again.</summary>
    public float duration { get; init; } = 1;

    public void PlayVfx()
    {
        elapsed = duration;
        vfx.Active = true;
    }

    protected override void OnCreated()
    {
        vfx.Active = false;
        Owner.GetOrAdd<PressArea>().Clicked += PlayVfx;
    }

    protected override void OnFrame()
    {
        if (elapsed <= 0)
            return;
        elapsed -= Clock.Delta;
        if (elapsed <= 0)
            vfx.Active = false;
    }
}
