namespace Vitrail.Engine;

/// <summary>State shared by all screens: their size, what is pressed, and the interface's update steps within a frame.</summary>
public static class Interface
{
    /// <summary>Units that are available at every window shape.</summary>
    public const int MinWidth = 1280,
        MinHeight = 720;

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>Units from the top of the window to its bottom; more than usual in a narrow window.</summary>
    public static int Height => Math.Max(MinHeight, Numbers.Round(MinWidth / Screen.Aspect));

    public static int Width => Math.Max(MinWidth, Numbers.Round(Height * Screen.Aspect));

    /// <summary>The whole screen around its middle.</summary>
    public static Rect ScreenRect => Rect.Around(default, Width, Height);

    /// <summary>Raised for every click with the clicked object, after that object's own listeners.</summary>
    public static Listeners<SceneObject> Clicked
    {
        get => Current.Value.Clicked;
        set => Current.Value.Clicked = value;
    }

    /// <summary>Raised when a button requests its click sound.</summary>
    public static Listeners<SceneObject> ClickSoundRequested
    {
        get => Current.Value.ClickSoundRequested;
        set => Current.Value.ClickSoundRequested = value;
    }

    /// <summary>Pointers and keys that press or could press.</summary>
    public static IReadOnlyList<Touch> Touches => Current.Value.Touches;

    /// <summary>The touch whose event is being dispatched, or else the last one that is down.</summary>
    public static Touch? CurrentTouch => Current.Value.EventTouch ?? Current.Value.Touches.FindLast(touch => touch.IsDown);

    /// <summary>Whether a text input has the keyboard; key bindings are suspended meanwhile.</summary>
    public static bool IsTyping => TextInput.Focused != null;

    /// <summary>The topmost thing that a press at a window pixel would reach.</summary>
    public static SceneObject? At(Vector2 pixels) => HitTest.At(pixels)?.Owner;

    /// <summary>Whether a control is active, has a camera, and has its middle inside the window.</summary>
    public static bool IsOnScreen(SceneObject control) =>
        control.ActiveInScene
        && Drawing.CameraOf(control.Layer) is { } camera
        && new Rect(0, 0, Screen.Width, Screen.Height).Contains(camera.ToPixels(HitTest.Middle(control)));

    /// <summary>Whether something that takes presses lies over the middle of a control, not counting what is inside one object.</summary>
    public static bool IsCovered(SceneObject control, SceneObject ignoring) =>
        HitTest.AtControl(control, ignoring)?.Area.Owner is { } hit && hit != control && !hit.IsWithin(control);

    /// <summary>
    /// Simulates a click at the centre of a control, which hits the control or whatever covers it. Returns the pressed object; null if the
    /// control is hidden or disabled.
    /// </summary>
    public static SceneObject? Press(SceneObject control)
    {
        control.GetInParents<ScrollView>()?.ScrollIntoView(control);
        if (HitTest.AtControl(control) is not { } hit)
            return null;
        var touch = new Touch(null, 0);
        Current.Value.Touches.Add(touch);
        touch.Down(hit.Area, hit.Pixels);
        touch.Up(hit.Area);
        Current.Value.Touches.Remove(touch);
        return hit.Area.Owner;
    }

    /// <summary>
    /// A dormant copy of a control's current appearance: transforms, panels and widgets, without behaviour. For highlights that show a
    /// control above a mask.
    /// </summary>
    public static SceneObject PictureOf(SceneObject control)
    {
        var picture = SceneObjectCopier.Copy(control);
        foreach (var part in picture.WithDescendants())
            part.ComponentList.RemoveAll(component => component is not (Widget or Panel));
        if (picture.Get<Widget>() is { IsAnchored: true } widget)
            widget.Anchors.Clear();
        return picture;
    }

    /// <summary>Fits the views and hands presses to the widgets.</summary>
    internal static void BeforeFrame()
    {
        var state = Current.Value;
        FitViews();
        foreach (var pointer in Input.Pointers)
            TouchOf(pointer).Follow(pointer);
        state.Touches.RemoveAll(touch => touch.Kind == PointerKind.Touch && !touch.IsDown);
        if (Input.Wheel != 0)
            ScrollByWheel();
        KeyStick.HandleKeys();
        if (IsTyping)
            return;
        KeyBinding.ReleaseRepeated();
        // The focus comes first, so that a covered control with the same key does not take the press away from a window.
        Focus.HandleKeys();
        KeyBinding.HandleKeys();
    }

    /// <summary>Applies changed layouts and lets anchors follow what moved.</summary>
    internal static void AfterFrame()
    {
        // A flow may be anchored to the result of another one, which may be anchored in turn.
        const int maxRounds = 4;

        FitViews();
        GlyphPages.Trim();
        Current.Value.Anchored.RemoveAll(static widget => !widget.IsActivated && Current.Value.Known.Remove(widget));
        var round = 0;
        do FollowAnchors();
        while (++round < maxRounds && Flow.UpdateAll());
    }

    internal static void Follow(Widget widget)
    {
        if (Current.Value.Known.Add(widget))
            Current.Value.Anchored.Add(widget);
    }

    internal static void Add(InterfaceView view) => Current.Value.Views.Add(view);

    internal static void Remove(InterfaceView view) => Current.Value.Views.Remove(view);

    internal static int NextPass() => ++Current.Value.Pass;

    internal static void Add(Touch touch) => Current.Value.Touches.Add(touch);

    internal static void Remove(Touch touch) => Current.Value.Touches.Remove(touch);

    /// <summary>Raises an event while the touch that caused it is current.</summary>
    internal static void RaiseWithTouch<T>(Touch touch, Listeners<T> listeners, T value)
    {
        var state = Current.Value;
        var before = state.EventTouch;
        state.EventTouch = touch;
        listeners.Raise(value);
        state.EventTouch = before;
    }

    private static Touch TouchOf(Pointer pointer)
    {
        var touches = Current.Value.Touches;
        foreach (var touch in touches)
            if (touch.Kind == pointer.Kind && touch.Id == pointer.Id)
                return touch;
        touches.Add(new(pointer.Kind, pointer.Id));
        return touches[^1];
    }

    private static void FollowAnchors()
    {
        var (anchored, pass) = (Current.Value.Anchored, NextPass());
        for (var i = 0; i < anchored.Count; i++)
            if (anchored[i].Anchors.Always)
                anchored[i].FollowAnchors(pass);
    }

    private static void FitViews()
    {
        foreach (var view in Current.Value.Views)
            view.Fit();
    }

    private static void ScrollByWheel()
    {
        var mouse = Current.Value.Touches.Find(touch => touch.Kind == PointerKind.Mouse);
        mouse?.Over?.GetInParents<ScrollView>()?.ScrollByWheel(Input.Wheel);
    }

    private sealed class State
    {
        public readonly List<Widget> Anchored = [];
        public readonly HashSet<Widget> Known = [];
        public readonly List<Touch> Touches = [];
        public readonly List<InterfaceView> Views = [];
        public Listeners<SceneObject> Clicked = new(),
            ClickSoundRequested = new();
        public Touch? EventTouch;
        public int Pass;
    }
}
