/*
 * Runs shipped boss attacks in a Sparring, where fighters follow a script of words: wait*12 passes
 * twelve frames, left+dash joins two inputs, and a skill id casts that skill. SetUp places a
 * caster and a victim, and Play drives the caster. A test about the hero's own moves therefore
 * makes him the caster and starts the boss's skill directly. IsHeroHurtBy reduces a whole trial to
 * whether the hero was hurt, so one Sparring can serve a long list of skills and scripts.
 */
using Vitrail.Showroom;
using Vitrail.Tables;

namespace Vitrail.Game.Tests;

/// <summary>The shipped attacks of bosses against a hero. Times are frames of 1/30 s.</summary>
public sealed class BossMoveTests
{
    /// <summary>
    /// At 30 frames a second this is 0.7 s, during which a hero who stands still must not be hurt.
    /// </summary>
    private const int MinWarningFrames = 21;

    [Fact]
    public void A_boss_does_not_blink_round_a_hero_who_has_died()
    {
        using var sparring = new Sparring();
        sparring.SetUp(new(new("50020_1"), new("1_1")));
        // The hero has to be dead before the cast, so that the boss looks for its blink target
        // when there is no living one. The 120 frames afterwards give late steps of the skill time
        // to log an error.
        DieSystem.Kill(sparring.Victim.Entity, sparring.Caster.Entity);
        sparring.Play("wait*2 50020_Skill1_2 wait*120");

        Assert.Empty(sparring.Errors);
    }

    [Fact]
    public void The_Glassblower_hits_harder_until_the_hero_is_hurt()
    {
        const string Blow = "40012_NormalAttack1_1 wait*60";
        using var sparring = new Sparring();
        sparring.SetUp(new(new("40012_1"), new("1_1")) { Distance = 2.5f });
        sparring.Play(Blow);
        // Puts the hero back at the starting distance, so that both blows are struck from the same
        // place and differ only in how healthy he is.
        sparring.Victim.SetPosition((Vector2)sparring.Caster.Position + new Vector2(2.5f, 0));
        sparring.Play(Blow);

        Assert.Equal(2, sparring.Hits.Count);
        // The first blow meets a hero at full health, the second a hurt one. The tolerance accepts
        // ratios from 1.24 to 1.56, which leaves room for damage that varies between blows but
        // still rules out equal blows.
        Assert.Equal(1.4, sparring.Hits[0].Damage / sparring.Hits[1].Damage, tolerance: 0.16);
    }

    [Fact]
    public void Each_attack_hits_a_hero_who_stands_still_after_a_warning_and_has_an_answer()
    {
        (string Skill, float Distance, string Answer)[] rows =
        [
            ("40010_NormalAttack1_1", 2.5f, "wait*12 dash"),
            ("40010_Skill1_1", 5, "wait*35 dash"),
            ("40010_Skill2_1", 4, "wait*25 jump"),
            ("40010_Skill3_1", 3, "wait*10 left*22"),
            ("40010_Skill4_1", 5, "wait*10 left*22"),
            ("40010_Skill8_1", 1, "wait*10 left*16"),
            ("40011_NormalAttack1_1", 2.5f, "wait*14 jump"),
            ("40011_Skill1_1", 2.5f, "wait*12 left*22"),
            ("40011_Skill2_1", 4, "wait*20 right*14"),
            ("40011_Skill3_1", 6, "wait*35 jump wait*27 jump"),
            ("40011_Skill8_1", 1, "wait*10 left*16"),
            ("40012_NormalAttack1_1", 2.5f, "wait*14 jump"),
            ("40012_Skill1_1", 6.5f, "wait*36 dash"),
            ("40012_Skill2_1", 3, "wait*20 right*24"),
            ("40012_Skill3_1", 4, "wait*12 left*22"),
            ("40012_Skill4_1", 5, "wait*26 jump"),
            ("40012_Skill8_1", 1, "wait*10 left*16"),
            ("50010_NormalAttack1_1", 3, "wait*10 left*14"),
            ("50010_Skill1_1", 5, "wait*34 dash"),
            ("50010_Skill2_1", 5.4f, "wait*20 left*18"),
            ("50010_Skill3_1", 5, "wait*31 jump"),
            ("50010_Skill4_1", 4, "wait*12 left*22"),
            ("50010_Skill8_1", 1, "wait*10 left*16"),
            ("50020_NormalAttack1_1", 3, "wait*10 left*14"),
            ("50020_Skill1_1", 4, "wait*80 dash"),
            ("50020_Skill2_1", 4, "wait*10 right*26"),
            ("50020_Skill3_1", 4.5f, "wait*12 left*8"),
            ("50020_Skill4_1", 4, "wait*31 jump"),
            ("50020_Skill8_1", 1, "wait*10 left*16"),
            ("50000_Skill1_1", 3, "wait*24 left*14"),
            ("50000_Skill2_1", 5, "wait*35 jump"),
            ("50000_Skill3_1", 3, "wait*12 left*22"),
            ("50000_Skill4_1", 4, "wait*20 left*8 wait*26 right*10"),
            ("50000_Skill8_1", 1, "wait*10 left*16"),
            ("60010_NormalAttack1_1", 3, "wait*10 left*22"),
            ("60010_Swap1_1", 6, "wait*18 jump"),
            ("60010_Swap1_2", 3, "wait*10 left*15"),
            ("60010_Swap1_3", 2.5f, "wait*10 left*15"),
            ("60010_Skill2_1", 3, "wait*48 dash"),
            ("60010_Skill4_1", 3, "wait*10 left*22"),
            ("60010_Skill6_1", 5, "wait*22 right*60"),
            ("60010_Skill8_1", 1, "wait*10 left*16"),
            ("60020_NormalAttack1_1", 3, "wait*10 left*15"),
            ("60020_Skill1_1", 5, "wait*26 jump"),
            ("60020_Skill2_1", 3, "wait*10 left*22"),
            ("60020_Skill3_1", 5.5f, "wait*15 right*8"),
            ("60020_Skill4_1", 6, "wait*36 dash"),
            ("60020_Skill8_1", 1, "wait*10 left*16"),
            ("60021_NormalAttack1_1", 3, "wait*10 left*15"),
            ("60021_Skill1_1", 2.5f, "wait*10 left*22"),
            ("60021_Skill2_1", 5, "wait*10 left*26"),
            ("60021_Skill3_1", 6, "wait*21 jump"),
            ("60021_Skill4_1", 6, "wait*31 jump"),
            ("60021_Skill8_1", 1, "wait*10 left*16"),
            ("70010_NormalAttack1_1", 2.5f, "wait*12 dash"),
            ("70010_Skill1_1", 6, "wait*28 jump"),
            ("70010_Skill2_1", 7, "wait*45 dash"),
            ("70010_Skill3_1", 4, "wait*26 jump"),
            ("70010_Skill4_1", 4, "wait*20 left*20"),
            ("70010_Skill5_1", 5.4f, "wait*26 left*8"),
            ("70010_Skill8_1", 1, "wait*10 left*16"),
            ("70020_NormalAttack1_1", 2.5f, "wait*12 left*10"),
            ("70020_Skill1_1", 5, "wait*37 jump"),
            ("70020_Skill2_1", 6, "wait*38 dash"),
            ("70020_Skill3_1", 4.6f, "wait*22 left*7"),
            ("70020_Skill4_1", 2.5f, "wait*12 left*22"),
            ("70020_Skill8_1", 1, "wait*10 left*16"),
            ("70030_NormalAttack1_1", 2.5f, "wait*12 dash"),
            ("70030_Skill1_1", 5, "wait*35 dash"),
            ("70030_Skill2_1", 6, "wait*21 jump"),
            ("70030_Skill3_1", 4, "wait*24 left*16"),
            ("70030_Skill4_1", 5, "wait*42 left*8 wait*22 right*8"),
            ("70030_Skill8_1", 1, "wait*10 left*16"),
        ];
        using var sparring = new Sparring();
        // Assert.All goes on after a failing row and reports the failures together. Within a row
        // the first failed check ends that row. Each row names the skill, the starting distance
        // and the script by which the hero escapes.
        Assert.All(
            rows,
            row =>
            {
                // The three checks belong together: no hit within 21 frames, a hit within 90 if he
                // only waits, and none if he answers. For the first row the last script is
                // "wait*12 dash wait*60", whose final wait lets the attack play on after the dash.
                // Without the middle check, an attack that never hits would pass the other two.
                Assert.False(sparring.IsHeroHurtBy(row.Skill, row.Distance, $"wait*{MinWarningFrames}"), "hits too early");
                Assert.True(sparring.IsHeroHurtBy(row.Skill, row.Distance, "wait*90"), "misses");
                Assert.False(sparring.IsHeroHurtBy(row.Skill, row.Distance, $"{row.Answer} wait*60"), "the answer fails");
            }
        );
    }

    [Fact]
    public void Every_boss_roars_with_a_voice_of_its_own()
    {
        using var battle = new HeadlessBattle();
        // Sorting makes it enough to compare neighbours: if each pitch is more than 5% above the
        // one before it, no two can be closer. Pitches of 1 and 1.04 would fail, 1 and 1.1 pass.
        var voices = MonsterCatalog.Bosses.Select(boss => RoarOf(boss.Group).pitch).Order().ToArray();
        Assert.All(voices.Zip(voices.Skip(1)), pair => Assert.True(pair.Second / pair.First > 1.05, $"{pair} sound alike"));

        // Single also demands that the spawn skill plays the roar exactly once; a boss with none
        // or with two throws here.
        static SoundAction RoarOf(int boss) =>
            SkillLibrary
                .Load(boss, new(boss, SkillCategory.Spawn, 1, 1))
                .eventCollection.SelectMany(phase => phase.events)
                .Select(each => each.action)
                .OfType<SoundAction>()
                .Single(sound => sound.audioPath == "Audio/Battle/BossRoar");
    }

    /// <summary>Every other dash protects the one, so a single blow would miss him half of the time. Air attacks keep the other aloft.</summary>
    [Theory]
    [InlineData("attack wait*2 left+dash wait*2 attack wait*2 right+dash wait*2 ")]
    [InlineData("jump wait*5 attack wait*5 ")]
    public void Every_boss_throws_off_a_hero_who_keeps_his_rhythm(string rhythm)
    {
        using var sparring = new Sparring();
        Assert.All(
            MonsterCatalog.Bosses,
            boss =>
            {
                // Both rhythms add up to 12 frames when a bare word counts as one, so delays from
                // 1 to 12 shift the attack through every phase of the cycle. A gap that opens at
                // just one phase is found too.
                for (var delay = 1; delay <= 12; delay++)
                {
                    // Each rhythm ends in a space, which keeps the repeated copies and the closing
                    // wait apart as separate words.
                    var script = $"wait*{delay} {string.Concat(Enumerable.Repeat(rhythm, 4))}wait";
                    Assert.True(sparring.IsHeroHurtBy($"{boss.Group}_Skill8_1", 0.2f, script), $"misses after {delay} frames");
                }
            }
        );
    }

    [Fact]
    public void A_dash_writes_immunity_to_the_Thornkings_bleeding_twice_at_most()
    {
        var immunities = 0;
        using var sparring = new Sparring();
        // The hero is the caster here, so that Play's script moves him; the boss is the victim and
        // gets its skill through CastSkill.
        sparring.SetUp(new(new("1_1"), new("60020_1")) { Distance = 5.5f });
        sparring.Sandbox.Damage.EntityImmuneToHitEventHandler += (_, _) => immunities++;
        sparring.Victim.CastSkill(new("60020_Skill3_1"), SkillCastingSource.FromUserInput());
        sparring.Play("wait*56 left*8 dash wait*20");

        // At least one immunity shows that the dash, about 64 frames into the skill, really met
        // the bleeding. Without that lower bound a badly timed dash would pass as well.
        Assert.InRange(immunities, 1, 2);
    }

    [Fact]
    public void The_gargoyles_tongue_pulls_a_hero_to_its_teeth_and_lets_go()
    {
        using var sparring = new Sparring();
        sparring.SetUp(new(new("60021_1"), new("1_1")) { Distance = 8 });

        sparring.Play("60021_Skill3_1 wait*56");
        // The hero started 8 units away, so a distance between 1 and 3 means he was dragged in and
        // neither left behind nor pulled through the boss.
        Assert.InRange(sparring.Victim.Position.X - sparring.Caster.Position.X, 1, 3);
        sparring.Play("wait*60");

        Assert.Equal(2, sparring.Hits.Count);
        // Back at ground height after another 60 frames, he is no longer held by the tongue.
        Assert.Equal(0, sparring.Victim.Position.Y, 0.05);
        Assert.Empty(sparring.Errors);
    }

    [Fact]
    public void Davoziv_leaps_over_the_unframed_to_finish_him()
    {
        using var sparring = new Sparring();
        sparring.SetUp(new(new("1_1"), new("60010_1")) { Distance = 3, Granted = new("1_FinishMove60010_1") });

        sparring.Play("1_FinishMove60010_1 wait*26");
        // Measured in mid-leap: after 26 frames he must be more than 2 units up. The later checks
        // want him on the ground again, more than 2 units beyond the victim he began 3 units away
        // from.
        Assert.True(sparring.Caster.Position.Y > 2);
        sparring.Play("wait*30");

        Assert.True(sparring.Caster.Position.X > sparring.Victim.Position.X + 2);
        Assert.Equal(0, sparring.Caster.Position.Y, 0.05);
        Assert.Empty(sparring.Errors);
    }
}
