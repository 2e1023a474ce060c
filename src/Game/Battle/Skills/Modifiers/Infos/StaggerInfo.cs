/*
 * Reads the stagger settings once, at construction, into properties that the running modifier can
 * use without asking the configuration again. The rule that turns the interrupt flag into a
 * behaviour list is static, so that StunInfo can apply it too.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

public class StaggerInfo(StaggerModifierConfig config) : ModifierInfo<StaggerModifierConfig>(config)
{
    public enum Behavior
    {
        InterruptTargetSkill = 0,
    }

    public WeightLevel Level { get; } = config.ShowLevel();
    public Behavior[] Behaviors { get; } = BehaviorsOf(config);
    public StaggerModifierConfig.MovementBehavior MovementBehavior { get; } = config.ShowMovementBehavior();
    public StaggerModifierConfig.FacingBehavior FacingBehavior { get; } = config.ShowFacingBehavior();
    /// <summary>
    /// This value and the next two can be replaced in the initialisation of a derived info, which
    /// runs after the configured values are set.
    /// </summary>
    public string LoopAnimation { get; protected init; } = config.loopAnimation;
    public float CrossfadeLength { get; protected init; } = config.crossfade;
    public int AnimFrame { get; protected init; } = config.animFrame;

    /// <summary>Holds for stuns, too: the pose shows them.</summary>
    public override string ShowIcon() => BaseModifierConfig.NO_ICON;

    /// <summary>
    /// Gives an empty array, never null, when the flag is off, so callers can loop over it
    /// unchecked. It has to be static because a property initialiser calls it.
    /// </summary>
    internal static Behavior[] BehaviorsOf(StaggerModifierConfig config) =>
        config.interruptTargetSkill ? [Behavior.InterruptTargetSkill] : [];
}
