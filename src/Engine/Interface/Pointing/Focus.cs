namespace Vitrail.Engine;

/// <summary>
/// A visible frame that arrow keys and the gamepad move from button to button, so that every screen works without a
/// mouse. It reaches what a pointer could press now.
/// </summary>
public static class Focus
{
    private static readonly RunState<State> Now = new(() => new());

    /// <summary>The widget that the frame lies around. When a window has closed, the one from which it was opened.</summary>
    public static Widget? Current => Now.Value.Path.FindLast(widget => widget.IsActive);

    public static void Set(SceneObject? control)
    {
        var path = Now.Value.Path;
        var last = Math.Max(0, path.FindLastIndex(widget => widget.IsActive));
        path.RemoveRange(last, path.Count - last);
        if (control?.Get<Widget>() is { } widget)
            path.Add(widget);
    }

    /// <summary>For windows that have just opened: moves the frame to their main control, if the player uses it at all.</summary>
    public static void Enter(SceneObject control)
    {
        if (Now.Value.Path.Count > 0)
            Append(control);
    }

    internal static void Hide() => Now.Value.Path.Clear();

    internal static void HandleKeys()
    {
        if (Pushed(Key.Enter, Key.Space, Key.PadSouth) is { } key && Current is { } focused)
        {
            if (IsReachable(focused.Owner))
                KeyBinding.Press(key, focused.Owner);
            else if (Reachable() is { Length: > 0 } open)
                Append(First(open).Owner);
        }
        if (Direction() is not { } way)
            return;
        if (way.X != 0 && Current?.Get<Slider>() is { } slider)
        {
            slider.Step(MathF.Sign(way.X));
            return;
        }
        var reachable = Reachable();
        if (reachable.Length == 0)
            return;
        if (Current is not { } from || !IsReachable(from.Owner))
            Append(First(reachable).Owner);
        else if (Next(reachable, from.Owner, way) is { } next)
            Set(next.Owner);
        else
            return;
        Current!.Owner.GetInParents<ScrollView>()?.ScrollIntoView(Current.Owner);
    }

    internal static void Paint(in Painter painter) => FocusRing.Paint(painter, Current!);

    /// <summary>Leaves the frame's place to be returned to.</summary>
    private static void Append(SceneObject control)
    {
        if (control.Get<Widget>() is not { } widget)
            return;
        Now.Value.Path.Remove(widget);
        Now.Value.Path.Add(widget);
    }

    private static PressArea[] Reachable() => [.. HitTest.All.Where(area => AcceptsFocus(area) && IsReachable(area.Owner))];

    internal static bool IsControl(SceneObject each) => each.Get<PressArea>() is { } area && AcceptsFocus(area);

    private static bool AcceptsFocus(PressArea area) =>
        area.Get<Widget>() != null && (area.Get<Button>() != null || area.Get<Slider>() != null || area.Get<TextInput>() != null);

    private static bool IsReachable(SceneObject control)
    {
        if (control.GetInParents<Panel>() is { AcceptsFocus: false })
            return false;
        if (HitTest.AtControl(control) is { } hit && hit.Area.Owner == control)
            return true;
        // Rows that a list has scrolled out of sight can be reached as long as the list itself can.
        return control.Parent?.GetInParents<ScrollView>() is { } list
            && !list.IsInView(control)
            && HitTest.AtControl(list.Owner) is { } inList
            && (inList.Area.Owner == list.Owner || HitTest.IsWithin(inList.Area.Owner, list.Owner));
    }

    private static PressArea First(PressArea[] reachable) =>
        reachable
            .OrderByDescending(area => area.Owner.GetInParents<Panel>()?.Depth ?? 0)
            .ThenBy(area => Place(area.Owner) is var place ? place.X - 2 * place.Y : 0)
            .First();

    private static PressArea? Next(PressArea[] reachable, SceneObject from, Vector2 way)
    {
        var start = Place(from);
        PressArea? best = null;
        var min = float.MaxValue;
        foreach (var area in reachable)
        {
            var step = Place(area.Owner) - start;
            var ahead = Vector2.Dot(step, way);
            var aside = MathF.Abs(Vector2.Cross(step, way));
            if (area.Owner == from || ahead < 4 || aside > ahead * 3)
                continue;
            var cost = ahead + aside * 2;
            if (cost >= min)
                continue;
            (best, min) = (area, cost);
        }
        return best;
    }

    private static Vector2 Place(SceneObject control) =>
        Drawing.CameraOf(control.Layer) is { } camera ? camera.ToViewport(HitTest.Middle(control)) * 1000 : HitTest.Middle(control);

    private static Vector2? Direction()
    {
        if (Pushed(Key.Left, Key.PadLeft) != null)
            return Vector2.Left;
        if (Pushed(Key.Right, Key.PadRight) != null)
            return Vector2.Right;
        if (Pushed(Key.Up, Key.PadUp) != null)
            return Vector2.Up;
        if (Pushed(Key.Down, Key.PadDown) != null)
            return Vector2.Down;
        return StickPush();
    }

    /// <summary>The stick counts once for each time that it leaves the middle.</summary>
    private static Vector2? StickPush()
    {
        var stick = Input.Stick;
        var isOut = stick.Length > 0.6f;
        var isPush = isOut && !Now.Value.IsStickDeflected;
        Now.Value.IsStickDeflected = isOut;
        if (!isPush)
            return null;
        return MathF.Abs(stick.X) > MathF.Abs(stick.Y) ? new(MathF.Sign(stick.X), 0) : new(0, MathF.Sign(stick.Y));
    }

    private static Key? Pushed(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys)
            if (Input.WasPressed(key) && !KeyBinding.IsBound(key))
                return key;
        return null;
    }

    private sealed class State
    {
        /// <summary>Where the frame is, and before it where it returns to.</summary>
        public readonly List<Widget> Path = [];
        public bool IsStickDeflected;
    }
}
