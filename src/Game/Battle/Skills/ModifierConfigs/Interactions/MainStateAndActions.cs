namespace Vitrail.Battle.ModifierConfigs;

public sealed class MainStateAndActions
{
    public string mainModifierState = "";

    /// <summary>Performed in order; the last one decides whether the incoming modifier stays.</summary>
    public List<ActionDetails> actions = [];

    public MainModifierState ShowMainModifierState() => mainModifierState.Parse<MainModifierState>();
}
