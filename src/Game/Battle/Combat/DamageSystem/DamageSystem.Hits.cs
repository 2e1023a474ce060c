/*
 * Works through the hits queued on one target and reports the outcome. DealQueuedHits resolves
 * each caster and passes the hit to Deal, which attaches modifiers, checks immunity, computes and
 * reduces the damage, lowers the health and notifies both sides. A Tally passed by reference
 * gathers the totals, from which the combined hit event and the death announcement are made after
 * the last hit. The caller clears the queue afterwards, so records must not be removed here.
 */
using Character = Vitrail.Battle.Skills.Character;
using OnHitPhase = Vitrail.Battle.CastProjectileAction.OnHitPhase;

namespace Vitrail.Battle;

/// <summary>The path of one target's hits. Skills, modifiers, the interface and the AI rely on the order of these steps.</summary>
public sealed partial class DamageSystem
{
    /// <summary>
    /// Reductions of 0.5 and 0.5 still let a fifth of the damage through.
    /// </summary>
    public const float MAX_PERCENT_REDUCE_DAMAGE = 0.8f;

    /// <summary>The health at which a boss waits for the finishing move.</summary>
    private const int BossLastHealth = 10;

    private void DealQueuedHits(Entity entity, HealthComponent health)
    {
        var target =
            HostOf(entity) ?? throw new InvalidOperationException("character is nulllllllllllllllllllllllllllllllllllllllllllllll");
        // Taken before the first hit, so that hits on a target already dead do not announce its
        // death again.
        var tally = new Tally { WasAlive = health.IsAlive };
        // By index, because a hit can queue another one on the same target.
        for (var i = 0; i < health.ReceivedDamages.Count; i++)
        {
            var record = health.ReceivedDamages[i];
            if (FindCaster(record) is not { } caster)
                continue;
            var hit = new Hit(record, caster, target, health);
            // Set before the hit is dealt, so a hit that is then dropped or nullified still counts
            // as the first.
            tally.First ??= hit;
            try
            {
                Deal(hit, ref tally);
            }
            catch (Exception error)
            {
                // The hit may have been lethal already, and that death must still be announced.
                DLog.LogException(error);
            }
        }
        if (tally.First is not { } first)
            return;
        if (!tally.AnyWithoutEffect)
            Raise(EntityBeHitEventHandler, new(first.Caster.Entity, entity, tally.HealthDrop, tally.Damage, tally.AnyCrit));
        // Checked after the last hit, so a target that was rescued and still lives is not
        // announced as dead.
        if (tally.WasAlive && health.IsDead)
            AnnounceDeath(first, tally.DeathBehavior);
    }

    /// <summary>Null if the caster has left the world.</summary>
    private Character? FindCaster(DamageFromAttack record) => HostOf(promiseWorld.GetEntityById(record.CasterId));

    private void Deal(in Hit hit, ref Tally tally)
    {
        var (record, health) = (hit.Record, hit.Health);
        health.LatestDamageReceiveFrom = hit.Caster.CharacterId;
        if (record.RequireCasterToBeAlive && hit.Caster.Entity.GetComponent<HealthComponent>()!.IsDead)
            return;
        // Read before the impact modifiers, so health they take at once is part of the drop: from
        // 100, a modifier taking 10 and a hit of 30 give a drop of 40 but damage of 30.
        var before = health.Health;
        // Overwritten by each hit that gets this far, so the last one decides how the death looks.
        tally.DeathBehavior = record.DeathBehavior;
        AddModifiers(hit, OnHitPhase.Impact);
        // A harmless hit skips the immunity check, so it neither stacks the fallback modifiers nor
        // raises the immunity event. Impact modifiers have been attached in either case.
        if (record.DamageScale == 0 || TryNullify(hit))
        {
            tally.AnyWithoutEffect = true;
            return;
        }

        var amount = record.IsHpPercent ? PercentDamage(hit) : FormulaDamage(hit, ref tally);
        // The boss check needs the final, rounded damage, because it compares it with the
        // remaining health.
        var damage = SpareBoss(hit, Numbers.Round(amount - amount * RollReduction(hit.Target.Entity)));
        var healthDrop = before - LowerHealth(hit, damage, before);
        tally.Damage += damage;
        tally.HealthDrop += healthDrop;
        if (healthDrop != 0)
        {
            hit.Target.NotifyReceivedDamageFromTarget(damage);
            hit.Caster.NotifyDamageToTarget(damage);
        }
        // This notice goes out while hits are still being dealt; the one with event arguments
        // waits until all are done.
        if (tally.WasAlive && health.IsDead)
            health.NotifyDeath();
        // A hit that changed no health ends here, unless its record forces the modifiers.
        if (healthDrop == 0 && !record.IsModifierForcedToAdd)
            return;
        AddModifiers(hit, OnHitPhase.Damaged);
        NotifyHosts(hit, damage);
        Raise(EntityBeHitSingleEventHandler, new(hit.Caster.Entity, hit.Target.Entity, damage, damage, tally.AnyCrit));
    }

    private void AddModifiers(in Hit hit, OnHitPhase phase)
    {
        var record = hit.Record;
        if (record.ModifierInfoByOnHitPhase.TryGetValue(phase, out var infos))
            AddModifiersToCharacter(CauseOf(hit), infos);
    }

    private static ModifierCause CauseOf(in Hit hit) =>
        new(
            hit.Caster.Entity,
            hit.Target.Entity,
            hit.Record.ProjectilePosition,
            hit.Record.ImpactPosition,
            hit.Skill,
            hit.SkillId,
            hit.Record.DamageScale
        );

    private bool TryNullify(in Hit hit)
    {
        if (!HasStat(hit.Target.Entity, StatsType.Immune))
            return false;
        // These are stacked directly, without the success roll that the hit's own modifiers go
        // through.
        foreach (var config in ImmuneFallbackModifiers)
            hit.Target.StackBuff(CreateModifier(ModifierInfoFactory.CreateFrom(hit.Skill, config), CauseOf(hit)));
        AddModifiers(hit, OnHitPhase.Nullified);
        Raise(EntityImmuneToHitEventHandler, new(hit.Caster.Entity, hit.Target.Entity));
        return true;
    }

    /// <summary>The extra point makes a full share of the current health lethal.</summary>
    private static float PercentDamage(in Hit hit) =>
        hit.Record.IsHpPercentBaseOnMaxHp ? hit.Record.DamageScale * hit.Health.MaxHealth : hit.Record.DamageScale * hit.Health.Health + 1;

    private float FormulaDamage(in Hit hit, ref Tally tally)
    {
        var (record, target) = (hit.Record, hit.Target.Entity);
        // Has to precede the calculation, so that changes listeners make to the stats count for
        // this hit.
        Raise(PreDamageCalculationEventHandler, new(hit.Caster.Entity, target, record.SourceHistory_), sender: this);
        var targetStats = target.GetComponent<StatsComponent>()!;
        // The caster's stats come from the hit record, the target's from its component. A hit that
        // did not originate in a skill is calculated as one and so cannot be critical.
        var damage = DamageFormula.Calculate(
            hit.SkillId?.Category ?? SkillCategory.Skill,
            record.CharacterStats,
            record.BuffStats,
            targetStats.CharacterStats,
            targetStats.BuffStats,
            out var isCrit,
            playMode,
            RoleOf(hit.Caster),
            record.SkillPowerScale,
            record.DamageScale,
            record.Weight,
            RoleOf(hit.Target)
        );
        tally.AnyCrit |= isCrit;
        var struck = new DamageTarget(target, isCrit);
        // Goes through the whole queue, including hits already dealt, so a caster with three
        // records is notified three times, and also when the hit was not critical. The count is
        // fixed first, which leaves out hits queued meanwhile.
        for (int i = 0, count = hit.Health.ReceivedDamages.Count; i < count; i++)
            FindCaster(hit.Health.ReceivedDamages[i])?.NotifyCritDamage(struck);
        // Applies to formula damage only; percentage hits are not raised.
        return damage * (1 + CalculateRawDmgBonus(hit.Caster.Entity));
    }

    private static EntityRole RoleOf(Character character) =>
        character.Entity.GetComponent<StatsComponent>()!.BasicStatsFromConfig.ShowRole();

    private float RollReduction(Entity target)
    {
        var sum = 0f;
        // Order matters, because a Replace entry discards the sum so far while later entries still
        // add to it: 0.2, then Replace 0.1, then 0.4 gives 0.5.
        foreach (var entry in percentReduceDamageOnBeHits)
            if (entry.Protects(target) && BattleUtils.RandomHit(entry.Rate))
                sum = entry.GetReduceType == PercentReduceDamageOnBeHit.ReduceType.Replace ? entry.Value : sum + entry.Value;
        return MathF.Min(sum, MAX_PERCENT_REDUCE_DAMAGE);
    }

    /// <summary>Only a finishing move or the die system kills a boss. The result is negative for a boss below its last health.</summary>
    private static int SpareBoss(in Hit hit, int damage)
    {
        var health = hit.Health;
        if (damage < health.Health || health.IsDead || RoleOf(hit.Target) is not (EntityRole.Boss or EntityRole.MiniBoss))
            return damage;
        // A skill hit of 80 on a boss with 50 health becomes 40 and leaves 10. At 4 health the
        // result is -6, which lifts the boss back to 10. A modifier's lethal damage is dropped
        // entirely.
        return hit.Origin.Type switch
        {
            DamageFromAttack.SourceType.Modifier => 0,
            DamageFromAttack.SourceType.Skill when hit.SkillId!.Category != SkillCategory.FinishMove => health.Health - BossLastHealth,
            _ => damage,
        };
    }

    /// <summary>Returns the health that the hit left, before any rescue from death.</summary>
    private int LowerHealth(in Hit hit, int damage, int healthAtImpact)
    {
        var health = hit.Health;
        // Read again, since impact modifiers may have changed the health after healthAtImpact was
        // taken.
        var healthBeforeDamage = health.Health;
        health.Health -= damage;
        // Kept before the rescue, so the caller still counts the full drop of a hit that the
        // target survives.
        var left = health.Health;
        if (left != healthAtImpact)
            hit.Target.Entity.GetComponent<FlashingColorComponent>()?.StartFlashing();
        // Only the blow that takes the health from above zero to death asks for a rescue; later
        // hits on the dead target do not.
        if (healthBeforeDamage > 0 && health.IsDead)
            OfferRescue(hit, damage, healthBeforeDamage);
        return left;
    }

    private void OfferRescue(in Hit hit, int damage, int healthBeforeFatalDamage)
    {
        // Handlers are asked in the order they were added, and the first that handles the hit sets
        // the health.
        foreach (var handler in fatalDamageModifiers)
        {
            var (isHandled, healthAfter, _) = handler.OnFatalDamage(
                hit.Caster.Entity,
                hit.Target.Entity,
                damage,
                healthBeforeFatalDamage,
                hit.Health.Health
            );
            if (!isHandled)
                continue;
            hit.Health.Health = healthAfter;
            return;
        }
    }

    private void NotifyHosts(in Hit hit, int damage)
    {
        // A modifier in the source history takes precedence over a skill at its origin, so such a
        // hit earns no aether.
        if (hit.Record.SourceHistory_.Find(DamageFromAttack.SourceType.Modifier) is { Value: Modifier modifier })
        {
            hit.Caster.OnModifierHitTarget(modifier, hit.Target, damage);
            return;
        }
        if (hit.SkillId == null)
            return;
        // Stands before the check for the skill, so a hit with only a skill id earns aether too.
        GenerateAetherAndAddToCaster(hit.Caster.Entity, hit.SkillId);
        if (hit.Skill == null)
        {
            // A wall hit has a skill id but no skill.
            DLog.Log("source skill is nulllllllllllllllllllll");
            return;
        }
        hit.Target.OnDamageDealt(hit.Skill, hit.Caster);
        hit.Caster.OnOtherSkillHitTarget(hit.Skill, hit.Target, damage);
    }

    /// <summary>The caster of the step's first hit counts as the killer.</summary>
    private void AnnounceDeath(in Hit first, CastProjectileAction.DeathBehavior deathBehavior)
    {
        // A failing listener of the health component must not suppress the death events below.
        try
        {
            first.Health.NotifyDeath(this, new DieEventArgs());
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
        // Both events share these arguments, so they must be complete before the early one is
        // raised.
        var args = new EntityDeathEventArgs(first.Caster.Entity, first.Target.Entity);
        args.AddProjectilePosition(first.Record.ProjectilePosition);
        args.AddImpactPosition(first.Record.ImpactPosition);
        args.SetDeathBehavior(deathBehavior);
        Raise(EntityDeathEventHandler_Early, args);
        Raise(EntityDeathEventHandler_Late, args);
    }

    /// <summary>A hit record with its caster and target resolved.</summary>
    private readonly record struct Hit(DamageFromAttack Record, Character Caster, Character Target, HealthComponent Health)
    {
        public DamageFromAttack.Source Origin => Record.SourceHistory_.ShowOrigin();
        /// <summary>
        /// Null when the hit originated in something other than a skill, such as the die system.
        /// </summary>
        public Skill? Skill => (Origin as DamageFromAttack.SourceFromSkill)?.ShowSkill();
        public SkillId? SkillId => (Origin as DamageFromAttack.SourceFromSkill)?.SkillId;
    }

    /// <summary>The totals of one target's hits in one step.</summary>
    private struct Tally
    {
        public bool WasAlive;
        /// <summary>
        /// Stays null if no queued hit has a caster in the world, and then nothing is reported.
        /// </summary>
        public Hit? First;
        public int Damage;
        public int HealthDrop;
        public bool AnyCrit;
        public bool AnyWithoutEffect;
        public CastProjectileAction.DeathBehavior DeathBehavior;
    }
}
