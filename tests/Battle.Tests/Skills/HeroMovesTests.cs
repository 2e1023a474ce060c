/*
 * Plays scripts of inputs and casts through one Sparring, in which the Caster is the hero and the
 * Victim the opponent, and then reads hits, health, stats and modifiers. SetUp starts a new bout
 * for one skill, and Play runs a script and fails on recorded errors. Wound, Chop and Kill bring
 * about a condition and, like Play, return the test object, so that a whole scenario can be one
 * chained expression. They share the same sparring, so SetUp comes first and the order within a
 * chain matters.
 */
using Vitrail.Showroom;
using KnockdownModifierConfig = Vitrail.Battle.ModifierConfigs.KnockdownModifierConfig;

namespace Vitrail.Game.Tests;

/// <summary>The shipped weapon skills and passives do what their texts say. Times are frames of 1/30 s.</summary>
public sealed class HeroMovesTests : IDisposable
{
    /// <summary>
    /// One attack and 12 frames, 0.4 s, for it to land; the default distance of SetUp keeps the
    /// victim in reach.
    /// </summary>
    private const string Blow = "attack wait*12";

    /// <summary>
    /// xUnit creates the class anew for each test case, so cases share no bout; within a case each
    /// SetUp starts another one.
    /// </summary>
    private readonly Sparring sparring = new();

    private HealthComponent Health => sparring.Caster.Entity.GetComponent<HealthComponent>()!;
    private HealthComponent VictimHealth => sparring.Victim.Entity.GetComponent<HealthComponent>()!;
    private bool IsImmune =>
        sparring.Caster.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Immune)!.BakedIntValue > 0;
    private int Glow => sparring.Caster.Entity.GetComponent<AetherComponent>()!.ShowValue();

    public void Dispose() => sparring.Dispose();

    /// <summary>
    /// A row passes only with the exact number of hits and with its reaction seen at least once.
    /// </summary>
    [Fact]
    public void Each_weapon_skill_reaches_its_victim_with_all_its_hits()
    {
        (string Skill, float Distance, int Hits, ModifierType Reaction)[] rows =
        [
            ("1_Skill1_1", 6, 1, ModifierType.Stagger),
            ("1_Skill2_1", -3, 1, ModifierType.Knockdown),
            ("1_Skill3_1", -2, 1, ModifierType.Knockdown),
            ("1_Skill4_1", -7, 5, ModifierType.Knockdown),
            ("1_Skill1_2", 6, 1, ModifierType.Stagger),
            ("1_Skill2_2", 2, 1, ModifierType.Stagger),
            ("1_Skill3_2", 5, 5, ModifierType.Stun),
            ("1_Skill4_2", 9, 6, ModifierType.Blast),
            ("1_Skill1_3", 2.5f, 1, ModifierType.Stun),
            ("1_Skill2_3", 6.5f, 1, ModifierType.Knockdown),
            ("1_Skill3_3", 2.5f, 1, ModifierType.Launcher),
            ("1_Skill4_3", -6, 2, ModifierType.Launcher),
            ("2_Skill1_1", -2.8f, 2, ModifierType.Stagger),
            ("2_Skill2_1", 5, 1, ModifierType.Stun),
            ("2_Skill3_1", 2, 1, ModifierType.Stagger),
            ("2_Skill4_1", -7, 4, ModifierType.Knockdown),
            ("2_Skill1_2", 6.5f, 1, ModifierType.Stagger),
            ("2_Skill2_2", 7, 1, ModifierType.Shackle),
            ("2_Skill3_2", 2, 4, ModifierType.Blast),
            ("2_Skill4_2", 9, 5, ModifierType.Launcher),
            ("2_Skill1_3", 5.5f, 1, ModifierType.Stun),
            ("2_Skill2_3", 6, 2, ModifierType.Launcher),
            ("2_Skill3_3", 2, 4, ModifierType.Knockdown),
            ("2_Skill4_3", -6, 12, ModifierType.Knockdown),
            ("4_Skill1_1", 3, 3, ModifierType.DamageOverTime),
            ("4_Skill2_1", 2.6f, 1, ModifierType.Shackle),
            ("4_Skill3_1", 2, 2, ModifierType.Stagger),
            ("4_Skill4_1", -7, 6, ModifierType.Knockdown),
            ("4_Skill1_2", 10, 1, ModifierType.DamageOverTime),
            ("4_Skill2_2", 2, 3, ModifierType.Stagger),
            ("4_Skill3_2", 4, 4, ModifierType.Stagger),
            ("4_Skill4_2", -6, 5, ModifierType.Knockdown),
            ("4_Skill1_3", -3.5f, 1, ModifierType.Knockdown),
            ("4_Skill2_3", 2, 4, ModifierType.Launcher),
            ("4_Skill3_3", 3.5f, 1, ModifierType.Stun),
            ("4_Skill4_3", -5, 5, ModifierType.Blast),
            ("5_Skill1_1", 5.5f, 2, ModifierType.Stagger),
            ("5_Skill2_1", 2.5f, 5, ModifierType.Stagger),
            ("5_Skill3_1", 5, 1, ModifierType.Launcher),
            ("5_Skill4_1", -7, 8, ModifierType.Knockdown),
            ("5_Skill1_2", 6, 3, ModifierType.Stagger),
            ("5_Skill2_2", -3, 1, ModifierType.Stun),
            ("5_Skill3_2", 5, 2, ModifierType.Stagger),
            ("5_Skill4_2", -7, 7, ModifierType.Launcher),
            ("5_Skill1_3", -3.5f, 2, ModifierType.Knockdown),
            ("5_Skill2_3", 2.5f, 7, ModifierType.Knockdown),
            ("5_Skill3_3", 6.5f, 1, ModifierType.Knockdown),
            ("5_Skill4_3", -7, 9, ModifierType.Knockdown),
        ];
        Assert.All(
            rows,
            row =>
            {
                SetUp(row.Skill, row.Distance);
                // Collected while the script plays, because a short reaction such as a stagger may
                // be over after the 45 frames of waiting.
                var hasReacted = false;
                sparring.Play(
                    $"{row.Skill} wait*45",
                    () => hasReacted |= sparring.Victim.GetListModifiers().Any(each => each.Type == row.Reaction)
                );
                // The script is played on sparring directly, for the sake of the callback, so the
                // error check of the Play helper has to be repeated here.
                Assert.Empty(sparring.Errors);
                Assert.Equal((row.Hits, true), (sparring.Hits.Count, hasReacted));
            }
        );
    }

    /// <summary>
    /// The sums follow the parts of a script, but only the total is compared: 8 + 6 asks for 14
    /// hits in the whole bout.
    /// </summary>
    [Fact]
    public void Every_small_hit_of_Dazaves_attacks_lands()
    {
        (int Style, float Distance, string Script, int Hits)[] rows =
        [
            (1, 1.8f, "mash*40 wait*2 jump wait*7 mash*22 wait*8", 8 + 6),
            (2, 3, "mash*42 wait*6", 7),
            (3, 2.7f, "mash*46 wait*6", 6),
            (1, 6, "dash wait*4 attack wait*18 attack*14 wait*20", 2 + 1 + 4),
            (2, 7, "dash wait*4 attack wait*18 attack*14 wait*20", 2 + 1 + 4),
            (3, 5.5f, "dash wait*4 attack wait*13 jump wait*6 mash*26 wait*12", 1 + 5),
            (3, 2, "attack*16 wait*22", 2 + 4),
        ];
        Assert.All(
            rows,
            row =>
            {
                // Style is given outright, since the SetUp helper would derive it from a skill id
                // and these rows test plain attacks.
                sparring.SetUp(new(new("5_1"), new("1100_1")) { Distance = row.Distance, Style = row.Style });
                Play(row.Script);
                Assert.Equal(row.Hits, sparring.Hits.Count);
            }
        );
    }

    /// <summary>
    /// Each script is repeated for 300 frames, 10 s, and its immune frames are counted; none may
    /// beat the plain repeated dash.
    /// </summary>
    [Fact]
    public void No_way_to_cancel_a_dash_protects_better_than_dashing_on()
    {
        var dashingOn = ImmuneFrames("dash");
        // Pins the yardstick itself: 180 to 200 of 300 frames. If it drifted towards 300, the
        // comparison below would pass for nearly anything.
        Assert.InRange(dashingOn, 180, 200);
        // The script is 21 frames long, so this holds exactly one dash, which protects for 6
        // frames or 0.2 s.
        Assert.Equal(6, ImmuneFrames("dash wait*20", frames: 21));
        string[] scripts =
        [
            "dash+left dash+right",
            "dash+left*4 dash+right*4",
            "dash+left*8 dash+right*8",
            "dash attack",
            "dash*3 attack",
            "dash jump*4 dash",
        ];
        Assert.All(scripts, script => Assert.InRange(ImmuneFrames(script), 0, dashingOn));

        // Returns the number of immune frames within the limit. A script may run past the limit in
        // its last round, so the callback also checks the frame and leaves the surplus out.
        int ImmuneFrames(string script, int frames = 300)
        {
            sparring.SetUp(new(new("1_1"), new("1100_1")) { Distance = 8 });
            var immune = sparring.Caster.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Immune)!;
            var count = 0;
            // Relies on SetUp to restart Frame: after a run to 300, a run with a limit of 21 would
            // otherwise end before it began.
            while (sparring.Frame < frames)
                sparring.Play(script, () => count += immune.BakedIntValue > 0 && sparring.Frame <= frames ? 1 : 0);
            return count;
        }
    }

    [Fact]
    public void Mirror_Parry_gives_a_blow_back()
    {
        SetUp("1_Skill2_2");
        // Chop starts the victim's blow before the script, so the parry is raised 8 frames into
        // that blow.
        Chop("wait*8 1_Skill2_2 wait*24");

        // Full health shows that the blow was stopped, and the Blast below that the victim got
        // something back.
        Assert.True(Health.IsFullHealth);
        Assert.Single(sparring.Hits);
        Assert.NotNull(sparring.Victim.FindOngoingModifierOfType(ModifierType.Blast));
    }

    [Fact]
    public void Standing_Pane_waits_where_it_was_raised()
    {
        SetUp("1_Skill1_3", distance: 4.4f);
        Play("1_Skill1_3 wait*20 left*30");
        // No hit may fall while the hero casts and walks away, so the single one below must come
        // from the pane during the next 80 frames.
        Assert.Empty(sparring.Hits);

        Play("wait*80");
        Assert.Single(sparring.Hits);
    }

    [Fact]
    public void One_Sun_Ring_circles_until_the_weapon_changes()
    {
        SetUp("1_Skill3_1", distance: 4);
        Play("1_Skill3_1 wait*430 1_Skill3_1 wait*20 right*15");
        // Hits add up over several scripts. Clearing them here makes the 3 below a rate: hits
        // within 74 frames, after the skill was cast a second time.
        sparring.Hits.Clear();
        Play("wait*74");
        Assert.Equal(3, sparring.Hits.Count);

        // A new style alone does not end a skill bound to the old one; the next cast does. So the
        // style is set first, and the swap played after it gives the ring its occasion to end.
        sparring.Caster.Entity.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.SetCurrentComboStyle(2, collectData: null);
        Play("1_Swap1_2 wait*20");
        Assert.Empty(sparring.Caster.FindOngoingSkills(new("1_Skill3_1")));
    }

    [Fact]
    public void Hooked_Pull_brings_near_and_far_foes_to_the_front_of_the_hero()
    {
        foreach (var distance in new[] { 2, 7 })
        {
            SetUp("2_Skill3_1", distance);
            Play("2_Skill3_1 wait*30");
            // The difference is signed: below 0 the victim would have been dragged past the hero
            // to the other side, above 2.2 the pull would have fallen short.
            Assert.InRange(sparring.Victim.Position.X - sparring.Caster.Position.X, 0, 2.2);
        }
    }

    [Fact]
    public void Snare_waits_on_the_ground_for_a_foe()
    {
        SetUp("4_Skill2_1", distance: 5);
        // Cast from the air, 8 frames into a jump. The victim at 5 is out of reach, so 90 frames
        // pass without a hit.
        Play("jump wait*8 4_Skill2_1 wait*90");
        Assert.Empty(sparring.Hits);

        // The victim is set down near the snare instead of walking there, so 4 frames are enough
        // for it to close.
        sparring.Victim.SetPosition((Vector2)sparring.Caster.Position + new Vector2(3.5f, 0));
        Play("wait*4");
        Assert.NotNull(sparring.Victim.FindOngoingModifierOfType(ModifierType.Shackle));
    }

    [Theory]
    [InlineData("wait*85", 7)]
    [InlineData("4_Skill3_2 wait*20", 4)]
    public void Homing_Hawk_returns_by_itself_or_on_a_second_press_and_only_then_cools_down(string script, int hits)
    {
        var hawk = new SkillId("4_Skill3_2");
        SetUp(hawk.StringValue, distance: 4);
        Play("4_Skill3_2 wait*28");
        // The hawk is still out after 28 frames. The skill must remain castable, because the
        // second press calls it back; a cooldown begun at the throw would block that.
        Assert.True(sparring.Caster.IsSkillCastable(hawk));

        Play(script);
        // Left alone, the hawk completes its flight with 7 hits; called back after 28 frames it
        // makes only 4.
        Assert.Equal(hits, sparring.Hits.Count);
        Assert.Null(sparring.Caster.FindOngoingSkill(hawk));
        Assert.False(sparring.Caster.IsSkillCastable(hawk));
    }

    [Theory]
    [InlineData("4_Skill3_2 wait*20", "4_Skill3_2")]
    [InlineData("4_Skill1_2 wait*6", "4_Skill3_2 4_Skill1_2")]
    [InlineData("4_Swap1_1 wait*6", "4_Skill3_2 4_Swap1_1")]
    public void Homing_Hawk_is_not_thrown_twice_and_costs_its_cooldown_even_if_the_throw_is_cut_short(string script, string expected)
    {
        var hawk = new SkillId("4_Skill3_2");
        SetUp(hawk.StringValue, distance: 6);
        List<string> casts = [];
        // Subscribed after SetUp, so the list holds just the casts of the two scripts below.
        sparring.Caster.PostSkillCastEventHandler += (_, cast) => casts.Add(cast.SkillId.StringValue);

        // Stops 8 frames into the throw, so that the next script breaks into it with the same
        // skill, another skill or a weapon swap.
        Play("4_Skill3_2 wait*8");
        Play(script);

        // For the repeated press one entry is expected: the press is swallowed and not cast again.
        // The other two inputs do get through and appear as a second entry.
        Assert.Equal(expected, string.Join(' ', casts));
        Assert.Null(sparring.Caster.FindOngoingSkill(hawk));
        Assert.False(sparring.Caster.IsSkillCastable(hawk));
    }

    [Fact]
    public void Flung_Scythe_falls_silent_when_its_flight_ends()
    {
        SetUp("3_Skill1_3", distance: 4);
        Play("3_Skill1_3 wait*20");
        Assert.True(IsHeard());
        Play("wait*14");
        // 34 frames after the throw the sound must be off, which a looping clip would not manage
        // by itself.
        Assert.False(IsHeard());

        // Searches the children of all scene roots, so it does not matter which object carries the
        // sound.
        static bool IsHeard() =>
            Scenes
                .Roots.SelectMany(root => root.GetAllInChildren<SoundSource>())
                .Any(source => source is { IsPlaying: true, Clip.Name: "Travel" });
    }

    [Fact]
    public void Bone_Crush_lowers_the_defence_for_a_while()
    {
        SetUp("4_Skill3_3");
        Assert.Equal(-0.3, Play("4_Skill3_3 wait*30").Stat(StatsType.DefScale, sparring.Victim), tolerance: 0.001);
        // By now 215 frames, about 7 s, have passed since the cast, and the change must be gone
        // without a trace.
        Assert.Equal(0, Play("wait*185").Stat(StatsType.DefScale, sparring.Victim), tolerance: 0.001);
    }

    /// <summary>
    /// Each row is measured in two bouts, without and with the skill, and the difference must equal
    /// Change. Effects that multiply are compared as logarithms: log(1.05 h) - log(h) is log(1.05)
    /// whatever the health h is. Effects of uncertain size are turned into 0 or 1 by a threshold,
    /// and those that depend on health subtract two wounds within the same bout.
    /// </summary>
    [Fact]
    public void Each_passive_changes_what_it_promises()
    {
        (string Skill, Func<double> Measure, double Change)[] rows =
        [
            ("1_PassiveStat1_1", () => Stat(StatsType.AtkScale), 0.05),
            ("1_PassiveStat2_1", () => Stat(StatsType.HealingUpScale), 0.05),
            ("1_PassiveStat3_1", () => Stat(StatsType.DamageReductionScale), 0.05),
            ("1_PassiveStat4_1", () => Stat(StatsType.CriticalChanceScale), 0.05),
            ("1_PassiveStat5_1", () => Stat(StatsType.SkillScale), 0.05),
            ("1_PassiveEvent1_1", () => Kill().Stat(StatsType.AtkScale), 0.1),
            ("1_PassiveEvent2_1", () => Wound(0.5).Kill().Health.Percent, 0.02),
            ("1_PassiveEvent3_1", () => Chop().Chop().Stat(StatsType.DamageReductionScale), 0.1),
            ("1_PassiveEvent4_1", () => Play("dash wait*4").Stat(StatsType.CriticalChanceScale), 0.08),
            ("1_PassiveEvent5_1", () => Chop().Glow, 150),
            ("1_Passive1_1", () => Stat(StatsType.AetherGainUpScale), 0.05),
            ("1_Passive2_1", () => Stat(StatsType.BossDamageScale), 0.05),
            ("1_Passive3_1", () => Stat(StatsType.DamageReductionScale), 0.05),
            ("1_Passive4_1", () => Stat(StatsType.DamageUpScale), 0.05),
            ("1_Passive5_1", () => Math.Log(Health.Health), Math.Log(1.05)),
            ("1_Passive11_1", () => Play($"{Blow} wait*30").sparring.Hits.Count, 1),
            ("5_Passive12_1", () => Wound(0.5).Play("5_Skill1_1 wait*4").Health.Percent, 0.02),
            ("2_Passive13_1", () => Wound(0.4).Stat(StatsType.DamageReductionScale) - Wound(0.6).Stat(StatsType.DamageReductionScale), 0.2),
            ("4_Passive14_1", () => AttackScaleOfBlow(victimHealth: 0.2), 0.3),
            ("3_Passive15_1", () => AttackScaleOfBlow(victimHealth: 1), 0.15),
            ("3_PassiveStat3_1", () => CooldownOf("3_Skill1_1"), -0.3),
            ("3_PassiveStat5_1", () => Play("wait*365").Glow, 250),
            ("3_PassiveEvent1_1", () => Math.Log(Play(Blow).Stat(StatsType.MoveSpeed, sparring.Victim)), Math.Log(0.9)),
            ("3_PassiveEvent2_1", () => Play($"{Blow} {Blow}").Stat(StatsType.DefScale, sparring.Victim), -0.3),
            ("3_PassiveEvent3_1", () => Play("left 3_Skill1_1 wait*30 right*2").CooldownOf("3_Skill1_1", remainingAfter: Blow), -0.1),
            ("3_PassiveEvent4_1", () => Math.Log(Chop().Health.MaxHealth), Math.Log(1.1)),
            ("3_PassiveEvent5_1", () => Wound(0.5).Play("3_Skill2_1 wait*45").Health.Health > Health.MaxHealth / 2 + 1 ? 1 : 0, 1),
            (Buff(BuffType.ScaleDamage), () => Stat(StatsType.DamageUpScale), 0.3),
            (Buff(BuffType.Lifesteal), () => Wound(0.5).Play("1_Skill4_1 wait*45").Health.Percent > 0.501 ? 1 : 0, 1),
            (Buff(BuffType.CdReduction), () => CooldownOf("1_Skill1_1"), -1.5),
            (Buff(BuffType.SkillScale), () => Stat(StatsType.SkillScale), 0.45),
            (Buff(BuffType.CritChance), () => Stat(StatsType.CriticalChanceScale), 0.2),
            (Buff(BuffType.HealOvertime), () => Wound(0.5).Play("wait*155").Health.Percent, 0.02),
            (Buff(BuffType.HPScale), () => Math.Log(Health.Health), Math.Log(1.3)),
            (Buff(BuffType.Block), () => sparring.Caster.GetListModifiers().OfType<DefenseOnDamagedModifier>().Count(), 1),
            (Buff(BuffType.LowHPDamage), () => Wound(0.2).Stat(StatsType.DamageUpScale) - Wound(0.5).Stat(StatsType.DamageUpScale), 0.5),
            (Buff(BuffType.HighHPDamage), () => Stat(StatsType.DamageUpScale) - Wound(0.5).Stat(StatsType.DamageUpScale), 0.35),
            (Buff(BuffType.FatalImmune), () => Wound(0.003).Chop().Chop().Health.Percent, 0.1),
            (Buff(BuffType.StartDMGBuff), () => Stat(StatsType.DamageUpScale), 0.6),
            (Buff(BuffType.StartDEFBuff), () => Stat(StatsType.DamageReductionScale), 0.25),
            (Buff(BuffType.Flamecloak), () => Play("wait*40").sparring.Hits.Count, 2),
            (Buff(BuffType.SummonSword), () => Play(Blow).sparring.Hits.Count, 1),
        ];
        Assert.All(
            rows,
            row =>
            {
                // The same id still chooses the hero and the style, so the grant is the only
                // difference between the two bouts.
                SetUp(row.Skill, isGranted: false);
                var without = row.Measure();
                SetUp(row.Skill);
                // Narrow enough to tell a change of 0.02 from none, while for counts of hits it
                // demands equality.
                Assert.Equal(row.Change, row.Measure() - without, tolerance: 0.005);
            }
        );
    }

    /// <summary>
    /// The opponent here is the rune itself, 2 ahead of the hero, and walking right reaches it.
    /// </summary>
    [Fact]
    public void The_slow_ring_heals_its_whole_share_in_spite_of_a_blow_and_a_rune()
    {
        sparring.SetUp(new(new("1_1"), new("100_3")) { Distance = 2, Granted = new("1_Healing2_1") });
        Wound(0.1).Play("1_Healing2_1 wait*3");
        // Takes the place of a blow: it breaks the channelling 3 frames after the cast, and the
        // healing has to go on.
        sparring.Caster.InterruptChannelingSkill();
        Play("wait*17");
        // Healing has begun but is far from done, so it comes gradually and not in one piece at
        // the cast.
        Assert.InRange(Health.Percent, 0.11, 0.2);

        Play("right*15 wait*200");
        // The wound left 0.1, and the ring and the rune add 0.3 and 0.15, which makes 0.55 of full
        // health.
        Assert.Equal(0.1 + 0.3 + 0.15, Health.Percent, tolerance: 0.03);
    }

    [Fact]
    public void The_rune_of_might_raises_the_attack()
    {
        sparring.SetUp(new(new("1_1"), new("100_1")) { Distance = 2 });
        // Walking right for 20 frames takes the hero to the rune, which stands 2 ahead.
        Assert.Equal(0.3, Play("right*20").Stat(StatsType.AtkBonus), tolerance: 0.001);
    }

    [Fact]
    public void Amulets_resurrect_and_the_second_throws_foes_back()
    {
        foreach (var (skill, share, hits) in new[] { ("1_Resurrect1_1", 0.4, 0), ("1_Resurrect2_1", 0.6, 1) })
        {
            SetUp(skill);
            // A share of 0.003 leaves the hero so little health that a single blow is deadly.
            Assert.True(Wound(0.003).Chop().Health.IsDead);
            // Ends what the dead hero was still doing, so that it cannot stand in the way of the
            // cast that follows.
            sparring.Caster.InterruptOngoingSkills();
            Play($"{skill} wait*20");

            Assert.Equal(share, Health.Percent, tolerance: 0.01);
            // Hits leaves out the blow that killed the hero, as the expected 0 of the first amulet
            // shows; the 1 is the second amulet striking the victim.
            Assert.Equal(hits, sparring.Hits.Count);
        }
    }

    /// <summary>
    /// A dash brings a short immunity of its own. When that ends, it must not take the longer one
    /// of a rescue with it; each part therefore dashes in between, checks that the hero is still
    /// immune, and then that the immunity does end.
    /// </summary>
    [Fact]
    public void The_safety_after_a_rescue_outlasts_a_dash()
    {
        SetUp(Buff(BuffType.FatalImmune));
        // The blow would be fatal, and the buff answers it. The dash comes 30 frames later, and
        // its own 6 immune frames are long over after 40 more.
        Wound(0.003).Chop("wait*30 dash wait*40");
        Assert.True(IsImmune);
        Assert.False(Play("wait*60").IsImmune);

        SetUp("1_Resurrect1_1");
        Wound(0.003).Chop();
        sparring.Caster.InterruptOngoingSkills();
        Assert.True(Play("1_Resurrect1_1 wait*20 dash wait*50").IsImmune);
        Assert.False(Play("wait*20").IsImmune);

        foreach (var recovery in new[] { "1_PassiveRecovery1_1", "3_PassiveRecovery3_1" })
        {
            SetUp(recovery);
            ThrowHero();
            // At 8 frames, 0.27 s, the thrown hero is past the peak at 0.2 s but not yet down at
            // 0.4 s, so the recovery is cast in the fall. Immunity must last through the 29 frames
            // from there and be gone 5 later.
            Assert.True(Play($"wait*8 {recovery} wait*15 dash wait*12").IsImmune);
            Assert.False(Play("wait*5").IsImmune);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Attacks_lead_past_what_they_cannot_hit(int style)
    {
        const string steamVent = "4005_1";
        sparring.SetUp(new(new("1_1"), new(steamVent)) { Style = style });
        // Runs right and attacks for 120 frames. Attacks that locked on to the vent would hold the
        // hero at it.
        Play("right+mash*120");
        // The position is passed as the message, since a failed Assert.True would not show it.
        Assert.True(sparring.Caster.Position.X > sparring.Victim.Position.X + 1, $"{sparring.Caster.Position.X}");
    }

    /// <summary>
    /// The number in the id is the enum value plus one: a type with value 0 gives 1_Buff1_3.
    /// </summary>
    private static string Buff(BuffType type) => $"1_Buff{(int)type + 1}_3";

    private void SetUp(string skill, float distance = 1.6f, bool isGranted = true)
    {
        // Hero and style come from the id: 4_Skill3_2 gives hero 4_1 in style 2. Ids of other
        // categories, such as passives and buffs, always use style 1.
        var id = new SkillId(skill);
        var style = id.Category == SkillCategory.Skill ? id.Level : 1;
        sparring.SetUp(
            new(new(id.GroupId, 1), new("1100_1"))
            {
                Distance = distance,
                Style = style,
                Granted = isGranted ? id : null,
            }
        );
        // A buff works only once it has been cast, so a granted one is cast here. Otherwise two
        // frames pass, about as long as the cast, which keeps the bouts comparable.
        Play(isGranted && id.Category == SkillCategory.Buff ? $"{skill} wait" : "wait*2");
    }

    /// <summary>
    /// Checks for errors after each script, so a failure shows at the link of the chain that caused
    /// it.
    /// </summary>
    private HeroMovesTests Play(string script)
    {
        sparring.Play(script);
        Assert.Empty(sparring.Errors);
        return this;
    }

    private HeroMovesTests Wound(double shareLeft)
    {
        // Rounded up, so that a positive share never leaves 0 health, which would be death and not
        // a wound. It sets the health outright, so a later Wound(0.6) in the same bout raises it
        // again.
        Health.Health = (int)Math.Ceiling(shareLeft * Health.MaxHealth);
        // One frame lets effects that depend on health take notice before anything is measured.
        return Play("wait");
    }

    /// <summary>The victim strikes the hero.</summary>
    private HeroMovesTests Chop(string script = "wait*60")
    {
        // The blow is cast before the script starts, so waits in the script count from the start
        // of the blow.
        sparring.Victim.CastSkill(new("1100_NormalAttack1_1"), SkillCastingSource.FromUserInput());
        return Play(script);
    }

    /// <summary>
    /// Throws the hero without a skill: up 1 in 0.2 s, down in another 0.2 s, then 1 s on the
    /// ground. The victim is named as the source and the hero as the target.
    /// </summary>
    private void ThrowHero()
    {
        var blow = new KnockdownModifierConfig
        {
            weightLevel = nameof(WeightLevel.Ultimate),
            height = 1,
            timeToPeak = 0.2f,
            timeToGround = 0.2f,
            timeToLie = 1,
        };
        sparring.Caster.AddModifier(
            DamageSystem.Instance.CreateModifier(
                ModifierInfoFactory.CreateFrom(null, blow),
                new(sparring.Victim.Entity, sparring.Caster.Entity, default, skill: null, skillId: null, damageScale: 1)
            )!
        );
    }

    private HeroMovesTests Kill()
    {
        // With 1 health left, any blow that lands kills, whatever the hero's damage is.
        VictimHealth.Health = 1;
        return Play(Blow);
    }

    private double Stat(StatsType type, DefaultSkillCharacter? of = null)
    {
        var stats = (of ?? sparring.Caster).Entity.GetComponent<StatsComponent>()!;
        // The buff stats are asked first and the character stats only if they do not know the
        // type. A type found in neither fails here.
        return (stats.BuffStats.FindStats(type) ?? stats.CharacterStats.FindStats(type)!).BakedFloatValue;
    }

    /// <summary>Some bonuses exist only while a hit is calculated.</summary>
    private double AttackScaleOfBlow(double victimHealth)
    {
        // If no hit is calculated, NaN stays and fails the comparison of the caller; a 0 could
        // pass for a measured value.
        var scale = double.NaN;
        VictimHealth.Health = (int)(victimHealth * VictimHealth.MaxHealth);
        // Reads the stat just before the damage is worked out, while such a bonus is in force.
        // With several hits the last one counts.
        sparring.Sandbox.Damage.PreDamageCalculationEventHandler += (_, _) => scale = Stat(StatsType.AtkScale);
        Play(Blow);
        return scale;
    }

    /// <summary>Seconds: the whole cooldown, or what is left of it after a script.</summary>
    private double CooldownOf(string skill, string? remainingAfter = null)
    {
        // Without a script the skill is cast here. With one, an earlier link of the chain must
        // have cast it, or there is no cooldown running to measure.
        Play(remainingAfter ?? $"{skill} wait");
        sparring.Caster.GetSkillCastingRequirements(new(skill))!.GetCooldownInfo(out _, out var remaining, out var duration);
        // What remains is reported as a fraction: with a duration of 8 s and 0.25 remaining, the
        // result is 2 s.
        return remainingAfter == null ? duration : duration * remaining;
    }
}
