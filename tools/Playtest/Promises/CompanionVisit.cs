/*
 * Runs a battle for one companion and sets what is measured against the numbers in its texts. The
 * static Check creates the visit, runs it and adds the battle's errors to the report. The private
 * Check leads the hero to a foe, measures trait and gift before the companion is called, then
 * measures both again at fixed times after its arrival. Meanwhile RecordStrike listens to damage
 * events and sums the companion's hits in strike, which is read last. Frames have to pass through
 * the private Step, since it also advances the count from which Now is derived.
 */
using Vitrail.Configuration;

namespace Vitrail.Playtest;

/// <summary>Lets a companion visit its hero in a battle, and compares its strike, its trait and its gift with their texts.</summary>
internal sealed class CompanionVisit : IDisposable
{
    private const int FramesPerSecond = 60;

    /// <summary>Seconds after the arrival: while the gift lasts, and between its end and that of the visit.</summary>
    private const double GiftTime = 4,
        TraitTime = 10.8;

    private readonly HeadlessBattle battle = new();
    private readonly PetConfigId id;
    private readonly PromiseReport report;

    /// <summary>By victim, in multiples of the companion's attack.</summary>
    private readonly Dictionary<Entity, double> strike = [];
    /// <summary>
    /// Infinity until the first strike lands, so that the time check in RecordStrike lets that one
    /// through.
    /// </summary>
    private double strikeEnd = double.PositiveInfinity;
    private int frame;

    private CompanionVisit(PetConfigId id, PromiseReport report) => (this.id, this.report) = (id, report);

    private double Now => frame / (double)FramesPerSecond;

    public static void Check(PetConfigId id, PromiseReport report)
    {
        using var visit = new CompanionVisit(id, report);
        visit.Check();
        // Also reached when texts without a gauge end the check early, but not when it throws.
        report.Faults.AddRange(visit.battle.Errors.Distinct());
    }

    public void Dispose() => battle.Dispose();

    private void Check()
    {
        var bench = MeetFoe();
        var texts = PetUtils.GetSkillIds(id, battle.Get<ConfigManager>()).ToDictionary(skill => skill.PetSkillCategory, TextOf);
        var (trait, gift) = (texts[PetSkillCategory.Trait], texts[PetSkillCategory.Buff]);
        var (traitGauge, giftGauge) = (Gauges.Of(trait), Gauges.Of(gift));
        if (traitGauge == null || giftGauge == null)
        {
            report.AddUnknown($"{trait} {gift}");
            return;
        }

        // Taken before the companion is called, as the base for both comparisons below.
        var (withoutTrait, withoutGift) = (traitGauge.Measure(bench), giftGauge.Measure(bench));
        Input.Feed(Key.P, true);
        Input.Feed(Key.P, false);
        StepUntil(() => PetsOf(bench).Any());
        var arrival = Now;
        // Counted from the arrival, not from the key press, because the time until the companion
        // appears may vary.
        StepUntil(() => Now >= arrival + GiftTime);
        var giftGain = giftGauge.Compare(giftGauge.Measure(bench), withoutGift);
        StepUntil(() => Now >= arrival + TraitTime);
        var traitGain = traitGauge.Compare(traitGauge.Measure(bench), withoutTrait);

        // A trait of the same kind is part of what was measured beside the gift.
        Add(trait, traitGauge.PromiseOf(trait), traitGain);
        // Both effects last at the first measurement, so a shared gauge sees their sum. If 0.3 is
        // gained at 4 s and 0.1 at 10.8 s, the trait gave 0.1 and the gift 0.2. With different
        // gauges nothing is taken off.
        Add(gift, giftGauge.PromiseOf(gift), giftGain - (giftGauge == traitGauge ? traitGain : 0));
        Add(
            texts[PetSkillCategory.Active],
            Gauges.SkillDamage.PromiseOf(texts[PetSkillCategory.Active]),
            strike.Values.DefaultIfEmpty().Max()
        );
    }

    /// <summary>
    /// A text without a matching number is reported with NaN as its promise, rather than left out.
    /// </summary>
    private void Add(string text, double? promise, double measured) =>
        report.Add($"{id.groupId}_{id.subId}", text, promise ?? double.NaN, measured);

    private string TextOf(PetSkillBaseInfo skill) =>
        Markup.Strip(PetUtils.GetSkillDesc(skill, (int)id.rarity, isUnlock: true, battle.Get<ConfigManager>()));

    /// <summary>The hero is wounded, and the foes neither act nor die.</summary>
    private Bench MeetFoe()
    {
        var hero = BattleLauncher.CreateHero();
        hero.pvePresetData.EquipPet(hero.inventoryData.AddPet(id));
        battle.Enter(new("4_1_Normal"), hero);
        // Added before the walk, so that foes created on the way are tamed too; the pass over
        // Monsters below covers those that already exist.
        battle.Driver.World.EntityCreationEventHandler += (_, created) => Tame(created.Entity);
        Input.Feed(Key.D, true);
        StepUntil(() => battle.Monsters.Exists(foe => BattleUtils.Distance(battle.Hero, foe) < 4));
        Input.Feed(Key.D, false);
        battle.Monsters.ForEach(Tame);
        // Leaves room for healing, which could not raise the share of health of an unhurt hero.
        Bench.HealthOf(battle.Hero).Health /= 2;
        var damage = battle.Driver.GetSystem<DamageSystem>();
        damage.EntityBeHitSingleEventHandler += (_, hit) => RecordStrike(hit);
        return new(damage, Step, battle.Hero, battle.Monsters[0]);
    }

    private static void Tame(Entity entity)
    {
        // The companion has to keep its AI, or it would not strike.
        if (BattleUtils.IsPet(entity))
            return;
        entity.GetComponent<AIComponent>()?.SetEnable(false);
        entity.GetComponent<StatsComponent>()?.CharacterStats.FindStats(StatsType.Def)?.SetBaseFloatValue(0);
        entity.GetComponent<HealthComponent>()?.SetHealthTo(Bench.SturdyHealth);
    }

    /// <summary>Only the first strike counts.</summary>
    private void RecordStrike(EntityBeHitEventArgs hit)
    {
        const double Length = 3;
        if (!BattleUtils.IsPet(hit.Caster) || hit.Target == hit.Caster || Now > strikeEnd)
            return;
        var running = hit.Caster.GetComponent<SkillComponent>()!.Character!.OngoingSkills();
        // Hits landing while no such skill runs neither count nor open the time window.
        if (!running.Any(skill => skill.Category == SkillCategory.Skill))
            return;
        // The first counted hit sets the end to three seconds later; for later hits Min keeps that
        // earlier end.
        strikeEnd = Math.Min(strikeEnd, Now + Length);
        var attack = Bench.StatsOf(hit.Caster).CharacterStats.FindStats(StatsType.Atk)!.BakedFloatValue;
        strike[hit.Target] = strike.GetValueOrDefault(hit.Target) + hit.Damage / attack;
    }

    private IEnumerable<Entity> PetsOf(Bench bench) =>
        battle.Driver.World.GetEntitiesByAspect(Aspect.All(typeof(PetOwnerComponent)), EntityType.Creature).Where(pet => pet != bench.Hero);

    private void Step()
    {
        battle.Step();
        frame++;
    }

    private void StepUntil(Func<bool> condition)
    {
        const int MaxSeconds = 30;
        // The limit is fixed on entry and counts battle time. A condition that already holds lets
        // no frame pass.
        for (var end = Now + MaxSeconds; !condition(); Step())
            if (Now > end)
                throw new TimeoutException($"{id.groupId}_{id.subId} did not come");
    }
}
