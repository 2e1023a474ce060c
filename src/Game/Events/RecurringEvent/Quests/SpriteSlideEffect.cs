namespace Vitrail.Events;

/// <summary>Lets the <see cref="ProgressBar"/> beside it slide to a value, with the spark "vfx" at its tip.</summary>
public sealed class SpriteSlideEffect : Component
{
    /// <summary>The share of the remaining distance that a frame covers.</summary>
    private const float stepUpdateSlide = 0.1f;
    private const float SnapDistance = 0.05f;

    [Child]
    private readonly SceneObject vfx;

    private float targetValue;

    private ProgressBar Slide => Get<ProgressBar>()!;

    public void SetTargetValue(float value) => targetValue = value;

    public void Finish() => (Slide.Value, vfx.Active) = (targetValue, false);

    protected override void OnFrame()
    {
        var diff = targetValue - Slide.Value;
        if (MathF.Abs(diff) <= SnapDistance)
        {
            Finish();
            return;
        }
        Slide.Value += diff * stepUpdateSlide;
        vfx.At((Slide.Value - 0.5f) * Get<Widget>()!.Width, 0).Active = true;
    }
}
