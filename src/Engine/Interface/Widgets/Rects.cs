namespace Vitrail.Engine;

/// <summary>Axis-aligned rectangles, carried from one object's space to another's.</summary>
public static class Rects
{
    /// <summary>A rectangle of one space as another sees it; no space means the world.</summary>
    internal static Rect In(Rect rect, Transform? from, Transform? to)
    {
        if (from == to)
            return rect;
        return Rect
            .Empty.Including(Carry(rect.Left, rect.Bottom))
            .Including(Carry(rect.Right, rect.Bottom))
            .Including(Carry(rect.Left, rect.Top))
            .Including(Carry(rect.Right, rect.Top));

        Vector2 Carry(float x, float y) => Point(from == null ? new(x, y) : from.ToWorld(new(x, y)), to);
    }

    internal static Vector2 Point(Vector3 world, Transform? to) => to == null ? world : to.ToLocal(world);

    /// <summary>A rectangle around an object as its parent sees it; turns are left out.</summary>
    internal static Rect LocalRect(this Transform transform, Rect rect)
    {
        var (place, scale) = (transform.LocalPosition, transform.LocalScale);
        var (a, b) = (place.X + rect.Left * scale.X, place.X + rect.Right * scale.X);
        var (c, d) = (place.Y + rect.Bottom * scale.Y, place.Y + rect.Top * scale.Y);
        return new(MathF.Min(a, b), MathF.Min(c, d), MathF.Max(a, b), MathF.Max(c, d));
    }

    /// <summary>
    /// What all active widgets here and below cover, as a space sees it; no space means the world. Empty when there are none.
    /// </summary>
    public static Rect Bounds(SceneObject root, Transform? space, bool includeInactive = false)
    {
        var bounds = Rect.Empty;
        Include(root);
        return bounds.IsEmpty ? default : bounds;

        void Include(SceneObject each)
        {
            if ((each.IsPendingDestroy || !includeInactive && !each.Active) && each != root)
                return;
            if (each.Get<Widget>() is { Enabled: true } widget)
            {
                var rect = widget.RectIn(space);
                if (rect.Width > 0 || rect.Height > 0)
                    bounds = bounds.Including(rect);
            }
            // What a clipping panel hides doesn't count.
            if (each != root && each.Get<Panel>() is { Clips: true })
                return;
            foreach (var child in each.ChildList)
                Include(child);
        }
    }
}
