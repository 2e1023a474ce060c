/*
 * Sets a duration ratio on the time cooldowns and recoverable charges among the carrier's casting
 * requirements and registers a reset for each; other resources are left alone. A new power scale
 * calls Reapply, because the ratios in place were computed from the old one.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Shortens the cooldowns and recharges that start while it lasts.</summary>
public sealed class CooldownModifier(CooldownInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration),
        PowerScalable
{
    private readonly CooldownModifierConfig config = info.Config;
    private float powerScale = 1;

    public override bool IsBuff => true;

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
                Shorten(cooldown.AdjustDurationWithRatio, config.cdReduction);
            else if (resource is RecoverableChargeResource charges)
                Shorten(charges.AdjustDurationWithRatio, config.rcReduction);
        }
    }

    private void Shorten(Action<float> setRatio, float reduction)
    {
        // A reduction of 0.2 at power scale 1.5 gives a ratio of 0.7. The undo returns to 1, the
        // full duration.
        setRatio(1 - reduction * powerScale);
        UndoOnExit(() => setRatio(1));
    }
}
