namespace Vitrail.Engine;

/// <summary>Finds what a press hits: the last-drawn object at that point.</summary>
internal static class HitTest
{
    /// <summary>
    /// What has a higher rank is drawn later. Cameras are compared first, then the order in the panel's layer, then the panels' turns.
    /// </summary>
    private readonly record struct Rank(int Camera, long Order, int Turn) : IComparable<Rank>
    {
        public int CompareTo(Rank other) => (Camera, Order, Turn).CompareTo((other.Camera, other.Order, other.Turn));
    }

    private static readonly RunState<List<PressArea>> Areas = new(() => []);

    private static readonly RunState<int> Changes = new(() => 0);

    /// <summary>Changes whenever an area appears or disappears.</summary>
    public static int Version => Changes.Value;

    public static void Add(PressArea area)
    {
        Areas.Value.Add(area);
        Changes.Value++;
    }

    public static void Remove(PressArea area)
    {
        Areas.Value.Remove(area);
        Changes.Value++;
    }

    /// <param name="ignoring">The areas inside it let the press through.</param>
    public static PressArea? At(Vector2 pixels, SceneObject? ignoring = null)
    {
        PressArea? best = null;
        Rank bestRank = default;
        foreach (var area in Areas.Value)
        {
            // An object scaled to zero cannot be hit.
            if (Drawing.CameraOf(area.Owner.Layer) is not { } camera || area.Transform.Plane.GetDeterminant() == 0)
                continue;
            var world = camera.FromPixels(pixels);
            if (!area.Rect.Contains(area.Transform.ToLocal(world)) || ignoring != null && area.Owner.IsWithin(ignoring))
                continue;
            var panel = area.Owner.GetInParents<Panel>();
            if (
                panel != null
                && (!panel.IsActive || panel.VisibleRect(System.Numerics.Matrix3x2.Identity) is { } visible && !visible.Contains(world))
            )
                continue;
            var rank = RankOf(area.Owner, camera, panel);
            if (best != null && (rank.CompareTo(bestRank) is var order && order < 0 || order == 0 && !IsLater(area.Owner, best.Owner)))
                continue;
            (best, bestRank) = (area, rank);
        }
        return best;
    }

    /// <summary>What a pointer at the centre of a control would press, unless that is behind the control.</summary>
    public static (PressArea Area, Vector2 Pixels)? AtControl(SceneObject control, SceneObject? ignoring = null)
    {
        if (!control.ActiveInScene || Drawing.CameraOf(control.Layer) is not { } camera)
            return null;
        var pixels = camera.ToPixels(Middle(control));
        if (At(pixels, ignoring) is not { } hit)
            return null;
        if (hit.Owner == control || hit.Owner.IsWithin(control))
            return (hit, pixels);
        if (Drawing.CameraOf(hit.Owner.Layer) is not { } hitCamera)
            return null;
        var order = RankOf(hit.Owner, hitCamera, hit.Owner.GetInParents<Panel>())
            .CompareTo(RankOf(control, camera, control.GetInParents<Panel>()));
        return order > 0 || order == 0 && IsLater(hit.Owner, control) ? (hit, pixels) : null;
    }

    public static Vector3 Middle(SceneObject control)
    {
        var rect = control.Get<PressArea>()?.Rect ?? control.Get<Widget>()?.LocalRect ?? default;
        return control.Transform.ToWorld(new(rect.Center.X, rect.Center.Y));
    }

    private static Rank RankOf(SceneObject each, Camera camera, Panel? panel) =>
        panel == null
            ? new(camera.Order, long.MinValue, 0)
            : new(camera.Order, panel.Order(0, each.Get<Widget>()?.Depth ?? 0), Drawing.SequenceOf(panel));

    /// <summary>Whether one object of a panel comes after another when the tree is read from the top.</summary>
    private static bool IsLater(SceneObject each, SceneObject other)
    {
        var (a, b) = (each, other);
        for (var ahead = Level(a) - Level(b); ahead > 0; ahead--)
            a = a.Parent!;
        for (var ahead = Level(b) - Level(each); ahead > 0; ahead--)
            b = b.Parent!;
        if (a == b)
            return Level(each) > Level(other);
        while (a.Parent != b.Parent)
            (a, b) = (a.Parent!, b.Parent!);
        return a.SiblingIndex > b.SiblingIndex;

        static int Level(SceneObject each) => each.Parent == null ? 0 : Level(each.Parent) + 1;
    }
}
