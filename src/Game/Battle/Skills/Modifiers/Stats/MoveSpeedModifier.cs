using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>A haste or a slow. Runs both speed types, of which a target can carry one each.</summary>
public sealed class MoveSpeedModifier(ModifierInfo info, MoveSpeedModifierConfig config, ModifierContext context)
    : BaseModifier(info, context, config.duration),
        PowerScalable
{
    private float powerScale = 1;

    public override bool IsBuff => config.percentage >= 0;

    public void SetPowerScale(float value)
    {
        powerScale = value;
        Reapply();
    }

    protected override void OnDelayedAttachAsMain() =>
        ChangeStats(FindTargetStats(StatsType.MoveSpeed), config.percentage * powerScale, StatsModifierOperator.Percentage);
}
