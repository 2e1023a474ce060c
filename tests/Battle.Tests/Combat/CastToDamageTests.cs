using Vitrail.Battle.ModifierConfigs;
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Game.Tests;

public sealed class CastToDamageTests : ProjectileRun
{
    [Fact]
    public void A_cast_hits_on_its_frame_and_takes_health_by_the_formula()
    {
        var (caster, enemy) = Duel();
        var behind = SpawnEnemy(1);
        Cast(caster);
        Steps(11);
        Assert.Equal(1000, HealthOf(enemy).Health);

        Steps(3);
        Assert.InRange(1000 - HealthOf(enemy).Health, 95, 105);
        Steps(60);
        Assert.InRange(1000 - HealthOf(enemy).Health, 95, 105);
        Assert.Equal(1000, HealthOf(behind).Health);
        Assert.Equal(1, caster.Entity.GetComponent<ComboCounterComponent>()!.comboCounter);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Repeated_hits_leave_no_objects_or_entities_behind()
    {
        var (caster, enemy) = Duel();
        for (var i = 0; i < 5; i++)
        {
            Cast(caster);
            Steps(25);
        }
        Assert.InRange(HealthOf(enemy).Health, 475, 525);
        Assert.Single(SimplePoolVfx.Instance.Owner.Children);
        Assert.Equal(2, World.EntityWorld.CurrentState.Count);
    }

    [Theory]
    [InlineData(OnHitPhase.Impact, 0, false, false, true)]
    [InlineData(OnHitPhase.Damaged, 1, false, false, true)]
    [InlineData(OnHitPhase.Damaged, 0, false, false, false)]
    [InlineData(OnHitPhase.Damaged, 0.0001f, false, false, false)]
    [InlineData(OnHitPhase.Damaged, 0.0001f, true, false, true)]
    [InlineData(OnHitPhase.Damaged, 1, false, true, false)]
    [InlineData(OnHitPhase.Nullified, 1, false, true, true)]
    [InlineData(OnHitPhase.Nullified, 1, false, false, false)]
    public void A_hit_applies_the_modifiers_of_the_phases_that_it_reaches(
        OnHitPhase phase,
        float share,
        bool isForced,
        bool isImmune,
        bool isStaggered
    )
    {
        var action = isForced ? new ImpactAction() : new CastProjectileAction();
        action.projectile = Melee(3);
        (action.projectile.damageScale, action.projectile.isHpPercent, action.projectile.isBasedOnHpMaxHp) = (share / 10, true, true);
        var stagger = new StaggerModifierConfig { weightLevel = nameof(WeightLevel.Ultimate), modifierDuration = 1 };
        action.plainEventsByOnHitPhases = [new() { onHitPhase = phase.ToString(), plainEvents = [new() { modifierConfig = stagger }] }];
        var (caster, enemy) = (SpawnWith(Timeline(At(0, action))), SpawnEnemy(6));
        StatOf(enemy, StatsType.Immune).SetBaseIntValue(isImmune ? 1 : 0);
        Cast(caster);
        Steps(3);
        Assert.Equal(isStaggered, enemy.GetListModifiers().Any(modifier => modifier is StaggerModifier));
        Assert.Empty(Errors);
    }

    /// <summary>The skill hits at 0.2 s with a power of 200 against a defence that halves it.</summary>
    private (DefaultSkillCharacter Caster, DefaultSkillCharacter Enemy) Duel()
    {
        var slash = new CastProjectileAction { projectile = Melee(3, new DurationLifetime { lifetimeInSeconds = 0.1f }) };
        Define(TestSkill, Timeline(At(6, slash))).powerScale = 2;
        var (caster, enemy) = (SpawnReady(), SpawnEnemy(6));
        StatOf(caster, StatsType.Atk).SetBaseFloatValue(100);
        StatOf(enemy, StatsType.Def).SetBaseFloatValue(5000);
        return (caster, enemy);
    }
}
