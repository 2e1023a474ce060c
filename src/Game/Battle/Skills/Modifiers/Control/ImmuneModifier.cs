namespace Vitrail.Battle;

/// <summary>Blocks damage through the Immune stat, and crowd control and debuffs through its rank.</summary>
public sealed class ImmuneModifier(ImmuneInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.duration)
{
    public override bool IsBuff => true;

    public void ScaleLifetimeDurationBy(float factor) => ((DurationBasedLifetime)Lifetime).ScaleDurationBy(factor);

    protected override void OnDelayedAttachAsMain() => ChangeStats(FindTargetStats(StatsType.Immune), 1);
}
