using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Gives each hit on the target a chance to do less damage. The delay does not hold it back.</summary>
public sealed class DefenseOnDamagedModifier(DefenseOnDamagedInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration)
{
    private readonly DefenseOnDamagedModifierConfig config = info.Config;

    public override bool IsBuff => true;

    protected override void OnAttach()
    {
        var damageSystem = DamageSystem.Instance;
        var entry = new PercentReduceDamageOnBeHit(
            Context.Target,
            config.percent,
            PercentReduceDamageOnBeHit.ReduceType.Addition,
            config.rate
        );
        damageSystem.RateReduceDamageOnHitEventHandler(entry, true);
        UndoOnExit(() => damageSystem.RateReduceDamageOnHitEventHandler(entry, false));
    }
}
