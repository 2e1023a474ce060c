namespace Vitrail.Foundation;

/// <summary>Gates the developers' panels, keys and switches. Set by the option <c>--developer</c>.</summary>
public static class DeveloperMode
{
    private static readonly RunState<State> Current = new(() => new());

    public static bool IsOn
    {
        get => Current.Value.IsOn;
        set => Current.Value.IsOn = value;
    }

    private sealed class State
    {
        public bool IsOn;
    }
}
