using Vitrail.Game.Tests.Battle.Skills;
using static Vitrail.Battle.DamageFromAttack;
using Character = Vitrail.Battle.Skills.Character;
using ReduceType = Vitrail.Battle.PercentReduceDamageOnBeHit.ReduceType;

namespace Vitrail.Game.Tests;

public sealed class DamageSystemTests : CombatRun, IScript
{
    private readonly List<string> events = [];
    private readonly DefaultSkillCharacter caster;
    private readonly DefaultSkillCharacter target;

    public DamageSystemTests()
    {
        (caster, target) = (SpawnReady(), SpawnEnemy(6));
        Damage.EntityImmuneToHitEventHandler += (_, _) => events.Add("immune");
        Damage.EntityBeHitSingleEventHandler += (_, args) => events.Add($"hit {args.Damage}");
        Damage.EntityBeHitEventHandler += (_, args) => events.Add($"total {args.Damage}/{args.HealthDrop}");
        Damage.EntityDeathEventHandler_Early += (_, args) => events.Add($"early {args.ByWhom.Group}");
        Damage.EntityDeathEventHandler_Late += (_, args) => events.Add($"late {args.DeathBehavior}");
        Damage.EntityHealthRecoveryHandler += (_, args) => events.Add($"heal {args.HealthRecoveryHistory.Sum(each => each.Value)}");
    }

    Vitrail.Battle.Skills.Environment IScript.Environment => Environment;

    void IScript.Note(string text) { }

    [Fact]
    public void Hits_of_one_step_raise_their_events_in_order_and_the_first_caster_gets_the_kill()
    {
        var other = SpawnReady(group: EntityGroup.GROUP_C);
        HealthOf(target).DeathHandler += (sender, _) => events.Add(sender == Damage ? "die" : "dying");
        target.ReceiveDamage(Hit(0.1f, ofMax: false));
        target.ReceiveDamage(Hit(1, other, death: CastProjectileAction.DeathBehavior.Explosive));
        Assert.Equal("hit 101, dying, hit 1000, total 1101/1000, die, early A, late Explosive", Step());
        Assert.Equal("", Step());
    }

    [Fact]
    public void Harmless_and_nullified_hits_suppress_the_summary_and_ignored_ones_raise_nothing()
    {
        target.ReceiveDamage(Hit(0));
        target.ReceiveDamage(Hit(0.1f));
        Assert.Equal("hit 100", Step());

        StatOf(target, StatsType.Immune).SetBaseIntValue(1);
        target.ReceiveDamage(Hit(0.1f));
        Assert.Equal("immune", Step());

        StatOf(target, StatsType.IgnoreDamage).SetBaseIntValue(1);
        target.ReceiveDamage(Hit(0.1f));
        HealthOf(target).RecoverHealthBy(5, saveInHistory: true);
        Assert.Equal("", Step());
        Assert.Equal((905, 0), (HealthOf(target).Health, HealthOf(target).ReceivedDamages.Count));

        StatOf(target, StatsType.IgnoreDamage).SetBaseIntValue(0);
        Assert.Equal("heal 5", Step());
    }

    [Theory]
    [InlineData(500, "1100_Skill1_1", 10)]
    [InlineData(6, "1100_Skill1_1", 10)]
    [InlineData(0, "1100_Skill1_1", 0)]
    [InlineData(500, "1100_FinishMove1_1", 0)]
    [InlineData(500, "modifier", 500)]
    [InlineData(500, "die system", 0)]
    public void Only_a_finishing_move_kills_a_boss(int health, string origin, int expected)
    {
        target.Entity.GetComponent<StatsComponent>()!.BasicStatsFromConfig.role = nameof(EntityRole.Boss);
        HealthOf(target).Health = health;
        var source = origin switch
        {
            "modifier" => Source.FromModifier(new ScriptedModifier(this, ModifierType.DamageOverTime)),
            "die system" => Source.FromDieSystem(),
            _ => FromSkill(origin),
        };
        target.ReceiveDamage(Hit(1, origin: source));
        Step();
        Assert.Equal(expected, HealthOf(target).Health);
    }

    [Fact]
    public void Reductions_add_up_to_a_cap_or_replace_each_other()
    {
        Reduce(target, 0.5f, ReduceType.Addition);
        Reduce(target, 0.5f, ReduceType.Addition);
        Reduce(caster, 0.1f, ReduceType.Replace);
        Reduce(target, 0.1f, ReduceType.Replace, rate: -1);
        target.ReceiveDamage(Hit(0.1f));
        Assert.Equal("hit 20, total 20/20", Step());

        Reduce(target, 0.2f, ReduceType.Replace);
        target.ReceiveDamage(Hit(0.1f));
        Assert.Equal("hit 80, total 80/80", Step());

        void Reduce(Character who, float value, ReduceType type, float rate = 1) =>
            Damage.RateReduceDamageOnHitEventHandler(new(who.Entity, value, type, rate), add: true);
    }

    [Fact]
    public void A_removed_caster_and_a_failing_listener_cost_no_other_hit()
    {
        var gone = SpawnReady();
        var orphan = Hit(0.5f, gone);
        var cleanup = gone.Entity.GetComponent<CleanupComponent>()!;
        var ticket = cleanup.Obtain();
        cleanup.ConsumeFirstObtainedTicket();
        Steps(2);
        Assert.True(gone.Entity.IsActive);
        cleanup.Consume(ticket);
        Steps(2);
        Assert.False(gone.Entity.IsActive);

        HealthOf(target).DeathHandler += (_, _) => throw new InvalidOperationException("faulty listener");
        target.ReceiveDamage(Hit(0.1f));
        target.ReceiveDamage(orphan);
        target.ReceiveDamage(Hit(0.9f));
        Assert.Equal("hit 100, total 1000/1000, early A, late Neutral", Step());
        Assert.Equal("", Step());
    }

    [Fact]
    public void A_dead_casters_hit_is_skipped()
    {
        HealthOf(caster).Health = 0;
        target.ReceiveDamage(Hit(0.1f));
        Step();
        Assert.Equal(1000, HealthOf(target).Health);
    }

    [Fact]
    public void A_fatal_damage_handler_can_save_the_target()
    {
        Damage.AddFatalDamageModifier(new Rescue());
        target.ReceiveDamage(Hit(2));
        Assert.Equal("hit 2000, total 2000/1000", Step());
        Assert.Equal(7, HealthOf(target).Health);
    }

    [Fact]
    public void A_skill_hit_gives_the_caster_aether_and_stolen_life()
    {
        Define(TestSkill, Timeline()).aetherGenerated = 3;
        var aether = caster.Entity.GetComponent<AetherComponent>()!;
        aether.UpdateAether(100);
        StatOf(caster, StatsType.AetherGainUpScale).SetBaseFloatValue(0.1f);
        StatOf(caster, StatsType.LifeStealScale).SetBaseFloatValue(0.25f);
        target.ReceiveDamage(Hit(0.1f));
        Step();
        Assert.Equal(4, aether.ShowValue());
        Assert.Equal("heal 25", Step());
        Assert.Equal("", Step());
    }

    [Fact]
    public void A_shields_share_of_the_maximum_outlasts_a_change_of_the_health_scale()
    {
        var health = HealthOf(target);
        health.IncreaseMaxHealthBy(500);
        target.Entity.GetComponent<StatsComponent>()!.BuffStats.FindStats(StatsType.HpScale)!.SetBaseFloatValue(0.25f);
        health.Update();
        Assert.Equal(1750, health.MaxHealth);
        health.DecreaseMaxHealthBy(500);
        Assert.Equal(1250, health.MaxHealth);
    }

    [Fact]
    public void A_combo_counts_targets_and_ends_once_after_a_pause()
    {
        var second = SpawnEnemy(8);
        var counts = new List<int>();
        Combos.ListenOnEntityUpdateCombo((_, count) => counts.Add(count));
        target.ReceiveDamage(Hit(0.1f));
        target.ReceiveDamage(Hit(0.1f));
        second.ReceiveDamage(Hit(0.1f));
        Steps(85);
        target.ReceiveDamage(Hit(0.1f));
        Steps(200);
        Assert.Equal([1, 2, 3, 0], counts);
        Assert.Equal(3, caster.Entity.GetComponent<ComboCounterComponent>()!.highestCombo);
    }

    [Fact]
    public void Hit_sounds_follow_the_target_and_are_throttled_per_kind()
    {
        World.EntityWorld.SystemManager.SetSystem(new SfxPlayer(Damage), GameLoopType.LateUpdate, 19);
        Pool.AddDefinition(new("1102_1", Templates.Find("Characters/Group_1102/1/1102_1")));
        var (slag, glass, immune) = (SpawnEnemy(8), SpawnEnemy(9, "1102_1"), SpawnEnemy(10));
        StatOf(immune, StatsType.Immune).SetBaseIntValue(1);
        foreach (var each in new[] { target, slag, glass, immune })
            each.ReceiveDamage(Hit(0.1f));
        Step();
        target.ReceiveDamage(Hit(0.1f));
        Step();
        Assert.Equal(["HitGlass", "HitSlag", "Immune"], Playing());

        Steps(4);
        target.ReceiveDamage(Hit(0.1f));
        Step();
        Assert.Equal(2, Playing().Count(name => name == "HitSlag"));

        Pool.AddDefinition(new("1100_2", Templates.Find("Characters/Group_1100/2/1100_2")));
        Steps(60);
        SpawnEnemy(11, "1100_2").ReceiveDamage(Hit(0.1f));
        Step();
        Assert.Equal(["HitSlag"], Playing());
        Assert.Empty(Errors);

        static IEnumerable<string> Playing() =>
            SoundManager.instance.ListAllAudioSources().Where(source => source.IsPlaying).Select(source => source.Clip!.Name[..^1]).Order();
    }

    private string Step()
    {
        events.Clear();
        Steps(1);
        return string.Join(", ", events);
    }

    private Source FromSkill(string id) => Source.FromSkill(new RecordingSkill(this, caster, id), new(id));

    /// <summary>Takes a share of the health, so that the damage is exact.</summary>
    private DamageFromAttack Hit(
        float share,
        Character? by = null,
        Source? origin = null,
        bool ofMax = true,
        CastProjectileAction.DeathBehavior death = default
    )
    {
        by ??= caster;
        var stats = by.Entity.GetComponent<StatsComponent>()!;
        return new(
            new(origin ?? FromSkill(TestSkill.StringValue)),
            share,
            isHpPercent: true,
            weight: 1,
            skillPowerScale: 1,
            by.Id,
            Vector2.Zero,
            Vector2.Zero,
            stats.CharacterStats,
            stats.BuffStats,
            deathBehavior: death,
            isHpPercentBaseOnMaxHp: ofMax
        );
    }

    private sealed class Rescue : FatalDamageModifier
    {
        public (bool IsHandled, int HealthAfter, int Damage) OnFatalDamage(
            Entity dealer,
            Entity target,
            int damage,
            int healthBeforeFatalDamage,
            int healthAfterFatalDamage
        ) => (true, 7, damage);
    }
}
