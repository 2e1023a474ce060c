namespace Vitrail.Engine;

/// <summary>
/// A visible frame that arrow keys and the gamepad move from control to control, so that every screen works without a
/// mouse. Tab and the shoulder buttons go through all controls in turn. See <see cref="FocusSearch"/> for what it reaches.
/// </summary>
public static class Focus
{
    /// <summary>Seconds until a held direction repeats, and between two repeats.</summary>
    private const double RepeatDelay = 0.4,
        RepeatInterval = 0.1;

    private const float StickThreshold = 0.6f;

    private static readonly (Vector2 Direction, Key Key, Key PadKey)[] Directions =
    [
        (Vector2.Left, Key.Left, Key.PadLeft),
        (Vector2.Right, Key.Right, Key.PadRight),
        (Vector2.Up, Key.Up, Key.PadUp),
        (Vector2.Down, Key.Down, Key.PadDown),
    ];

    private static readonly RunState<State> Now = new(() => new());

    /// <summary>The focused widget. After a window closes, the widget from which it was opened.</summary>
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
        if (FirstPressed(Key.Enter, Key.Space, Key.PadSouth) is { } key && Current != null && EnsureReachable() is { } focused)
            KeyBinding.Press(key, focused);
        if (FirstPressed(Key.Tab, Key.PadRightShoulder, Key.PadLeftShoulder) is { } cycleKey)
            Cycle(cycleKey == Key.PadLeftShoulder || Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift) ? -1 : 1);
        if (ReadDirection() is { } direction)
            Move(direction);
    }

    internal static void Paint(in Painter painter) => FocusRing.Paint(painter, Current!);

    private static void Move(Vector2 direction)
    {
        var from = EnsureReachable();
        // A direction that was already held for something else, such as running, must not repeat in a window that opens.
        Now.Value.Repeating = from == null ? null : direction;
        if (from == null)
            return;
        if (direction.X != 0 && from.Get<Slider>() is { } slider)
            slider.Step(MathF.Sign(direction.X));
        else if (!MoveInList(from, direction))
            MoveTo(FocusSearch.Nearest(FocusSearch.Targets().Where(FocusSearch.IsInView), from, direction));
    }

    /// <summary>Goes on inside the lists around the focus, scrolling where no control is near. Returns false at their end.</summary>
    private static bool MoveInList(SceneObject from, Vector2 direction)
    {
        for (var list = from.GetInParents<ScrollView>(); list != null; list = list.Owner.Parent?.GetInParents<ScrollView>())
        {
            if (!list.ScrollsAlong(direction))
                continue;
            if (MoveTo(FocusSearch.NextInList(list, from, direction)))
                return true;
            if (!list.ScrollStep(direction))
                continue;
            MoveTo(FocusSearch.NextInList(list, from, direction));
            return true;
        }
        return false;
    }

    private static void Cycle(int step)
    {
        if (EnsureReachable() is not { } from)
            return;
        var targets = FocusSearch.Targets();
        if (targets.Count > 0)
            MoveTo(targets[(Math.Max(0, targets.IndexOf(from)) + step + targets.Count) % targets.Count]);
    }

    private static bool MoveTo(SceneObject? target)
    {
        if (target == null)
            return false;
        Set(target);
        target.Parent?.GetInParents<ScrollView>()?.ScrollIntoView(target);
        return true;
    }

    /// <summary>The focused object if it can be used. Otherwise the frame goes to the first target, and null is returned.</summary>
    private static SceneObject? EnsureReachable()
    {
        if (Current is { } focused && FocusSearch.IsReachable(focused.Owner))
            return focused.Owner;
        if (FocusSearch.First() is { } first)
            Append(first);
        return null;
    }

    /// <summary>Keeps the frame's place to be returned to.</summary>
    private static void Append(SceneObject control)
    {
        if (control.Get<Widget>() is not { } widget)
            return;
        Now.Value.Path.Remove(widget);
        Now.Value.Path.Add(widget);
    }

    private static Vector2? ReadDirection()
    {
        var state = Now.Value;
        var (stick, stickBefore) = (ReadStick(), state.Stick);
        state.Stick = stick;
        foreach (var (direction, key, padKey) in Directions)
        {
            if (FirstPressed(key, padKey) != null || stick == direction && stickBefore == null)
            {
                state.RepeatsAt = Clock.RealTime + RepeatDelay;
                return direction;
            }
            if (state.Repeating != direction)
                continue;
            if (!Input.IsHeld(key) && !Input.IsHeld(padKey) && stick != direction)
                state.Repeating = null;
        }
        if (state.Repeating == null || Clock.RealTime < state.RepeatsAt)
            return null;
        state.RepeatsAt = Clock.RealTime + RepeatInterval;
        return state.Repeating;
    }

    private static Vector2? ReadStick()
    {
        var stick = Input.Stick;
        if (stick.Length <= StickThreshold)
            return null;
        return MathF.Abs(stick.X) > MathF.Abs(stick.Y) ? new(MathF.Sign(stick.X), 0) : new(0, MathF.Sign(stick.Y));
    }

    private static Key? FirstPressed(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys)
            if (Input.WasPressed(key) && !KeyBinding.IsBound(key))
                return key;
        return null;
    }

    private sealed class State
    {
        /// <summary>The focused widget, preceded by those that the focus returns to.</summary>
        public readonly List<Widget> Path = [];
        public Vector2? Stick,
            Repeating;
        public double RepeatsAt;
    }
}
