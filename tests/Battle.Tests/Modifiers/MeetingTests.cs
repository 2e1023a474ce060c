using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

/// <summary>A lasting modifier meets a second one of its kind, which ends sooner.</summary>
public class MeetingTests : ModifierRun
{
    private const float Long = 3,
        Short = 0.3f;

    private static readonly SkillId Other = new(1, SkillCategory.Dash, 1, 1);
    private readonly TimeCooldownResource cooldown = new(1);

    private float Immune => StatOf(StatsType.Immune).BakedIntValue;
    private float Weight => StatOf(StatsType.KnockbackWeight).BakedFloatValue / WeightLevelMethods.ConvertDeltaLevelToDeltaValue(1);
    private float Speed => Movement.ConfigData.BakedMoveSpeedToBaseSpeedRatio - 1;
    private float Attack => StatOf(StatsType.AtkScale).BakedFloatValue;
    private float Shield => Health.MaxHealth / 1000f;
    private float Saved => 1 - cooldown.Duration;

    public MeetingTests() => Victim.AddSkillCastingRequirement(TestSkill, new([cooldown], []));

    [Fact]
    public void Conditions_hold_as_long_and_as_strong_as_the_best_of_them()
    {
        Meet(() => Immune, seconds => new ImmuneModifierConfig { duration = seconds }, first: 1, both: 1);
        Meet(() => Weight, seconds => Armor(2, seconds), seconds => Armor(1, seconds), first: 2, both: 2);
        Meet(() => Weight, seconds => Armor(1, seconds), seconds => Armor(2, seconds), first: 1, both: 2);
        Meet(() => Shield, seconds => new HpShieldModifierConfig { percent = 0.2f, duration = seconds }, first: 0.2f, both: 0.2f);
    }

    [Fact]
    public void Effects_of_different_skills_add_up_and_opposite_ones_run_side_by_side()
    {
        Meet(() => Speed, seconds => Haste(0.35f, seconds), seconds => Haste(0.1f, seconds), first: 0.35f, both: 0.45f);
        Meet(() => Speed, seconds => Haste(0.35f, seconds), seconds => Haste(-0.4f, seconds), first: 0.35f, both: -0.05f);
        Meet(() => Attack, seconds => Strength(0.2f, seconds), seconds => Strength(0.1f, seconds), first: 0.2f, both: 0.3f);
        Meet(() => Saved, seconds => Reduction(0.5f, seconds), seconds => Reduction(0.2f, seconds), first: 0.5f, both: 0.6f);
    }

    [Fact]
    public void A_skill_does_not_add_to_its_own_effect()
    {
        Meet(() => Speed, seconds => Haste(0.35f, seconds), seconds => Haste(0.1f, seconds), first: 0.35f, both: 0.35f, TestSkill);
        Meet(() => Speed, seconds => Haste(0.1f, seconds), seconds => Haste(0.35f, seconds), first: 0.1f, both: 0.35f, TestSkill);
        Meet(() => Attack, seconds => Strength(0.2f, seconds), seconds => Strength(-0.3f, seconds), first: 0.2f, both: -0.1f, TestSkill);
    }

    [Fact]
    public void An_effect_that_is_withdrawn_early_leaves_the_others_in_force()
    {
        Add(Haste(-0.4f, seconds: 1));
        var second = Add(Haste(-0.4f, seconds: 2), caster: Victim);
        Assert.Equal(-0.4f, Speed, 0.001f);
        Victim.RemoveModifier(second);
        Assert.Equal(-0.4f, Speed, 0.001f);
        Run(1);
        Assert.Equal(0, Speed, 0.001f);
    }

    [Fact]
    public void Damage_over_time_goes_on_while_quick_hits_renew_it()
    {
        for (var hit = 0; hit < 5; hit++)
        {
            Add(
                new DamageOverTimeModifierConfig
                {
                    duration = 3,
                    interval = 1,
                    damageScale = 0.1f,
                    isHpPercent = true,
                    isBasedOnMaxHP = true,
                }
            );
            Run(0.5f);
        }
        Assert.Equal(800, Health.Health);
    }

    private static SuperArmorModifierConfig Armor(int levels, float seconds) => new() { weightIncrement = levels, duration = seconds };

    private static MoveSpeedModifierConfig Haste(float share, float seconds) => new() { percentage = share, duration = seconds };

    private static CooldownModifierConfig Reduction(float share, float seconds) => new() { cdReduction = share, duration = seconds };

    private static StatsModifierConfig Strength(float share, float seconds) =>
        new()
        {
            statsType = nameof(StatsType.AtkScale),
            statsModifierOperator = nameof(StatsModifierOperator.Addition),
            statsModifierValue = share,
            duration = seconds,
        };

    private void Meet(Func<float> measure, Func<float, BaseModifierConfig> config, float first, float both) =>
        Meet(measure, config, config, first, both);

    /// <param name="first">Measured before and after the second modifier, as a difference from the state without any.</param>
    private void Meet(
        Func<float> measure,
        Func<float, BaseModifierConfig> lasting,
        Func<float, BaseModifierConfig> brief,
        float first,
        float both,
        SkillId? skill = null
    )
    {
        Victim.InterruptOngoingModifiers();
        var bare = measure();
        Add(lasting(Long));
        Assert.Equal(first, measure() - bare, 0.001f);
        Add(brief(Short), skill: skill ?? Other);
        Assert.Equal(both, measure() - bare, 0.001f);
        Run(Short + 0.1f);
        Assert.Equal(first, measure() - bare, 0.001f);
        Run(Long);
        Assert.Equal(bare, measure(), 0.001f);
    }
}
