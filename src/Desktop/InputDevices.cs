/*
 * Polls the window library on each Feed call and passes what it finds to the engine's Input: keys
 * and text first, then the wheel, fingers, mouse and pads. The sets and the last mouse state
 * remember what the engine was told, so keys and buttons are fed when they change, while touching
 * fingers and the stick are fed on each call. The mouse is left out while a finger touches, and
 * all pads act as one.
 */
using Raylib_cs;
using Vitrail.Engine;
using Screen = Vitrail.Engine.Screen;

namespace Vitrail.Desktop;

/// <summary>Forwards keyboard, mouse, touch and gamepad input to the engine.</summary>
internal sealed class InputDevices : IDisposable
{
    private const int MaxPads = 4;
    private const float DeadZone = 0.2f;
    private const KeyboardKey FullScreenKey = KeyboardKey.F11;

    /// <summary>
    /// Each device key may occur once here, or ToDictionary throws; several may lead to the same
    /// engine key, as both Enter keys do.
    /// </summary>
    private static readonly Dictionary<KeyboardKey, Key> Keys = KeysByName().ToDictionary();

    private static readonly (GamepadButton Device, Key Key)[] PadButtons =
    [
        (GamepadButton.RightFaceDown, Key.PadSouth),
        (GamepadButton.RightFaceRight, Key.PadEast),
        (GamepadButton.RightFaceLeft, Key.PadWest),
        (GamepadButton.RightFaceUp, Key.PadNorth),
        (GamepadButton.LeftTrigger1, Key.PadLeftShoulder),
        (GamepadButton.RightTrigger1, Key.PadRightShoulder),
        (GamepadButton.LeftTrigger2, Key.PadLeftTrigger),
        (GamepadButton.RightTrigger2, Key.PadRightTrigger),
        (GamepadButton.MiddleRight, Key.PadStart),
        (GamepadButton.MiddleLeft, Key.PadSelect),
        (GamepadButton.LeftThumb, Key.PadLeftStick),
        (GamepadButton.RightThumb, Key.PadRightStick),
        (GamepadButton.LeftFaceLeft, Key.PadLeft),
        (GamepadButton.LeftFaceRight, Key.PadRight),
        (GamepadButton.LeftFaceUp, Key.PadUp),
        (GamepadButton.LeftFaceDown, Key.PadDown),
    ];

    private readonly HashSet<KeyboardKey> held = [];
    private readonly HashSet<Key> heldOnPads = [];
    private readonly HashSet<int> fingers = [];
    private readonly MousePresses presses = new();
    /// <summary>
    /// Null until the first report, which therefore always differs from it and is sent.
    /// </summary>
    private (Engine.Vector2 Place, bool IsDown)? mouse;
    /// <summary>
    /// Carries a press that the system noticed, but the window did not, over to the next frame.
    /// </summary>
    private bool wasPressed;

    public void Dispose() => presses.Dispose();

    public void Feed()
    {
        FeedKeys();
        for (var character = Raylib.GetCharPressed(); character > 0; character = Raylib.GetCharPressed())
            Input.FeedText(char.ConvertFromUtf32(character));

        if (Raylib.GetMouseWheelMove() is not 0 and var steps)
            Input.FeedWheel(steps);
        // Must come before the mouse: it updates the set that decides whether the mouse is read in
        // this frame.
        FeedFingers();
        if (fingers.Count == 0)
            FeedMouse();
        FeedPads();
    }

    /// <summary>A press that is over before the window reports it counts one frame later, when it is certain to be missing.</summary>
    private void FeedMouse()
    {
        var isDown = Raylib.IsMouseButtonDown(MouseButton.Left);
        var isIdle = !isDown && mouse is not { IsDown: true };
        // Example: a tap begins and ends within frame 1, so only presses notices it. Frame 2 still
        // sees the button up and reports it as down; frame 3 finds that report in mouse, is not
        // idle, and reports it up. Focus and cursor are checked because presses counts clicks in
        // other windows too.
        var isMissed = isIdle && wasPressed && Raylib.IsWindowFocused() && Raylib.IsCursorOnScreen();
        // Read stands first so that it runs in any case and uses up the press; otherwise a click
        // already reported would be found again later.
        wasPressed = presses.Read() && isIdle;
        var now = (Place: ToPixels(Raylib.GetMousePosition()), IsDown: isDown || isMissed);
        if (now.Equals(mouse))
            return;
        mouse = now;
        Input.FeedPointer(0, PointerKind.Mouse, now.Place, now.IsDown);
    }

    /// <summary>Keys that went down are counted from the queue: a quick press may be over before the frame is.</summary>
    private void FeedKeys()
    {
        for (var device = (KeyboardKey)Raylib.GetKeyPressed(); device != KeyboardKey.Null; device = (KeyboardKey)Raylib.GetKeyPressed())
        {
            if (device == FullScreenKey)
                Screen.IsFull = !Screen.IsFull;
            // Add returns false for a key that is already held, so a repeated entry sends no
            // second press.
            if (Keys.TryGetValue(device, out var key) && held.Add(device))
                Input.Feed(key, true);
        }
        // Runs after the queue is empty, so a key tapped within one frame still gets its press and
        // then its release. Removing from a HashSet during foreach is allowed in modern .NET;
        // adding is not.
        foreach (var device in held)
        {
            if (Raylib.IsKeyDown(device))
                continue;
            held.Remove(device);
            Input.Feed(Keys[device], false);
        }
    }

    private void FeedFingers()
    {
        if (fingers.Count == 0 && Raylib.GetTouchPointCount() == 0)
            return;
        // Starts with all known fingers and strikes off those still touching: with 1 and 2 known
        // and 2 and 3 reported, 1 remains as lifted.
        var lifted = fingers.ToHashSet();
        for (var i = 0; i < Raylib.GetTouchPointCount(); i++)
        {
            var finger = Raylib.GetTouchPointId(i);
            fingers.Add(finger);
            lifted.Remove(finger);
            Input.FeedPointer(finger, PointerKind.Touch, ToPixels(Raylib.GetTouchPosition(i)), true);
        }
        foreach (var finger in lifted)
        {
            fingers.Remove(finger);
            // A lifted finger has no position on the device any more, so it is released where the
            // engine last saw it.
            if (Input.Pointers.FirstOrDefault(each => each.Id == finger && each.Kind == PointerKind.Touch) is { } pointer)
                Input.FeedPointer(finger, PointerKind.Touch, pointer.Position, false);
        }
    }

    private void FeedPads()
    {
        var stick = Engine.Vector2.Zero;
        foreach (var (device, key) in PadButtons)
        {
            var isDown = false;
            for (var pad = 0; pad < MaxPads; pad++)
                isDown |= Raylib.IsGamepadButtonDown(pad, device);
            // Add and Remove return true only if the set changed, so the engine hears of a button
            // once when the first pad presses it and once when the last lets go.
            if (isDown ? heldOnPads.Add(key) : heldOnPads.Remove(key))
                Input.Feed(key, isDown);
        }
        for (var pad = 0; pad < MaxPads; pad++)
        {
            if (!Raylib.IsGamepadAvailable(pad))
                continue;
            // The device's vertical axis grows downwards; the minus makes up positive.
            var moved = new Engine.Vector2(
                Raylib.GetGamepadAxisMovement(pad, GamepadAxis.LeftX),
                -Raylib.GetGamepadAxisMovement(pad, GamepadAxis.LeftY)
            );
            // The stick pushed farthest wins. One at (0.1, 0.1) has a length of about 0.14 and
            // stays within the dead zone.
            if (moved.Length > MathF.Max(DeadZone, stick.Length))
                stick = moved;
        }
        // Fed even when zero, so that the engine learns of a released stick. A diagonal of (1, 1)
        // is cut from about 1.41 to length 1.
        Input.FeedStick(stick.Length > 1 ? stick.Normalized : stick);
    }

    /// <summary>High-DPI screens have more pixels than system units.</summary>
    private static Engine.Vector2 ToPixels(System.Numerics.Vector2 point) =>
        new(
            point.X * Raylib.GetRenderWidth() / Math.Max(1, Raylib.GetScreenWidth()),
            point.Y * Raylib.GetRenderHeight() / Math.Max(1, Raylib.GetScreenHeight())
        );

    private static IEnumerable<(KeyboardKey, Key)> KeysByName()
    {
        foreach (var key in Enum.GetValues<Key>())
        {
            if (key == Key.None || key.ToString().StartsWith("Pad"))
                continue;
            // Apart from digits, an engine key must have the same name as its device key, or
            // Enum.Parse throws while the class is initialised. Digits are matched by distance:
            // Digit3 is Zero + 3.
            yield return (
                key is >= Key.Digit0 and <= Key.Digit9 ? KeyboardKey.Zero + (key - Key.Digit0) : Enum.Parse<KeyboardKey>(key.ToString()),
                key
            );
        }
        yield return (KeyboardKey.KpEnter, Key.Enter);
    }
}
