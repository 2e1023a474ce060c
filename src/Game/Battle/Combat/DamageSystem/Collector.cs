/*
 * Relays battle events to the skill hosts of the fighters concerned. The constructor does the
 * wiring, subscribing to the damage system and the combo counter and registering as a fatal damage
 * modifier. Kills and the notice before a calculation go to the attacker's host, lethal hits to
 * the target's host, and combo counts only to the controlled entity.
 */
namespace Vitrail.Battle;

/// <summary>Forwards the events of the damage system and the combo counter to the skill hosts.</summary>
public sealed class Collector : FatalDamageModifier
{
    private readonly long uidOfEntityToControl;

    public Collector(DamageSystem damageSystem, ComboCounterSystem comboCounterSystem, Entity entityToControl)
    {
        uidOfEntityToControl = entityToControl.UniqueId;
        // The late event follows the early one, so the early listeners have already run when the
        // killer's host hears of the kill.
        damageSystem.EntityDeathEventHandler_Late += OnEntityDeath;
        damageSystem.AddFatalDamageModifier(this);
        comboCounterSystem.ListenOnEntityUpdateCombo(OnComboCount);
        damageSystem.PreDamageCalculationEventHandler += OnPreDamageCalculation;
    }

    public (bool IsHandled, int HealthAfter, int Damage) OnFatalDamage(
        Entity dealer,
        Entity target,
        int damage,
        int healthBeforeFatalDamage,
        int healthAfterFatalDamage
    )
    {
        // If the target's host handles the hit, the damage system sets its health to healthAfter
        // and asks no further modifier.
        var isHandled = HostOf(target)
            .OnReceiveFatalDamage(
                HostOf(dealer),
                damage,
                healthBeforeFatalDamage,
                healthAfterFatalDamage,
                out var damageTaken,
                out var healthAfter
            );
        return (isHandled, healthAfter, damageTaken);
    }

    private static Skills.Character HostOf(Entity entity) => entity.GetComponent<SkillComponent>()!.Character!;

    private static void OnEntityDeath(object? sender, EntityDeathEventArgs args) => HostOf(args.ByWhom).OnKillEnemy(HostOf(args.Entity));

    private static void OnPreDamageCalculation(object? sender, PreDamageCalculationEventArgs args)
    {
        var caster = HostOf(args.Caster);
        caster.OnPreDamageCalculation(caster, HostOf(args.Target), args.DmgSourceHistory);
    }

    private void OnComboCount(Entity entity, int combo)
    {
        if (entity.UniqueId == uidOfEntityToControl)
            HostOf(entity).OnComboCount(combo);
    }
}
