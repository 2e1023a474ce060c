/*
 * Looks up the kind that a configuration reports and runs the creator which ModifierKind holds for
 * it. The resulting info is what ModifierFactory later turns into a running modifier.
 */
using Vitrail.Battle.ModifierConfigs;
using Kind = Vitrail.Battle.ModifierConfigs.ModifierType;

namespace Vitrail.Battle;

/// <summary>Turns the configuration of a modifier into its info.</summary>
public static class ModifierInfoFactory
{
    /// <summary>
    /// Built once for all battles. ToDictionary throws on a repeated key, so two rows of the same
    /// kind would make this class unusable.
    /// </summary>
    private static readonly Dictionary<Kind, Func<Params, ModifierInfo>> subFactories = ModifierKind.All.ToDictionary(
        kind => kind.Type,
        kind => kind.CreateInfo
    );

    /// <param name="projectileAge">Seconds.</param>
    public static ModifierInfo CreateFrom(Skill? parentSkill, BaseModifierConfig config, float projectileAge = 0)
    {
        // An unknown kind throws here, whereas ModifierFactory logs an error and returns null for
        // one.
        var kind = config.ShowModifierType();
        return subFactories.TryGetValue(kind, out var create)
            ? create(new(config, projectileAge, parentSkill))
            : throw new InvalidOperationException($"Missing logic to create modifier info of type {kind}");
    }

    /// <summary>
    /// Bundles the inputs so that all creators share one signature, although few need more than the
    /// configuration.
    /// </summary>
    internal readonly record struct Params(BaseModifierConfig BaseModifierConfig, float ProjectileAge, Skill? ParentSkill);
}
