/*
 * Adds up time and, when a period is full, gives the scaled amount to the target's aether
 * component, if it has one.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Gives aether at the end of each period.</summary>
public sealed class AetherRecoveryModifier(AetherRecoveryInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration),
        PowerScalable
{
    private readonly AetherRecoveryModifierConfig config = info.Config;
    private float elapsed;
    private float powerScale = 1;

    public override bool IsBuff => true;

    public void SetPowerScale(float value) => powerScale = value;

    protected override void OnUpdate(float dt)
    {
        elapsed += dt;
        if (elapsed < config.period)
            return;
        // Time beyond the period is dropped: with a period of 1, reaching 1.2 restarts at 0.
        elapsed = 0;
        Context.Target.GetComponent<AetherComponent>()?.Add(Numbers.ToInt(config.amount * powerScale));
    }
}
