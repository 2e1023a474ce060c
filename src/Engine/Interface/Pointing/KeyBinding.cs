namespace Vitrail.Engine;

/// <summary>Keys and gamepad buttons that press an object as a pointer at its middle would, for as long as they are held.</summary>
public sealed class KeyBinding : Component
{
    private static readonly RunState<State> Current = new(() => new());

    public KeyBinding() { }

    public KeyBinding(params Key[] keys) => Keys.AddRange(keys);

    public KeyBinding(string control) => Control = control;

    public List<Key> Keys { get; private set; } = [];

    /// <summary>One of the <see cref="Controls"/>, whose keys the player may change; they count as well.</summary>
    public string? Control { get; set; }

    protected internal override void OnActivated() => Current.Value.Bindings.Add(this);

    protected internal override void OnDeactivated() => Current.Value.Bindings.Remove(this);

    /// <summary>Whether something on screen has use for a key. Controls under a popup leave their keys to the focus.</summary>
    internal static bool IsBound(Key key) =>
        Current.Value.Bindings.Exists(binding => binding.Uses(key) && binding.IsUncovered) || KeyStick.IsBound(key);

    /// <summary>Whether a key pressed in this frame was consumed by a control.</summary>
    internal static bool IsConsumed(Key key) => Current.Value.ConsumedAt.TryGetValue(key, out var frame) && frame == Clock.Frame;

    /// <summary>What the gamepad's buttons would press now: the bound controls, or what lies over them.</summary>
    internal static IEnumerable<SceneObject> PressedByGamepad() =>
        Current
            .Value.Bindings.Where(binding => Enum.GetValues<Key>().Any(key => key >= Key.PadSouth && binding.Uses(key)))
            .Select(binding => HitTest.AtControl(binding.Owner)?.Area.Owner)
            .OfType<SceneObject>();

    private bool IsUncovered => HitTest.AtControl(Owner)?.Area.Owner == Owner;

    private bool Uses(Key key) => Keys.Contains(key) || Control != null && Controls.KeysOf(Control).Contains(key);

    internal static void HandleKeys()
    {
        var state = Current.Value;
        foreach (var key in Input.KeysDown)
        {
            var bound = state.Bindings.FindAll(binding => binding.Uses(key));
            // Of several controls with one key, the uncovered one gets it. Without one, a direction belongs to the focus alone.
            var meant = bound.FindLast(binding => binding.IsUncovered) ?? (Focus.IsDirection(key) ? null : bound.LastOrDefault());
            if (meant != null)
                Press(key, meant.Owner);
        }
        Release(key => !Input.IsHeld(key));
    }

    /// <summary>Ends the presses of keys that went up and down again since the last frame. Call it before the new presses.</summary>
    internal static void ReleaseRepeated() => Release(Input.WasPressed);

    /// <summary>Presses an object until the key is released.</summary>
    internal static void Press(Key key, SceneObject control)
    {
        if (Current.Value.Held.ContainsKey(key) || HitTest.AtControl(control) is not { } hit)
            return;
        if (hit.Area.Pressed.Any || hit.Area.Clicked.Any)
            Current.Value.ConsumedAt[key] = Clock.Frame;
        var touch = new Touch(null, (int)key);
        Current.Value.Held[key] = touch;
        Interface.Add(touch);
        touch.Down(hit.Area, hit.Pixels);
    }

    private static void Release(Func<Key, bool> isUp)
    {
        var state = Current.Value;
        foreach (var (key, touch) in state.Held.ToArray())
        {
            if (!isUp(key))
                continue;
            state.Held.Remove(key);
            // The control may have moved meanwhile, with its list or its window.
            touch.Up(touch.Pressed is { } pressed ? HitTest.AtControl(pressed)?.Area : null);
            Interface.Remove(touch);
        }
    }

    private sealed class State
    {
        public readonly List<KeyBinding> Bindings = [];
        public readonly Dictionary<Key, Touch> Held = [];
        public readonly Dictionary<Key, long> ConsumedAt = [];
    }
}
