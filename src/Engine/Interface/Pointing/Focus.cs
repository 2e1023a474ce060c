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

    /// <summary>The focused widget; null while the player uses a pointer. After a window closes, the widget that opened it.</summary>
    public static Widget? Current => Now.Value.IsShown ? Now.Value.StandIn ?? Chosen : null;

    private static Widget? Chosen => Now.Value.Path.FindLast(static stop => stop.Widget.IsActive)?.Widget;

    /// <summary>The last stop whose window is still open. Its control may have vanished.</summary>
    private static Stop? Last => Now.Value.Path.FindLast(static stop => stop.IsOpen);

    /// <summary>Moves the frame and shows it.</summary>
    public static void Set(SceneObject control)
    {
        var path = Now.Value.Path;
        var last = Math.Max(0, path.FindLastIndex(stop => stop.Widget.IsActive));
        path.RemoveRange(last, path.Count - last);
        Enter(control);
        Now.Value.IsShown = true;
    }

    /// <summary>For windows that have just opened: names their main control, and keeps the frame's place to be returned to.</summary>
    public static void Enter(SceneObject control)
    {
        if (control.Get<Widget>() is not { } widget)
            return;
        var state = Now.Value;
        state.Path.RemoveAll(stop => stop.Widget == widget || !stop.Widget.IsAlive && !stop.IsOpen);
        state.Path.Add(new(widget));
        (state.StandIn, state.SearchedAt) = (null, null);
        if (state.WaitingWindow is { } waiting && control.IsWithin(waiting))
            state.WaitingWindow = null;
    }

    /// <summary>For screens that other screens return to: goes where the player left the frame, or else to the main control.</summary>
    public static void Return(SceneObject mainControl)
    {
        var window = mainControl.GetInParents<Panel>();
        var left = Now.Value.Path.FindLast(stop => stop.Window == window && stop is { Place: not null, Widget.IsActive: true });
        Enter(left?.Widget.Owner ?? mainControl);
        // A mouse may lead away once more before the frame is shown again.
        if (left != null)
            Now.Value.Path[^1].Place = left.Place;
    }

    /// <summary>
    /// For windows whose main control appears later, if at all: until it is named with <see cref="Enter"/>, no other control stands in for
    /// it, and the confirm key presses none. What comes up over the window can be used.
    /// </summary>
    public static void WaitForMainControl(SceneObject window) => (Now.Value.StandIn, Now.Value.WaitingWindow) = (null, window);

    /// <summary>Whether the window still waits. False once the player has moved the focus.</summary>
    public static bool IsWaitingForMainControl(SceneObject window) => Now.Value.WaitingWindow == window;

    /// <summary>Whether the key moves the frame.</summary>
    internal static bool IsDirection(Key key) => Array.Exists(Directions, way => way.Key == key || way.PadKey == key);

    internal static void Hide() => Now.Value.IsShown = false;

    internal static void HandleKeys()
    {
        if (FirstPressed(Key.Enter, Key.Space, Key.PadSouth) is { } key && !IsWaitingInFront() && Confirm() is { } focused)
            KeyBinding.Press(key, focused);
        if (FirstPressed(Key.Tab, Key.PadRightShoulder, Key.PadLeftShoulder) is { } cycleKey)
            Cycle(cycleKey == Key.PadLeftShoulder || Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift) ? -1 : 1);
        if (ReadDirection() is { } direction)
            Move(direction);
        if (!Now.Value.IsShown)
            Now.Value.IsShown = IsPlayedByKeys();
        if (Now.Value is { IsShown: true, IsWaiting: false })
            KeepReachable();
    }

    internal static void Paint(in Painter painter) => FocusRing.Paint(painter, Current!);

    /// <summary>Players with a mouse use Escape and F11 too.</summary>
    private static bool IsPlayedByKeys() =>
        ReadStick() != null || Input.KeysDown.Count > 0 && Input.KeysDown.Any(key => key is not (Key.Escape or Key.F11));

    private static bool IsWaitingInFront() =>
        Now.Value is { IsWaiting: true, WaitingWindow: { } window } && (FocusSearch.First() is not { } first || first.IsWithin(window));

    /// <summary>
    /// The confirm key presses a window's main control even while the frame is hidden, and even if a screen behind the window has named
    /// one since.
    /// </summary>
    private static SceneObject? Confirm()
    {
        var state = Now.Value;
        var last = Last?.Widget;
        if (IsReachable(last))
            return last!.Owner;
        var inFront = state.IsShown || last is not { IsActive: true } ? null : state.Path.FindLast(static stop => IsReachable(stop.Widget));
        return inFront?.Widget.Owner ?? EnsureReachable();
    }

    private static bool IsReachable(Widget? widget) => widget is { IsActive: true } && FocusSearch.IsReachable(widget.Owner);

    /// <summary>While the chosen control is covered or gone, the frame stands on another. The search runs only when the screen changed.</summary>
    private static void KeepReachable()
    {
        var state = Now.Value;
        if (Last is { } last && IsReachable(last.Widget))
            (state.StandIn, state.SearchedAt, last.Place) = (null, null, FocusSearch.RectOf(last.Widget.Owner).Center);
        else if (state.SearchedAt != HitTest.Version && !IsReachable(state.StandIn))
            (state.StandIn, state.SearchedAt) = (FindStandIn(), HitTest.Version);
    }

    /// <summary>A control that vanished from an open window is replaced by its neighbour, unless the window has an earlier stop.</summary>
    private static Widget? FindStandIn()
    {
        var earlier = Now.Value.Path.FindLast(stop => IsReachable(stop.Widget));
        var lost = Now.Value.Path.FindLast(stop => stop == earlier || stop is { IsOpen: true, Place: not null });
        if (lost is { Window: { } window, Place: { } place } && window != earlier?.Window && FocusSearch.Beside(place, window) is { } near)
            return near.Get<Widget>();
        return earlier?.Widget ?? FocusSearch.First()?.Get<Widget>();
    }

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

    /// <summary>The focused object if it can be used. Otherwise the frame appears on one that can, and null is returned.</summary>
    private static SceneObject? EnsureReachable()
    {
        var focused = IsReachable(Current) ? Current : null;
        if ((focused ?? FindStandIn()) is { } widget)
            Enter(widget.Owner);
        return focused?.Owner;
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

    private sealed class Stop(Widget widget)
    {
        public Widget Widget { get; } = widget;
        public Panel? Window { get; } = widget.Owner.GetInParents<Panel>();

        /// <summary>Where the frame last stood on the widget.</summary>
        public Vector2? Place { get; set; }

        public bool IsOpen => Widget.IsActive || Place != null && Window is { IsActive: true };
    }

    private sealed class State
    {
        /// <summary>The focused widget, preceded by those that the focus returns to.</summary>
        public readonly List<Stop> Path = [];
        public Widget? StandIn;

        /// <summary>The <see cref="HitTest.Version"/> at which a stand-in was last searched for.</summary>
        public int? SearchedAt;
        public bool IsShown;
        public SceneObject? WaitingWindow;
        public Vector2? Stick,
            Repeating;
        public double RepeatsAt;

        public bool IsWaiting => WaitingWindow is { IsAlive: true, ActiveInScene: true };
    }
}
