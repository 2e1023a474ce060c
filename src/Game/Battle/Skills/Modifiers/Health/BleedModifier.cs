/*
 * Measures sideways movement in each update and turns it into damage. Two counters work in turn:
 * accumulatedDistance must first reach maxDistance, and only then does accumulatedTriggerDistance
 * collect steps toward the next hit. Each hit may show a pooled effect, which a separate task
 * moves and returns.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Costs the carrier a share of its maximum health for each stretch that it moves sideways.</summary>
public sealed class BleedModifier(BleedInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.duration)
{
    private const float MaxParticleSeconds = 5;
    private const float PlainEffectSeconds = 1;

    private readonly BleedModifierConfig config = info.Config;
    private float lastX;
    private float accumulatedDistance;
    private float accumulatedTriggerDistance;

    public override bool IsBuff => false;

    /// <summary>
    /// Without this the first step would be measured from x = 0.
    /// </summary>
    protected override void OnDelayedAttachAsMain() => lastX = Carrier.Position.X;

    protected override void OnUpdate(float dt)
    {
        var step = MathF.Abs(Carrier.Position.X - lastX);
        lastX = Carrier.Position.X;
        accumulatedDistance += step;
        if (accumulatedDistance < config.maxDistance)
            return;
        accumulatedTriggerDistance += step;
        if (accumulatedTriggerDistance < config.triggerDistance)
            return;
        // Keeps the remainder: with a trigger distance of 2, a sum of 2.5 leaves 0.5 for the next
        // hit. One update deals at most one hit.
        accumulatedTriggerDistance -= config.triggerDistance;
        Bleed();
    }

    private void Bleed()
    {
        // With triggerDistance 2, percent 0.1 and distance 4, one hit costs 0.05 of maximum
        // health.
        var share = config.triggerDistance * config.percent / config.distance;
        var damage = CreateDamage(new(DamageFromAttack.Source.FromModifier(this)), share, isHpPercent: true, isBasedOnMaxHp: true);
        TargetHealth.ReceiveDamage(damage.CauseTargetToDie(false));
        if (InstantEffects.Obtain(config.vfxTemplatePath, Carrier.Position) is { } blood)
            Tasks.Run(FollowUntilOver(blood), owner: blood);
    }

    private IEnumerator<Wait> FollowUntilOver(SceneObject blood)
    {
        var emitters = blood.GetAllInChildren<ParticleEmitter>();
        var end = Clock.Time + (emitters.Count > 0 ? MaxParticleSeconds : PlainEffectSeconds);
        do
        {
            // Once the modifier is gone the effect stays at its last place and plays out there.
            if (IsApplied)
                blood.Transform.Position = Carrier.Position;
            yield return Wait.Frame;
        } while (Clock.Time < end && (emitters.Count == 0 || emitters.Any(emitter => emitter.IsBusy)));
        SimplePoolVfx.Instance.ReturnPool(blood);
    }
}
