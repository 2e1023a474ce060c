namespace Vitrail.Battle;

/// <summary>Brings the knockback or the knockdown weight of the target to a level; later changes add to it.</summary>
public sealed class WeightModifier : BaseModifier
{
    private readonly StatsType statsType;
    private readonly WeightLevel level;

    public WeightModifier(KnockbackWeightInfo info, ModifierContext context)
        : base(info, context, info.Config.duration) => (statsType, level) = (StatsType.KnockbackWeight, info.Config.ShowWeightLevel());

    public WeightModifier(KnockdownWeightInfo info, ModifierContext context)
        : base(info, context, info.Config.duration) => (statsType, level) = (StatsType.KnockdownWeight, info.Config.ShowWeightLevel());

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain()
    {
        if (FindTargetStats(statsType) is { } weight)
            ChangeStats(weight, level.ToInt() - Numbers.ToInt(weight.BakedFloatValue));
    }
}
