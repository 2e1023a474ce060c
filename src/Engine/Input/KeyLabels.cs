namespace Vitrail.Engine;

/// <summary>Display names of keys and gamepad buttons.</summary>
public static class KeyLabels
{
    private static readonly RunState<IReadOnlyDictionary<string, string>> Current = new(() => new Dictionary<string, string>());

    private static readonly Dictionary<Key, string> Special = new()
    {
        [Key.Escape] = "Esc",
        [Key.Backspace] = "Back",
        [Key.Delete] = "Del",
        [Key.Insert] = "Ins",
        [Key.PageUp] = "PgUp",
        [Key.PageDown] = "PgDn",
        [Key.LeftShift] = "Shift",
        [Key.RightShift] = "Shift",
        [Key.LeftControl] = "Ctrl",
        [Key.RightControl] = "Ctrl",
        [Key.LeftAlt] = "Alt",
        [Key.RightAlt] = "Alt",
        [Key.Comma] = ",",
        [Key.Period] = ".",
        [Key.Slash] = "/",
        [Key.Semicolon] = ";",
        [Key.Apostrophe] = "'",
        [Key.LeftBracket] = "[",
        [Key.RightBracket] = "]",
        [Key.Backslash] = "\\",
        [Key.Minus] = "-",
        [Key.Equal] = "=",
        [Key.Grave] = "`",
        [Key.PadSouth] = "A",
        [Key.PadEast] = "B",
        [Key.PadWest] = "X",
        [Key.PadNorth] = "Y",
        [Key.PadLeftShoulder] = "LB",
        [Key.PadRightShoulder] = "RB",
        [Key.PadLeftTrigger] = "LT",
        [Key.PadRightTrigger] = "RT",
        [Key.PadStart] = "Start",
        [Key.PadSelect] = "Select",
        [Key.PadLeftStick] = "LS",
        [Key.PadRightStick] = "RS",
        [Key.PadLeft] = "«",
        [Key.PadRight] = "»",
        [Key.PadUp] = "Up",
        [Key.PadDown] = "Down",
    };

    /// <summary>From the label of a US keyboard to that of the player's; a key that it lacks keeps its label.</summary>
    internal static IReadOnlyDictionary<string, string> Layout => Current.Value;

    public static bool IsOnPad(this Key key) => key >= Key.PadSouth;

    /// <summary>A key is named by its place; this says what is printed there.</summary>
    /// <param name="layout">See <see cref="Layout"/>.</param>
    public static void UseLayout(IReadOnlyDictionary<string, string> layout) => Current.Value = layout;

    public static string Label(this Key key)
    {
        if (key is >= Key.Digit0 and <= Key.Digit9)
            return $"{key - Key.Digit0}";
        var label = Special.GetValueOrDefault(key) ?? key.ToString();
        return key.IsOnPad() ? label : Layout.GetValueOrDefault(label, label);
    }
}
