/*
 * Each paint finds the enclosing scroll view, compares its window with the cached content bounds
 * and draws the bar as two triangles. Look refreshes those bounds on every paint while the view
 * moves, otherwise only after the refresh interval.
 */
namespace Vitrail.Engine;

/// <summary>A thin bar at the edge of the scroll view above it, as long as the share that is seen; gone when everything is.</summary>
public sealed class ScrollIndicator : Widget
{
    private const int Thickness = 4;
    private const double RefreshInterval = 0.25;

    private ScrollView? view;
    private Rect content;
    /// <summary>
    /// Negative infinity makes the first paint measure, so the content bounds are never used unset.
    /// </summary>
    private double refreshedAt = double.NegativeInfinity;

    protected internal override void Paint(in Painter painter)
    {
        view ??= Owner.GetInParents<ScrollView>();
        if (view == null)
            return;
        // An idle list rarely changes size.
        if (view.IsMoving || Clock.RealTime - refreshedAt > RefreshInterval)
            Look();
        var window = view.View.LocalRect;
        var isAcross = view.Axis == ScrollAxis.Horizontal;
        var (start, end, length) = isAcross
            ? (window.Left - content.Left, content.Right - window.Right, content.Width)
            : (content.Top - window.Top, window.Bottom - content.Bottom, content.Height);
        // Also keeps the divisions below from a zero length.
        if (length <= 0 || start + end <= 2)
            return;
        // With content 1000 high, a window of 200 and 300 hidden above, the bar runs from 0.3 to
        // 0.5 of the window. Dragged past an end, clamping shortens it.
        var (from, to) = (Math.Clamp(start / length, 0, 1), 1 - Math.Clamp(end / length, 0, 1));
        var bar = isAcross
            ? new Rect(window.Left + window.Width * from, window.Bottom, window.Left + window.Width * to, window.Bottom + Thickness)
            : new Rect(window.Right - Thickness, window.Top - window.Height * to, window.Right, window.Top - window.Height * from);
        painter.Begin();
        // Qualified because the method Look hides the class here.
        var color = painter.Fade(Engine.Look.Pale.WithAlpha(view.IsMoving ? 0.8f : 0.35f)).Packed;
        var (a, b) = (painter.ToCamera(new(bar.Left, bar.Top)), painter.ToCamera(new(bar.Right, bar.Bottom)));
        painter.List.Triangle(a, new(b.X, a.Y), b, color);
        painter.List.Triangle(a, b, new(a.X, b.Y), color);
    }

    private void Look()
    {
        refreshedAt = Clock.RealTime;
        content = view!.ContentBounds;
    }
}
