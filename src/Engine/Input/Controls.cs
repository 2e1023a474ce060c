namespace Vitrail.Engine;

/// <summary>The player's named controls, each with rebindable keys and gamepad buttons.</summary>
public static class Controls
{
    /// <summary>What the names of the preferences begin with that hold the player's keys.</summary>
    public const string SettingPrefix = "control.";

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>All names, in the order in which they were defined.</summary>
    public static IReadOnlyList<string> Names => Current.Value.Names;

    /// <summary>Names a control and the keys that it has until the player chooses others.</summary>
    public static void Define(string name, params Key[] keys)
    {
        var state = Current.Value;
        if (!state.Defaults.TryAdd(name, keys))
            throw new ArgumentException($"Two controls are called \"{name}\"");
        state.Names.Add(name);
        state.Keys[name] = Chosen(name) ?? keys;
    }

    public static bool IsKnown(string name) => Current.Value.Keys.ContainsKey(name);

    public static IReadOnlyList<Key> KeysOf(string name) =>
        Current.Value.Keys.TryGetValue(name, out var keys) ? keys : throw new ArgumentException($"There is no control \"{name}\"");

    public static bool IsHeld(string name) => Any(name, Input.IsHeld);

    public static bool WasPressed(string name) => Any(name, Input.WasPressed);

    /// <summary>Whether it was pressed and no on-screen control consumed the press; for keys with two meanings.</summary>
    public static bool WasPressedAlone(string name) => Any(name, static key => Input.WasPressed(key) && !KeyBinding.IsConsumed(key));

    /// <summary>What <see cref="LabelOf"/> goes by: when this changes, labels on the screen have to be written again.</summary>
    public static (bool IsPad, object Layout) LabelSource => (Input.UsesPad, KeyLabels.Layout);

    /// <summary>What to write on a control: its key, or its gamepad button while the player uses a gamepad.</summary>
    public static string LabelOf(string name) =>
        KeysOf(name).FirstOrDefault(key => key.IsOnPad() == Input.UsesPad) is not Key.None and var key ? key.Label() : "";

    /// <summary>
    /// Replaces a control's keys on the same device. The control that had the key receives the replaced ones, so that none is left unbound.
    /// </summary>
    public static void Bind(string name, Key key)
    {
        var givenUp = KeysOf(name).Where(old => old.IsOnPad() == key.IsOnPad() && old != key).ToArray();
        foreach (var other in Names)
        {
            if (other == name || !KeysOf(other).Contains(key))
                continue;
            Choose(other, [.. KeysOf(other).Where(old => old != key), .. givenUp]);
        }
        Choose(name, [key, .. KeysOf(name).Where(old => old.IsOnPad() != key.IsOnPad())]);
    }

    public static void RestoreDefaults()
    {
        foreach (var name in Names)
        {
            Preferences.Delete(Setting(name));
            Current.Value.Keys[name] = Current.Value.Defaults[name];
        }
    }

    /// <summary>Called many times per frame, so it avoids an iterator.</summary>
    private static bool Any(string name, Func<Key, bool> test)
    {
        var keys = KeysOf(name);
        for (var i = 0; i < keys.Count; i++)
            if (test(keys[i]))
                return true;
        return false;
    }

    private static void Choose(string name, Key[] keys)
    {
        Current.Value.Keys[name] = keys;
        Preferences.Set(Setting(name), string.Join(' ', keys));
    }

    private static Key[]? Chosen(string name)
    {
        if (!Preferences.Has(Setting(name)))
            return null;
        var keys = new List<Key>();
        foreach (var word in Preferences.GetText(Setting(name)).Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (Enum.TryParse<Key>(word, out var key))
                keys.Add(key);
        return [.. keys];
    }

    private static string Setting(string name) => $"{SettingPrefix}{name}";

    private sealed class State
    {
        public readonly List<string> Names = [];
        public readonly Dictionary<string, Key[]> Defaults = [],
            Keys = [];
    }
}
