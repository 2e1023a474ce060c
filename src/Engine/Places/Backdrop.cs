namespace Vitrail.Engine;

/// <summary>A renderer of a place that skips what the ground or water in front of it hides.</summary>
internal abstract class Backdrop : Renderer
{
    /// <summary>The height below which everything is covered; null if nothing is.</summary>
    public float? CoveredBelow { get; init; }

    protected void BeginUncovered(DrawList list, Camera camera, Blend blend = Blend.Normal)
    {
        // Clip regions are upright on the screen, so they don't fit a rolled camera.
        Rect? clip = CoveredBelow is { } height && camera.Transform.Euler.Z == 0 ? camera.ViewArea with { Bottom = height } : null;
        list.Begin(SortOrder, new() { Blend = blend, Clip = clip });
    }
}
