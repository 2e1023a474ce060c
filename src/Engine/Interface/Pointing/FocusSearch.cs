namespace Vitrail.Engine;

/// <summary>Finds where the <see cref="Focus"/> can go: whatever a pointer could click now, after scrolling if need be.</summary>
internal static class FocusSearch
{
    /// <summary>Pixels by which a target must lie ahead to count as lying in a direction.</summary>
    private const float MinDistance = 4;

    /// <summary>How much more a distance to the side costs than one ahead.</summary>
    private const float SidewaysCost = 3;

    /// <summary>The same within the target's own row or column: the next line of a list is near, wherever in it the button stands.</summary>
    private const float CostAlongLine = 0.25f;

    /// <summary>Pixels that a control straight ahead may be further away than one aside.</summary>
    private const float SidestepCost = 40;

    /// <summary>Something that reacts to a click. A list is there to be scrolled, and a click on it does what one beside it would.</summary>
    public static bool IsControl(SceneObject each) =>
        each.Get<Widget>() != null
        && each.Get<ScrollView>() == null
        && each.Get<PressArea>() is { } area
        && (area.Clicked.Any || each.Get<Slider>() != null || each.Get<HoldAndClickDetector>() != null);

    /// <summary>
    /// In the order of the tree: the controls, and the lists that show none and so have to be scrolled by themselves. What
    /// covers the whole screen counts only if there is nothing else.
    /// </summary>
    public static List<SceneObject> Targets()
    {
        var areas = Scenes.FindAll<PressArea>().Where(area => area.IsActive).Select(area => area.Owner).ToList();
        var controls = areas.FindAll(each => IsControl(each) && IsReachable(each));
        var targets = areas.FindAll(each => controls.Contains(each) ? !CoversScreen(each) : IsPlainList(each, controls));
        return targets.Count > 0 ? targets : controls;
    }

    public static bool IsReachable(SceneObject target)
    {
        if (
            target.GetInParents<Panel>() is { AcceptsFocus: false }
            || target.Get<PressArea>() is not { IsActive: true, AcceptsFocus: true }
        )
            return false;
        if (!IsInView(target))
            return IsReachable(target.Parent!.GetInParents<ScrollView>()!.Owner);
        var hit = HitTest.AtControl(target)?.Area.Owner;
        return hit == target || hit != null && hit.IsWithin(target);
    }

    /// <summary>No list has scrolled it out of sight.</summary>
    public static bool IsInView(SceneObject target)
    {
        for (var list = target.Parent?.GetInParents<ScrollView>(); list != null; list = list.Owner.Parent?.GetInParents<ScrollView>())
            if (!list.IsInView(target))
                return false;
        return true;
    }

    /// <summary>The upper left target of the topmost panel.</summary>
    public static SceneObject? First() =>
        Targets()
            .Where(IsInView)
            .OrderByDescending(target => target.GetInParents<Panel>()?.Depth ?? 0)
            .ThenBy(target => RectOf(target).Center is var center ? center.X - 3 * center.Y : 0)
            .FirstOrDefault();

    /// <summary>The target of a panel that lies closest to a place of <see cref="RectOf"/>.</summary>
    public static SceneObject? Beside(Vector2 place, Panel panel) =>
        Targets()
            .Where(target => target.GetInParents<Panel>() == panel && IsInView(target))
            .MinBy(target => Distance(place, RectOf(target)));

    /// <summary>The next target inside a list, unless reaching it would skip content that the player has not seen.</summary>
    public static SceneObject? NextInList(ScrollView list, SceneObject from, Vector2 direction)
    {
        var view = RectOf(list.Owner);
        var reach = view.Inflated(MathF.Abs(direction.X * view.Width + direction.Y * view.Height) / 2);
        var inside = Targets().Where(target => target.IsWithin(list.Owner) && reach.Overlaps(RectOf(target)));
        return from == list.Owner ? inside.FirstOrDefault(IsInView) : Nearest(inside, from, direction);
    }

    public static SceneObject? Nearest(IEnumerable<SceneObject> targets, SceneObject from, Vector2 direction)
    {
        var start = RectOf(from);
        var others = targets.Where(target => target != from).ToList();
        // A header goes on across a gap, although what lies below it may be nearer.
        var line = LineAround(from, isRow: direction.X != 0);
        if (line != null && NextInLine(others, line, start, direction) is { } next)
            return next;
        if (direction.X != 0)
        {
            // The sideways keys keep their height where they can. Out of a row of controls they lead nowhere else.
            var straight = others.FindAll(target =>
                LiesAhead(start, RectOf(target), direction) && OutsideLine(start, target, direction) <= 0
            );
            if (straight.Count > 0 || line != null && others.Exists(target => target.IsWithin(line)))
                others = straight;
        }
        return others
            .Select(target => (Target: target, Cost: Cost(start, target, direction)))
            .Where(candidate => float.IsFinite(candidate.Cost))
            .OrderBy(candidate => candidate.Cost)
            .FirstOrDefault()
            .Target;
    }

    public static bool CoversScreen(SceneObject each) =>
        RectOf(each) is var rect && rect.Width >= Screen.Width - 1 && rect.Height >= Screen.Height - 1;

    /// <summary>Null if the next control of the line does not lie straight ahead, or if another one stands before it.</summary>
    private static SceneObject? NextInLine(List<SceneObject> targets, SceneObject line, Rect from, Vector2 direction)
    {
        var ahead = targets
            .FindAll(target => LiesAhead(from, RectOf(target), direction))
            .OrderByDescending(target => Overlap(from, RectOf(target), direction).Ahead)
            .ToList();
        var next = ahead.Find(target => target.IsWithin(line));
        return next == ahead.Find(target => Overlap(from, RectOf(target), direction).Aside > 0) ? next : null;
    }

    private static bool LiesAhead(Rect from, Rect to, Vector2 direction) =>
        Vector2.Dot(to.Center - from.Center, direction) >= MinDistance && Overlap(from, to, direction) is not { Aside: <= 0, Ahead: > 0 };

    /// <summary>Lengths that two places share along the direction and across it; negative for a gap.</summary>
    private static (float Ahead, float Aside) Overlap(Rect from, Rect to, Vector2 direction) =>
        from.Intersect(to) is var shared && direction.X != 0 ? (shared.Width, shared.Height) : (shared.Height, shared.Width);

    /// <summary>Infinite for what does not lie in the direction.</summary>
    private static float Cost(Rect from, SceneObject target, Vector2 direction)
    {
        var to = RectOf(target);
        if (!LiesAhead(from, to, direction))
            return float.PositiveInfinity;
        var (overlapAhead, overlapAside) = Overlap(from, to, direction);
        var aside = MathF.Max(0, -overlapAside);
        var outsideLine = OutsideLine(from, target, direction);
        // The distance of the middles only decides between neighbours that both lie straight ahead.
        return MathF.Max(0, -overlapAhead)
            + SidewaysCost * outsideLine
            + CostAlongLine * (aside - outsideLine)
            + (aside > 0 ? SidestepCost : 0)
            + (to.Center - from.Center).Length / 100;
    }

    /// <summary>How far the target's own row or column lies aside.</summary>
    private static float OutsideLine(Rect from, SceneObject target, Vector2 direction) =>
        MathF.Max(0, -Overlap(from, RectOf(LineAround(target, isRow: direction.X == 0) ?? target), direction).Aside);

    /// <summary>The row or column that holds the control. A part of a row belongs to the whole row.</summary>
    private static SceneObject? LineAround(SceneObject control, bool isRow)
    {
        SceneObject? line = null;
        for (var container = control.Parent; container != null; container = container.Parent)
        {
            if (container.Get<Flow>() is not { } flow)
                continue;
            if (isRow ? flow is not RowFlow : flow is not ColumnFlow)
                break;
            line = container;
        }
        return line;
    }

    private static float Distance(Vector2 place, Rect rect) =>
        (new Vector2(Math.Clamp(place.X, rect.Left, rect.Right), Math.Clamp(place.Y, rect.Bottom, rect.Top)) - place).Length;

    private static bool IsPlainList(SceneObject each, List<SceneObject> controls) =>
        each.Get<ScrollView>() is { CanMove: true }
        && IsReachable(each)
        && !controls.Exists(control => control.IsWithin(each) && IsInView(control));

    /// <summary>In window pixels, y up, so that objects of different cameras compare.</summary>
    public static Rect RectOf(SceneObject target)
    {
        var world = target.Get<Widget>()!.RectIn(null);
        if (Drawing.CameraOf(target.Layer) is not { } camera)
            return world;
        var (lower, upper) = (camera.ToPixels(new(world.Left, world.Bottom)), camera.ToPixels(new(world.Right, world.Top)));
        return new(lower.X, -lower.Y, upper.X, -upper.Y);
    }
}
