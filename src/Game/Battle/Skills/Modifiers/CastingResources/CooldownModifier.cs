using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Shortens the cooldowns and recharges that start while it lasts. Several multiply, so they never reach zero together.</summary>
public sealed class CooldownModifier(CooldownInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration),
        PowerScalable
{
    private readonly CooldownModifierConfig config = info.Config;
    private float powerScale = 1;

    public override bool IsBuff => true;
    public override float Amount => Math.Max(config.cdReduction, config.rcReduction);

    public void SetPowerScale(float value)
    {
        powerScale = value;
        Reapply();
    }

    protected override void OnDelayedAttachAsMain()
    {
        foreach (var resource in Carrier.GetSkillCastingRequirements().Values.SelectMany(requirement => requirement.Resources))
        {
            if (resource is TimeCooldownResource cooldown)
                UndoOnExit(cooldown.AdjustDurationWithRatio(1 - config.cdReduction * powerScale));
            else if (resource is RecoverableChargeResource charges)
                UndoOnExit(charges.AdjustDurationWithRatio(1 - config.rcReduction * powerScale));
        }
    }
}
