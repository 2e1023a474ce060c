/*
 * Grows its object evenly on all axes by scaleSpeed units a second, and starts over once the scale
 * exceeds endScale.
 */
namespace Vitrail.Foundation;

/// <summary>A ring that grows, once or again and again.</summary>
public sealed class ShockwaveScript : Component
{
    /// <summary>A second.</summary>
    public float scaleSpeed;
    public float startScale,
        endScale;
    public bool autoDestroy;

    protected override void OnStarted() => Transform.LocalScale = Vector3.One * startScale;

    protected override void OnFrame()
    {
        Transform.LocalScale += Vector3.One * (scaleSpeed * Clock.Delta);
        // X stands for all axes, as they grow alike. From 1 to 3 at speed 2 takes about a second.
        if (Transform.LocalScale.X <= endScale)
            return;
        if (autoDestroy)
            Owner.Destroy();
        Transform.LocalScale = Vector3.One * startScale;
    }
}
