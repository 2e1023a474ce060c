namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The rules for one type of crowd control arriving on a combatant in a stronger state.</summary>
public sealed class ModifiersInteractionConfig
{
    public List<Interaction> interactions = [];

    /// <summary>The types that have an asset, in load order.</summary>
    public static IReadOnlyList<ModifierType> ModifierTypesToUse { get; } =
    [
        ModifierType.Dash,
        ModifierType.Stun,
        ModifierType.Stagger,
        ModifierType.Knockdown,
        ModifierType.Launcher,
        ModifierType.Blast,
        ModifierType.Trip,
        ModifierType.Ragdoll,
        ModifierType.Shackle,
    ];

    public Interaction? FindInteractionConfig(ModifierType sub, ModifierType main) => interactions.Find(each => each.Matches(main, sub));
}
