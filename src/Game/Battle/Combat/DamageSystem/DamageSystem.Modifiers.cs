using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

public sealed partial class DamageSystem
{
    private ModifierFactory modifierFactory;

    /// <summary>Stacked on a target whose immunity nullified a hit.</summary>
    private IReadOnlyList<BaseModifierConfig> ImmuneFallbackModifiers { get; set; } = [];

    /// <summary>Null if the modifier has no effect on the target, or acts at once.</summary>
    public Modifier? CreateModifier(ModifierInfo modifierInfo, ModifierCause cause) => modifierFactory.CreateModifier(modifierInfo, cause);

    private Promise LoadConfigs() =>
        Promise
            .Resolved()
            .Then(() =>
            {
                modifierFactory = new(promiseWorld, environment, ModifierAssets.Interactions, ModifierAssets.WallHit);
                ImmuneFallbackModifiers = ModifierAssets.ImmuneFallback.modifiers;
            });
}
