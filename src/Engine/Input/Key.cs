/*
 * Orders keyboard keys before gamepad buttons; KeyLabels relies on that order, and shows the
 * member's own name where it has no special label.
 */
namespace Vitrail.Engine;

/// <summary>Keys and gamepad buttons alike; whatever can be held down.</summary>
public enum Key
{
    None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    /// <summary>
    /// Keep these ascending without gaps: Label subtracts Digit0, so Digit7 gives 7.
    /// </summary>
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    Left, Right, Up, Down,
    Space, Enter, Escape, Tab, Backspace, Delete, Insert, Home, End, PageUp, PageDown,
    LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt,
    Comma, Period, Slash, Semicolon, Apostrophe, LeftBracket, RightBracket, Backslash, Minus, Equal, Grave,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    /// <summary>
    /// IsOnPad compares with PadSouth, so gamepad buttons belong from here on.
    /// </summary>
    PadSouth, PadEast, PadWest, PadNorth,
    PadLeftShoulder, PadRightShoulder, PadLeftTrigger, PadRightTrigger,
    PadStart, PadSelect, PadLeftStick, PadRightStick, PadLeft, PadRight, PadUp, PadDown,
}
