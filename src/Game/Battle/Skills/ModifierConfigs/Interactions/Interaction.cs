namespace Vitrail.Battle.ModifierConfigs;

/// <summary>What an incoming (sub) modifier does while a stronger (main) one holds the combatant.</summary>
public sealed class Interaction
{
    public string subModifierType = "";
    public string mainModifierType = "";
    public List<MainStateAndActions> statesAndActions = [];

    public ModifierType ShowMainModifierType() => mainModifierType.Parse<ModifierType>();

    public ModifierType ShowSubModifierType() => subModifierType.Parse<ModifierType>();

    public bool Matches(ModifierType main, ModifierType sub) => ShowMainModifierType() == main && ShowSubModifierType() == sub;

    /// <summary>Entries for the same state are concatenated.</summary>
    public List<ActionDetails> FindActions(MainModifierState state) =>
        [.. statesAndActions.Where(entry => entry.ShowMainModifierState() == state).SelectMany(entry => entry.actions)];
}
