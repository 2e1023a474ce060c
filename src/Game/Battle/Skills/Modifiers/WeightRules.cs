/*
 * Decides which modifier, if any, a knock effect, throw or hold becomes on a given target. Each
 * method compares the level of the effect with one weight stat through Beats. A failed throw or
 * hold is turned by Fallback into a stagger config of the same level and goes through Stagger,
 * which tests the knockback weight in turn. Callers must therefore expect null, when both tests
 * fail or when a plain stagger, dash or stun fails its only one.
 */
using Vitrail.Battle.ModifierConfigs;
using static Vitrail.Battle.ModifierConfigs.StaggerModifierConfig;

namespace Vitrail.Battle;

/// <summary>
/// A knock effect lands only when its level is above the target's weight. A throw or a hold that fails its own test
/// still staggers a target that can be pushed.
/// </summary>
internal static class WeightRules
{
    /// <summary>The knockback weight at which the push of a failed blast drops to 1/e.</summary>
    private const float BlastDampingWeight = 200;

    public static Modifier? Stagger(StaggerInfo info, ModifierContext context) =>
        Beats(info.Level, StatsType.KnockbackWeight, context) ? new StaggerModifier(info, context) : null;

    public static Modifier? Dash(DashInfo info, ModifierContext context) =>
        Beats(info.Level, StatsType.KnockbackWeight, context) ? new DashModifier(info, context) : null;

    public static Modifier? Stun(StunInfo info, ModifierContext context) =>
        Beats(info.Config.ShowLevel(), StatsType.KnockbackWeight, context) ? new StunModifier(info, context) : null;

    public static Modifier? Knockdown(KnockdownInfo info, ModifierContext context)
    {
        if (Beats(info.Level, StatsType.KnockdownWeight, context))
            return new KnockdownModifier(info, context);
        // The stagger lasts for the rise plus the getting up, as the target neither falls nor
        // lies.
        var stagger = Fallback(info.Level, info.MovementBehavior, info.Config.timeToPeak + info.Config.lieToIdleDuration);
        // A failed launcher leaves the target's skill running, while a failed knockdown or trip
        // interrupts it.
        stagger.interruptTargetSkill = info is not LauncherInfo;
        return Stagger(new(stagger), context);
    }

    public static Modifier? Blast(BlastInfo info, ModifierContext context)
    {
        if (Beats(info.Level, StatsType.KnockdownWeight, context))
            return new BlastModifier(info, context);
        // Heavier targets are pushed less and for a shorter time: a weight of 100 keeps about 0.61
        // of the roll and 200 about 0.37, so a rollDistance of 5 becomes about 1.84. Distance and
        // duration shrink alike, which keeps the average speed.
        var damping = MathF.Exp(-Weight(StatsType.KnockbackWeight, context) / BlastDampingWeight);
        var stagger = Fallback(info.Level, info.MovementBehavior, info.Config.timeToPeak + info.LieToIdleDuration);
        stagger.interruptTargetSkill = true;
        stagger.distance = info.Config.rollDistance * damping;
        stagger.movementDuration = info.Config.rollDuration * damping;
        return Stagger(new(stagger), context);
    }

    public static Modifier? Shackle(ShackleInfo info, ModifierContext context) =>
        Beats(info.Config.ShowLevel(), StatsType.ShackleWeight, context)
            ? new ShackleModifier(info, context)
            : Stagger(new(Fallback(info.Config.ShowLevel(), MovementBehavior.AwayFromCaster, info.Config.durationInSeconds)), context);

    /// <summary>
    /// The fallback lasts only as long as getting up would, and pushes the way the caster faces,
    /// whereas a failed shackle pushes away from the caster.
    /// </summary>
    public static Modifier? Ragdoll(RagdollInfo info, ModifierContext context) =>
        Beats(info.Config.ShowLevel(), StatsType.RagdollWeight, context)
            ? new RagdollModifier(info, context)
            : Stagger(new(Fallback(info.Config.ShowLevel(), MovementBehavior.FollowCasterFacing, info.Config.lieToIdleDuration)), context);

    private static StaggerModifierConfig Fallback(WeightLevel level, MovementBehavior movement, float duration) =>
        new()
        {
            weightLevel = level.ToString(),
            movement = movement.ToString(),
            modifierDuration = duration,
        };

    private static bool Beats(WeightLevel level, StatsType weight, ModifierContext context) =>
        level.IsEffectiveAgainst(WeightLevelMethods.From(Weight(weight, context)));

    /// <summary>
    /// A target without the component or the stat counts as Light, so effects are still tested
    /// against a weight.
    /// </summary>
    private static float Weight(StatsType type, ModifierContext context) =>
        context.Target.GetComponent<StatsComponent>()?.CharacterStats.FindStats(type)?.BakedFloatValue ?? WeightLevel.Light.ToFloat();
}
