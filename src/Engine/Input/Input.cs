namespace Vitrail.Engine;

/// <summary>
/// The input state of each frame. Devices, tours and tests feed it; what they feed during a frame becomes visible together at the start of
/// the next.
/// </summary>
public static class Input
{
    private static readonly RunState<State> Current = new(() => new());

    public static bool IsHeld(Key key) => Current.Value.Held.Contains(key);

    /// <summary>The key went down in this frame, even if it is up again.</summary>
    public static bool WasPressed(Key key) => Current.Value.Down.Contains(key);

    public static bool WasReleased(Key key) => Current.Value.Up.Contains(key);

    public static IReadOnlyCollection<Key> KeysDown => Current.Value.Down;

    /// <summary>The player's last key or stick movement came from a gamepad.</summary>
    public static bool UsesPad => Current.Value.UsesPad;

    /// <summary>The left stick of the gamepad, -1 to 1.</summary>
    public static Vector2 Stick => Current.Value.Stick;

    /// <summary>Characters typed in this frame.</summary>
    public static string Typed => Current.Value.Typed;

    /// <summary>Steps of the wheel in this frame, up positive.</summary>
    public static float Wheel => Current.Value.Wheel;

    public static IReadOnlyList<Pointer> Pointers => Current.Value.Pointers;

    public static void Feed(Key key, bool isDown) => Current.Value.Pending.Enqueue(() => Change(key, isDown));

    public static void FeedText(string text) => Current.Value.Pending.Enqueue(() => Current.Value.Typed += text);

    public static void FeedWheel(float steps) => Current.Value.Pending.Enqueue(() => Current.Value.Wheel += steps);

    public static void FeedStick(Vector2 stick)
    {
        Current.Value.Stick = stick;
        if (stick != Vector2.Zero)
            Current.Value.UsesPad = true;
    }

    public static void FeedPointer(int id, PointerKind kind, Vector2 position, bool isDown) =>
        Current.Value.Pending.Enqueue(() => Change(id, kind, position, isDown));

    internal static void BeginFrame()
    {
        var state = Current.Value;
        while (state.Pending.TryDequeue(out var change))
            change();
    }

    internal static void EndFrame()
    {
        var state = Current.Value;
        state.Down.Clear();
        state.Up.Clear();
        state.Typed = "";
        state.Wheel = 0;
        state.Pointers.RemoveAll(pointer => pointer is { Kind: PointerKind.Touch, IsDown: false });
        foreach (var pointer in state.Pointers)
        {
            pointer.WasPressed = pointer.WasReleased = false;
            pointer.Moved = Vector2.Zero;
        }
    }

    private static void Change(Key key, bool isDown)
    {
        var state = Current.Value;
        if (isDown)
            state.UsesPad = key.IsOnPad();
        if (isDown && state.Held.Add(key))
            state.Down.Add(key);
        else if (!isDown && state.Held.Remove(key))
            state.Up.Add(key);
    }

    private static void Change(int id, PointerKind kind, Vector2 position, bool isDown)
    {
        var state = Current.Value;
        var pointer = state.Pointers.Find(each => each.Id == id && each.Kind == kind);
        if (pointer == null)
            state.Pointers.Add(pointer = new(id, kind) { Position = position });
        pointer.Moved += position - pointer.Position;
        pointer.Position = position;
        if (isDown && !pointer.IsDown)
            pointer.WasPressed = true;
        if (!isDown && pointer.IsDown)
            pointer.WasReleased = true;
        pointer.IsDown = isDown;
    }

    private sealed class State
    {
        public readonly HashSet<Key> Held = [],
            Down = [],
            Up = [];
        public readonly List<Pointer> Pointers = [];
        public readonly Queue<Action> Pending = new();
        public Vector2 Stick;
        public bool UsesPad;
        public string Typed = "";
        public float Wheel;
    }
}
