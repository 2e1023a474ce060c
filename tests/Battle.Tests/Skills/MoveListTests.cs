/*
 * Stages short duels with a Sparring and checks what the shipped moves do: when blows connect, how
 * far heroes travel, which modifiers remain and who is hurt. A test sets up a pair of fighters,
 * runs one or more input scripts through Play, then reads hits, health, positions or modifiers.
 * Play also fails the test if Errors is not empty, and successive Play calls continue the same
 * bout. Moves of the other fighter are started with CastSkill before the script, so both run on
 * one clock.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>The shipped skills, played by the real state machines. Times are frames of 1/30 s.</summary>
public sealed class MoveListTests : IDisposable
{
    private const string Davoziv = "1_1",
        Footman = "1100_1",
        Hopper = "4006_1";

    private readonly Sparring sparring = new();

    public void Dispose() => sparring.Dispose();

    [Fact]
    public void Each_ground_combo_connects_at_its_pace_and_ends_in_its_throw()
    {
        (int Style, float Distance, int Frames, int Hits, float First, float Pace, ModifierType Throw)[] combos =
        [
            (1, 2.2f, 38, 5, 3, 7.5f, ModifierType.Launcher),
            (2, 3.2f, 42, 4, 4, 10, ModifierType.Blast),
            (3, 2.8f, 46, 3, 7, 16.5f, ModifierType.Knockdown),
        ];
        foreach (var combo in combos)
        {
            SetUp(Davoziv, Footman, combo.Distance, combo.Style);
            Play($"mash*{combo.Frames}");

            Assert.Equal(combo.Hits, sparring.Hits.Count);
            Assert.Equal(combo.First, sparring.Hits[0].Frame, tolerance: 1);
            // Averages the gaps between blows: n hits have n - 1 gaps. In the first row a first
            // hit at 3 and a pace of 7.5 put the fifth near 3 + 4 × 7.5 = 33, inside the 38 frames
            // played.
            Assert.Equal(combo.Pace, (sparring.Hits[^1].Frame - sparring.Hits[0].Frame) / (combo.Hits - 1), tolerance: 1.5);
            Assert.NotNull(sparring.Victim.FindOngoingModifierOfType(combo.Throw));
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Each_hero_strikes_in_a_rhythm_of_his_own(int style)
    {
        // Counted in frames, so about 97 ms at 30 frames a second.
        const float Audible = 2.9f;
        var rhythms = new List<float[]>();
        for (var hero = 1; hero <= 5; hero++)
        {
            SetUp($"{hero}_1", Footman, distance: 2.2f, style);
            Play(string.Join(' ', Enumerable.Repeat("attack*2 wait*2", 12)));
            // Pairs each hit with its successor to keep only the gaps: hits at frames 3, 10 and 18
            // become 7 and 8. The moment of the first hit therefore plays no part in the
            // comparison.
            rhythms.Add([.. sparring.Hits.Zip(sparring.Hits.Skip(1), (hit, next) => next.Frame - hit.Frame)]);
        }

        // Arrays compare by reference here, so a hero is left out only against himself, and the
        // five heroes give 20 ordered pairs. Different numbers of gaps already count as different
        // rhythms; with equal numbers, one gap that differs by Audible is enough.
        Assert.All(
            from one in rhythms
            from other in rhythms
            where one != other
            select (one, other),
            pair =>
                Assert.True(
                    pair.one.Length != pair.other.Length || pair.one.Zip(pair.other, (a, b) => MathF.Abs(a - b)).Max() >= Audible,
                    $"{string.Join(' ', pair.one)} sounds like {string.Join(' ', pair.other)}"
                )
        );
    }

    [Fact]
    public void Launches_lead_into_full_air_combos_and_the_other_attacks_land()
    {
        (int Style, float Distance, string Script, int Hits)[] rows =
        [
            (1, 1.8f, "mash*36 wait*2 jump wait*7 mash*18 wait*12", 5 + 4),
            (1, 1.8f, "mash*36 wait*12 jump wait*6 mash*18 wait*12", 5 + 4),
            (3, 5.5f, "dash wait*4 attack wait*13 jump wait*6 mash*26 wait*12", 1 + 3),
            (1, 6, "dash wait*4 attack wait*14", 1),
            (2, 7, "dash wait*4 attack wait*14", 1),
            (1, 1.8f, "attack*14 wait*20", 1 + 2),
            (2, 1.8f, "attack*14 wait*20", 1 + 1),
            (3, 1.8f, "attack*16 wait*24", 1 + 2),
        ];
        Assert.All(
            rows,
            row =>
            {
                SetUp(Davoziv, Footman, row.Distance, row.Style);
                Play(row.Script);
                Assert.Equal(row.Hits, sparring.Hits.Count);
            }
        );
    }

    [Fact]
    public void A_dash_cancels_the_combo_and_passes_unhurt_through_a_chop()
    {
        foreach (var (answer, isHurt) in new[] { ("wait*16 attack wait*10", true), ("wait*14 attack dash wait*12", false) })
        {
            SetUp(Davoziv, Footman, distance: 1.8f);
            // Started before the script, so the waits in the answers count from the start of the
            // chop.
            sparring.Victim.CastSkill(new("1100_NormalAttack1_1"), SkillCastingSource.FromUserInput());
            Play(answer);

            var health = sparring.Caster.Entity.GetComponent<HealthComponent>()!;
            Assert.Equal(isHurt, health.Health < health.MaxHealth);
            // The hero starts on the left of the footman. Hurt, he must still be there; unhurt,
            // the dash must have carried him past, so merely backing out of reach would fail.
            Assert.Equal(isHurt, sparring.Caster.Position.X < sparring.Victim.Position.X);
        }
    }

    [Fact]
    public void The_weight_of_a_raised_great_weapon_softens_a_chop()
    {
        for (var hero = 1; hero <= 5; hero++)
        {
            var harm = HarmOfChop(hero, "wait");
            // If the chop costs an idle hero 100 health, it must cost an attacking one 60 to 87.
            // Both figures come from fresh bouts, so each hero is measured against himself.
            Assert.InRange(HarmOfChop(hero, "attack"), 0.6 * harm, 0.87 * harm);
        }

        int HarmOfChop(int hero, string answer)
        {
            SetUp($"{hero}_1", Footman, distance: 1.8f, style: 3);
            var health = sparring.Caster.Entity.GetComponent<HealthComponent>()!;
            sparring.Victim.CastSkill(new("1100_NormalAttack1_1"), SkillCastingSource.FromUserInput());
            Play($"wait*16 {answer} wait*20");
            return health.MaxHealth - health.Health;
        }
    }

    [Fact]
    public void Jumps_keep_the_speed_of_the_run_while_a_direction_is_held()
    {
        (string Script, float Distance)[] rows =
        [
            ("right*30", 6),
            ("right*4 right+jump right*25", 6),
            ("right+jump right*8 right+jump right*20", 6),
            ("jump wait*9 left*20", -4),
            ("jump wait*29", 0),
        ];
        Assert.All(
            rows,
            row =>
            {
                SetUp(Davoziv, Footman, distance: 9);
                var start = sparring.Caster.Position.X;
                Play(row.Script);
                // The rows agree on 0.2 units a frame: 30 frames to the right give 6, and 20 to
                // the left after a jump straight up give -4. Jumping neither adds speed nor costs
                // any.
                Assert.Equal(row.Distance, sparring.Caster.Position.X - start, tolerance: 0.6);
            }
        );
    }

    [Fact]
    public void The_hopper_is_harmless_until_it_leaps_and_dies_of_its_burst()
    {
        foreach (var (distance, hits) in new[] { (0.1f, 0), (3.4f, 1), (4.6f, 1), (6, 0) })
        {
            SetUp(Hopper, Davoziv, distance);
            var health = sparring.Caster.Entity.GetComponent<HealthComponent>()!;
            Play("4006_Skill1_1 wait*20");
            Assert.Empty(sparring.Hits);
            // At 0.1 only the harmless wait before the leap is checked. The other rows go on to
            // the burst, which kills the hopper even at 6, where it hits nobody.
            if (distance < 1)
                continue;

            Play("wait*26");
            Assert.Equal((hits, true), (sparring.Hits.Count, health.IsDead));
        }
    }

    [Fact]
    public void A_thrown_hero_recovers_at_once_and_a_ring_heals_its_share()
    {
        foreach (
            var skill in new[]
            {
                "1_PassiveRecovery1_1",
                "1_PassiveRecovery2_1",
                "1_PassiveRecovery3_1",
                "3_PassiveRecovery1_1",
                "3_PassiveRecovery3_1",
            }
        )
        {
            sparring.SetUp(new(new(new SkillId(skill).GroupId, 1), new(Hopper)) { Distance = 3.4f, Granted = new(skill) });
            sparring.Victim.CastSkill(new("4006_Skill1_1"), SkillCastingSource.FromUserInput());
            Play("wait*44");
            // Proves that the hero really was thrown; otherwise the check after the recovery would
            // pass without one.
            Assert.Contains(sparring.Caster.GetListModifiers(), ThrowModifiers.IsThrow);

            Play($"{skill} wait*18");
            Assert.DoesNotContain(sparring.Caster.GetListModifiers(), ThrowModifiers.IsThrow);
            Assert.True(sparring.Caster.IsOnGround);
        }

        sparring.SetUp(new(new(Davoziv), new(Footman)) { Granted = new("1_Healing1_1") });
        var health = sparring.Caster.Entity.GetComponent<HealthComponent>()!;
        // One health point is next to nothing, so the share read after the healing is what the
        // skill gave: 20% of the maximum, within 2 points.
        health.Health = 1;
        Play("1_Healing1_1 wait*35");
        Assert.Equal(0.2, (double)health.Health / health.MaxHealth, tolerance: 0.02);
    }

    [Fact]
    public void A_rune_ignores_blows_and_gives_its_gift_to_the_hero_who_touches_it()
    {
        foreach (
            var (rune, gift) in new[]
            {
                ("100_1", ModifierType.Stats),
                ("100_2", ModifierType.MovementSpeed2),
                ("100_3", ModifierType.Healing),
            }
        )
        {
            SetUp(Davoziv, rune, distance: 2);
            var health = sparring.Victim.Entity.GetComponent<HealthComponent>()!;
            Play("attack wait*14");
            Assert.False(health.IsDead);
            // At the running pace of 0.2 units a frame, 12 frames cover 2.4, enough to reach a
            // rune 2 units away.
            Play("right*12");

            Assert.True(health.IsDead);
            Assert.NotNull(sparring.Caster.FindOngoingModifierOfType(gift));
        }
    }

    [Fact]
    public void Slashes_and_shards_are_on_a_layer_that_the_place_camera_draws()
    {
        SetUp(Davoziv, Footman, distance: 1.8f);
        Play("attack wait*4");

        var effects = SimplePoolVfx.Instance.Owner.GetAllInChildren<EffectPart>();
        // Assert.All passes on an empty list, so a slash has to be found first.
        Assert.Contains(effects, part => part is Slash);
        Assert.All(effects, part => Assert.True(Layers.Contains(sparring.Camera.Get<Camera>()!.LayerMask, part.Owner.Layer)));
    }

    private void SetUp(string caster, string victim, float distance, int style = 1) =>
        sparring.SetUp(new(new(caster), new(victim)) { Distance = distance, Style = style });

    private void Play(string script)
    {
        sparring.Play(script);
        Assert.Empty(sparring.Errors);
    }
}
