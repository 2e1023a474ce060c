/*
 * Turns events of the damage system into calls on the HUDMediatorComponent of the fighter
 * concerned. AfterInjection subscribes once the injected members are set. Hits and heals become a
 * ChangeHpParameter with the health read at that moment, a death removes the bar, and immunity is
 * passed on as a notice. Fighters without the component are skipped.
 */
namespace Vitrail.Battle;

/// <summary>Routes the damage system's events to the floating bars and texts.</summary>
public sealed class HUDLogic : IAfterInjection
{
    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject(DungeonContextInjectionName.UidOfEntityUsedToEvaluateDungeonResult)]
    private uint EntityControl { get; set; }

    public void AfterInjection()
    {
        var damage = Driver.GetSystem<DamageSystem>();
        damage.EntityBeHitSingleEventHandler += OnEntityBeHitEventHandler;
        damage.EntityDeathEventHandler_Late += OnEntityDeathEventHandler;
        damage.EntityHealthRecoveryHandler += OnEntityHealthRecoveryHandler;
        damage.EntityImmuneToHitEventHandler += (_, hit) => hit.Target.GetComponent<HUDMediatorComponent>()?.NotifyImmune();
    }

    private bool IsMainChar(Entity entity) => entity.UniqueId == EntityControl;

    private void OnEntityBeHitEventHandler(object? sender, EntityBeHitEventArgs hit)
    {
        // Damage that a fighter does to himself is not shown.
        if (hit.Caster == hit.Target || hit.Target.GetComponent<HealthComponent>() is not { } health)
            return;

        hit.Target.GetComponent<HUDMediatorComponent>()
            ?.UpdateHpBar(new(health.Health, health.MaxHealth, hit.Damage, IsCritical: hit.IsCritical, IsMainChar: IsMainChar(hit.Target)));
    }

    private static void OnEntityHealthRecoveryHandler(object? sender, EntityHealthRecoveryArgs heal)
    {
        if (heal.Entity.GetComponent<HealthComponent>() is not { } health)
            return;

        // One event can hold several recoveries; 10 and 5 appear as a single 15.
        var amount = heal.HealthRecoveryHistory.Sum(recovery => recovery.Value);
        heal.Entity.GetComponent<HUDMediatorComponent>()?.UpdateHpBar(new(health.Health, health.MaxHealth, amount, IsHeal: true));
    }

    private void OnEntityDeathEventHandler(object? sender, EntityDeathEventArgs death)
    {
        // The controlled hero keeps his bar when he dies.
        if (!IsMainChar(death.Entity))
            death.Entity.GetComponent<HUDMediatorComponent>()?.RemoveHealthBar();
    }
}
