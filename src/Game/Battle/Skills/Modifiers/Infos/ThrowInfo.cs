/*
 * Gathers weight level, movement, facing, animation blending and enabled events from a throw
 * configuration once, at construction. The concrete throw infos inherit these values and the
 * lookup of blending rows.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>What all modifiers that throw their target have in common.</summary>
public abstract class ThrowInfo<TConfig>(TConfig config) : ModifierInfo<TConfig>(config)
    where TConfig : ThrowModifierConfig
{
    public WeightLevel Level { get; } = config.ShowLevel();
    public StaggerModifierConfig.MovementBehavior MovementBehavior { get; } = config.ShowMovementBehavior();
    public StaggerModifierConfig.FacingBehavior FacingBehavior { get; } = config.ShowFacingBehavior();
    public IReadOnlyList<AnimationMixing> AnimationMixingTable { get; } = config.ShowAnimationMixingTable();
    public IReadOnlyList<JumpAction.Event> Events { get; } = config.ListAllEnabledEvents();

    public override string ShowIcon() => BaseModifierConfig.NO_ICON;

    /// <summary>
    /// Searches from the top, so the first of several rows for the same transition wins. A
    /// transition without a row throws instead of falling back to a default, so the configured
    /// table must cover each one that is asked for.
    /// </summary>
    public AnimationMixing FindAnimMixing(AnimationMix mix) =>
        AnimationMixingTable.FirstOrDefault(row => row.Mix == mix) ?? throw new KeyNotFoundException($"Missing AnimationMixing for {mix}");
}
