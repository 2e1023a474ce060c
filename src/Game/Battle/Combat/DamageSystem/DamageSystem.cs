namespace Vitrail.Battle;

/// <summary>
/// Turns the hits queued on combatants into damage, modifiers and events, once per step. A listener that throws is logged
/// and affects neither the other listeners nor the hit.
/// </summary>
public sealed partial class DamageSystem : QueueProcessingSystem
{
    private static readonly RunState<DamageSystem?> Latest = new(() => null);

    private readonly PromiseWorld promiseWorld;
    private readonly ProjectileSystem projectileSystem;
    private readonly CollectorSystem collectorSystem;
    private readonly HeroAndMonsterConfig hamc;
    private readonly Skills.Environment environment;
    private readonly CombatContext.PlayMode playMode;
    private readonly DieSystem dieSystem;
    private readonly List<PercentReduceDamageOnBeHit> percentReduceDamageOnBeHits = [];
    private readonly List<FatalDamageModifier> fatalDamageModifiers = [];

    /// <param name="uidOfPlayerEntity">The unique id of the entity that the player controls.</param>
    public DamageSystem(
        PromiseWorld promiseWorld,
        ProjectileSystem projectileSystem,
        CollectorSystem collectorSystem,
        HeroAndMonsterConfig hamc,
        uint uidOfPlayerEntity,
        Skills.Environment environment,
        CombatContext.PlayMode playMode
    )
    {
        this.promiseWorld = promiseWorld;
        this.projectileSystem = projectileSystem;
        this.collectorSystem = collectorSystem;
        this.hamc = hamc;
        this.environment = environment;
        this.playMode = playMode;
        Latest.Value = this;
        dieSystem = new(promiseWorld, this, uidOfPlayerEntity, playMode);
        CreationPromise = LoadConfigs();
    }

    /// <summary>Before the damage formula reads the stats for a hit.</summary>
    public event EventHandler<PreDamageCalculationEventArgs>? PreDamageCalculationEventHandler;
    public event EventHandler<EntityImmuneToHitEventArgs>? EntityImmuneToHitEventHandler;

    /// <summary>For each hit that changed the target's health or forces its modifiers.</summary>
    public event EventHandler<EntityBeHitEventArgs>? EntityBeHitSingleEventHandler;

    /// <summary>Once per target and step, with the totals; not if any of the hits was harmless or met immunity.</summary>
    public event EventHandler<EntityBeHitEventArgs>? EntityBeHitEventHandler;
    public event EventHandler<EntityDeathEventArgs>? EntityDeathEventHandler_Early;
    public event EventHandler<EntityDeathEventArgs>? EntityDeathEventHandler_Late;
    public event EventHandler<EntityHealthRecoveryArgs>? EntityHealthRecoveryHandler;

    /// <summary>The system of the latest battle.</summary>
    public static DamageSystem Instance => Latest.Value ?? throw new InvalidOperationException("There is no damage system");

    /// <summary>Resolved when the shared modifier configurations have loaded.</summary>
    public Promise CreationPromise { get; }

    /// <summary>The share by which all that the caster's attack does is raised.</summary>
    public static float CalculateRawDmgBonus(Entity? caster) =>
        caster?.GetComponent<StatsComponent>()?.CharacterStats.FindStats(StatsType.AtkBonus)?.BakedFloatValue ?? 0;

    /// <summary>Adds or removes a chance to reduce the damage that an entity takes.</summary>
    public void RateReduceDamageOnHitEventHandler(PercentReduceDamageOnBeHit entry, bool add)
    {
        if (add)
            percentReduceDamageOnBeHits.Add(entry);
        else
            percentReduceDamageOnBeHits.Remove(entry);
    }

    public void AddFatalDamageModifier(FatalDamageModifier? handler)
    {
        if (handler != null)
            fatalDamageModifiers.Add(handler);
    }

    /// <summary>Rolls each modifier's success rate and attaches it to the caster or the target, as its info says.</summary>
    public void AddModifiersToCharacter(ModifierCause cause, IReadOnlyList<ModifierInfo> modifierInfos)
    {
        foreach (var info in modifierInfos)
        {
            if (!BattleUtils.RandomHit(info.ShowSuccessRate()))
                continue;
            try
            {
                if (CreateModifier(info, cause) is { } modifier)
                    HostOf(info.Target == Target.Self ? cause.Caster : cause.Target)!.AddModifier(modifier);
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }

    public void GenerateAetherAndAddToCaster(Entity? caster, SkillId skillId)
    {
        if (caster?.GetComponent<AetherComponent>() is not { } aether || !hamc.FindSkillStats(skillId, out var skillStats))
            return;
        var gainScale = 1 + (aether.AetherGainUpStats?.BakedFloatValue ?? 0);
        // Single precision can leave a whole number of points just above itself.
        aether.Add(Numbers.ToInt(MathF.Ceiling(MathF.Round(gainScale * skillStats.aetherGenerated, 3))));
    }

    public override void Process(Entity entity)
    {
        var health = entity.GetComponent<HealthComponent>()!;
        try
        {
            // Its healing waits, too, until it can be hurt again.
            if (HasStat(entity, StatsType.IgnoreDamage))
                return;
            DealQueuedHits(entity, health);
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
        finally
        {
            health.ReceivedDamages.Clear();
        }
        ReportHealing(entity, health);
    }

    protected override void Begin()
    {
        Enqueue(projectileSystem.CollidedEnemyEntities);
        Enqueue(collectorSystem.EntitiesReceiveDirectDamage);
        Enqueue(collectorSystem.EntitiesRecoverHealth);
    }

    protected override void End() => dieSystem.Update();

    private static Skills.Character? HostOf(Entity? entity) => entity?.GetComponent<SkillComponent>()?.Character;

    private static bool HasStat(Entity entity, StatsType counter) =>
        entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(counter)!.BakedIntValue >= 1;

    private static void Raise<TArgs>(EventHandler<TArgs>? listeners, TArgs args, object? sender = null)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(sender, args);
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }

    private void Enqueue(List<Entity> entities)
    {
        foreach (var entity in entities)
            AddToQueue(entity);
    }

    private void ReportHealing(Entity entity, HealthComponent health)
    {
        if (health.HealthRecoveryHistory.Count == 0)
            return;
        Raise(EntityHealthRecoveryHandler, new(entity, health.HealthRecoveryHistory));
        health.ClearHealthRecoveryHistory();
    }
}
