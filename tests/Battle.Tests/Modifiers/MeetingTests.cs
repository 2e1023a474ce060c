/*
 * Adds modifiers of the same or a related kind to one victim and measures which of them still
 * count. The pairs go through Meet, which compares a measured value before, during and after; the
 * properties above the tests supply those values as differences that are easy to read. Other tests
 * cover effects that add up or must survive renewal, and one applies the gains and penalties found
 * in the game's own skill tables.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

/// <summary>A modifier meets another one of its kind.</summary>
public class MeetingTests : ModifierRun
{
    /// <summary>
    /// With a duration of 1 s, the seconds saved equal the share by which the cooldown is reduced,
    /// which is what Saved relies on.
    /// </summary>
    private readonly TimeCooldownResource cooldown = new(1);

    private float Immune => StatOf(StatsType.Immune).BakedIntValue;
    /// <summary>
    /// Dividing by the value of one level turns the weight into levels, so an armor of two levels
    /// reads as 2.
    /// </summary>
    private float Weight => StatOf(StatsType.KnockbackWeight).BakedFloatValue / WeightLevelMethods.ConvertDeltaLevelToDeltaValue(1);
    private float Speed => Movement.ConfigData.BakedMoveSpeedToBaseSpeedRatio - 1;
    /// <summary>
    /// The shield shows up as a higher maximum health: on a base of 1000, a share of 0.2 adds 200
    /// and reads as 0.2.
    /// </summary>
    private float Shield => Health.MaxHealth / 1000f;
    private float Saved => 1 - cooldown.Duration;

    [Fact]
    public void A_newcomer_replaces_even_what_is_stronger_and_lasts_longer()
    {
        // The cooldown modifier changes the resources of the skill's requirements, so the cooldown
        // has to be registered before the last Meet measures it.
        Victim.AddSkillCastingRequirement(TestSkill, new([cooldown], []));

        Meet(() => Immune, seconds => new ImmuneModifierConfig { duration = seconds }, first: 1, both: 1);
        // Armor of 2 followed by 1 must read 1: neither the sum of 3 nor the stronger 2. Where
        // first and both are equal, the second one must not add to the first.
        Meet(() => Weight, seconds => Armor(2, seconds), seconds => Armor(1, seconds), first: 2, both: 1);
        Meet(() => Shield, seconds => new HpShieldModifierConfig { percent = 0.2f, duration = seconds }, first: 0.2f, both: 0.2f);
        Meet(() => Speed, seconds => Haste(0.35f, seconds), seconds => Haste(0.1f, seconds), first: 0.35f, both: 0.1f);
        Meet(() => Speed, seconds => Haste(0.35f, seconds), seconds => Haste(-0.4f, seconds), first: 0.35f, both: -0.4f);
        Meet(() => Saved, seconds => Reduction(0.5f, seconds), seconds => Reduction(0.2f, seconds), first: 0.5f, both: 0.2f);
    }

    [Fact]
    public void Healings_that_come_in_one_frame_all_heal()
    {
        Health.Health = 1;
        Add(new HealingModifierConfig { percent = 0.2f, duration = 0.1f });
        Add(
            new HealingModifierConfig
            {
                percent = 0.05f,
                duration = 2,
                interval = 1,
            }
        );
        Add(new HealingModifierConfig { percent = 0.1f, duration = 0.1f });
        Run(2);
        // The shares of 0.2, 0.05 and 0.1 give 200 + 50 + 100. The middle one pays a single tick
        // before the third replaces it; a further tick within the 2 s would show here as another
        // 50.
        Assert.Equal(1 + 350, Health.Health);
    }

    [Fact]
    public void The_two_kinds_of_haste_run_side_by_side()
    {
        Add(Haste(0.35f, seconds: 3));
        Add(new MoveSpeed2ModifierConfig { percentage = 0.1f, duration = 0.3f });
        // The two kinds do not replace each other, so 0.35 and 0.1 add up, and the end of the
        // short one leaves the other untouched.
        Assert.Equal(0.45f, Speed, 0.001f);
        Run(0.4f);
        Assert.Equal(0.35f, Speed, 0.001f);
    }

    [Fact]
    public void Nothing_in_the_tables_ends_the_gains_of_a_hero_and_of_equal_penalties_one_holds()
    {
        var skills = Tables.HeroConfig.skills.Values.Concat(Tables.MonsterConfig.skills.Values).ToLookup(skill => skill.groupId);
        List<BaseModifierConfig> shared =
        [
            .. new[] { 100, 201, 202, 203, 204 }.SelectMany(group =>
                GainsOf<AddModifierToTargetAction>(group, action => action.modifierConfig)
            ),
        ];
        List<BaseModifierConfig> penalties =
        [
            .. skills.Where(group => group.Key > 1000).SelectMany(RecordsIn<BaseModifierConfig>).Where(IsPenalty),
        ];
        // Without enough records on both sides the loop below would prove nothing.
        Assert.True(shared.Count > 10 && penalties.Count > 5);
        for (var hero = 1; hero <= 5; hero++)
        {
            List<BaseModifierConfig> gains = [.. GainsOf<ModifierAction>(hero, action => action.modifierConfig), .. shared];
            // A newcomer can replace an earlier one, so a clash between two gains might show in
            // one order only. AsEnumerable picks the LINQ Reverse, which leaves the list itself
            // unchanged.
            foreach (var order in new[] { gains, [.. gains.AsEnumerable().Reverse()] })
            {
                Victim.InterruptOngoingModifiers();
                var added = order.ConvertAll(gain => Add(gain));
                penalties.ForEach(penalty => Add(penalty));
                // Every gain must still be attached after the other gains and the penalties came.
                // A lost one is reported by hero and name.
                Assert.Empty(added.Except(Victim.GetListModifiers()).Select(lost => $"{hero}: {lost.Name}"));
            }
        }

        Victim.InterruptOngoingModifiers();
        var rust = penalties.OfType<StatsModifierConfig>().First(penalty => penalty.ShowStatsType() == StatsType.DefScale);
        // Three equal penalties must weigh as much as one, where adding them up would give three
        // times the value.
        for (var priest = 0; priest < 3; priest++)
            Add(rust);
        Assert.Equal(rust.statsModifierValue, StatOf(StatsType.DefScale).BakedFloatValue, 0.001f);

        // The pattern's "or" binds tighter than &&, so penalties are ruled out for both kinds of
        // config.
        IEnumerable<BaseModifierConfig> GainsOf<TAction>(int group, Func<TAction, BaseModifierConfig> change) =>
            RecordsIn<TAction>(skills[group])
                .Select(change)
                .Where(config => config is StatsModifierConfig or MoveSpeedModifierConfig && !IsPenalty(config));
    }

    [Fact]
    public void A_boss_whose_own_blows_shock_still_brings_its_trait_to_the_outbreak()
    {
        var id = new SkillId("60010_PassiveTraitShock1_1");
        var boss = SpawnWith(SkillLibrary.Read(SkillLibrary.PathOf(id.GroupId, id), out _)!);
        var trait = (BossTraitPassiveSkill)Cast(boss);
        var stacks = new List<int>();
        for (var blow = 0; blow < 5; blow++)
        {
            // The boss's own shock lands before the trait hears of the hit, so the trait has to
            // count on a victim that is already shocked. The stacks climb to 3, and the fourth
            // blow sets them back to 0.
            Add(new ShockModifierConfig(), caster: boss);
            trait.OnOtherSkillHitTarget(Skill, Victim);
            stacks.Add(trait.ShowStackCount(Victim));
        }
        Assert.Equal([1, 2, 3, 0, 0], stacks);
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
        // A tick takes 0.1 of 1000, so 800 means two ticks in 2.5 s. Renewals come every 0.5 s: if
        // each restarted the interval of 1 s, no tick would ever fall due.
        Assert.Equal(800, Health.Health);
    }

    private static SuperArmorModifierConfig Armor(int levels, float seconds) => new() { weightIncrement = levels, duration = seconds };

    private static MoveSpeedModifierConfig Haste(float share, float seconds) => new() { percentage = share, duration = seconds };

    private static CooldownModifierConfig Reduction(float share, float seconds) => new() { cdReduction = share, duration = seconds };

    private void Meet(Func<float> measure, Func<float, BaseModifierConfig> config, float first, float both) =>
        Meet(measure, config, config, first, both);

    /// <param name="first">Measured before the second modifier, as a difference from the state without any.</param>
    private void Meet(
        Func<float> measure,
        Func<float, BaseModifierConfig> lasting,
        Func<float, BaseModifierConfig> brief,
        float first,
        float both
    )
    {
        // Clearing first makes the bare value independent of the previous Meet in the same test.
        Victim.InterruptOngoingModifiers();
        var bare = measure();
        Add(lasting(3));
        Assert.Equal(first, measure() - bare, 0.001f);
        Add(brief(0.3f));
        Assert.Equal(both, measure() - bare, 0.001f);
        // After 0.4 s the brief modifier is over while the lasting one would still have more than
        // 2 s to go. A return to the bare value shows that the first was removed for good and not
        // just covered.
        Run(0.4f);
        Assert.Equal(bare, measure(), 0.001f);
    }

    /// <summary>
    /// Reads the skill of every table entry but TestSkill and picks the records of the wanted type.
    /// It is lazy and would read again on each pass, so the callers collect the results in lists.
    /// </summary>
    private static IEnumerable<TRecord> RecordsIn<TRecord>(IEnumerable<HeroConfig.SkillStats> skills) =>
        skills
            .Where(skill => !skill.SkillId.Equals(TestSkill))
            .Select(skill => SkillLibrary.Read(SkillLibrary.PathOf(skill.groupId, skill.SkillId, skill.playStyle), out _)!)
            .SelectMany(SkillValidator.RecordsOf)
            .Select(entry => entry.Record)
            .OfType<TRecord>();

    /// <summary>
    /// Only values below zero count; zero and other kinds of config are no penalty.
    /// </summary>
    private static bool IsPenalty(BaseModifierConfig config) =>
        config is StatsModifierConfig { statsModifierValue: < 0 } or MoveSpeedModifierConfig { percentage: < 0 };
}
