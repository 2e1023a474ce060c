/*
 * Plays foe and hazard attacks against a hero through Sparring, which runs a script of inputs and
 * reports who was hurt. The large table demands three things of each attack: a warning, a hit on a
 * hero who stands still, and an input that avoids it. The remaining tests cover a door that blocks
 * the way, a guard with a window that breaks, and a hit that stops healing. Scripts run one after
 * the other continue the same fight until SetUp or IsHeroHurtBy starts another.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>The shipped attacks of foes and hazards against a hero. Times are frames of 1/30 s.</summary>
public sealed class FoeMoveTests
{
    /// <summary>
    /// A hero who just waits this long must not have been hurt yet, so an attack needs more than
    /// half a second before its first hit.
    /// </summary>
    private const int MinWarningFrames = 15;

    [Fact]
    public void Each_attack_hits_a_hero_who_stands_still_after_a_warning_and_has_an_answer()
    {
        (string Skill, float Distance, string Answer)[] rows =
        [
            ("1102_NormalAttack1_1", 2, "wait*10 left*12"),
            ("1102_Skill1_1", 3, "wait*10 left*15"),
            ("1111_NormalAttack1_1", 1.4f, "wait*10 left*12"),
            ("1111_Swap1_1", 2.2f, "wait*10 left*15"),
            ("1111_Swap1_2", 4.5f, "wait*16 jump"),
            ("1111_Swap1_3", 2.2f, "wait*12 dash"),
            ("4007_Skill1_1", 4, "wait*26 dash"),
            ("4005_Skill1_1", 0.5f, "wait*10 left*12"),
            ("4008_Skill1_1", 0.5f, "wait*10 left*12"),
            ("4009_Skill1_1", 2.4f, "wait*10 right*8"),
            ("5003_NormalAttack1_1", 1.8f, "wait*10 left*12"),
            ("5004_Skill1_1", 2.5f, "wait*12 jump"),
            ("5004_Skill2_1", 0.5f, "wait*10 left*20"),
            ("5005_Skill1_1", 4, "wait*24 jump"),
            ("5006_Skill1_1", 5.4f, "wait*30 right*16"),
            ("5006_Skill1_2", 2, "wait*30 left*12"),
            ("5006_Skill2_1", 5, "wait*30 right*18"),
            ("5007_Skill2_1", 4, "wait*14 left*8"),
            ("5008_Skill1_1", 3, "wait*30 jump"),
            ("6008_NormalAttack1_1", 1.6f, "wait*10 left*12"),
            ("6008_Skill3_1", 4, "wait*10 left*24"),
            ("6009_Skill1_1", 1.5f, "wait*10 left*12"),
            ("6011_NormalAttack1_1", 2, "wait*10 left*12"),
            ("6011_Skill1_1", 5, "wait*35 dash"),
            ("1100_Skill1_1", 5, "wait*14 dash"),
            ("7004_NormalAttack1_1", 1.6f, "wait*10 left*12"),
            ("9000_NormalAttack1_1", 4, "wait*24 jump"),
            ("9000_Skill1_1", 2.5f, "wait*10 left*15"),
        ];
        // One Sparring serves the whole table, and Assert.All collects the failures of the rows,
        // so one bad attack does not hide the others.
        using var sparring = new Sparring();
        Assert.All(
            rows,
            row =>
            {
                Assert.False(sparring.IsHeroHurtBy(row.Skill, row.Distance, $"wait*{MinWarningFrames}"), "hits too early");
                // This run gives the next one its meaning: avoiding an attack proves nothing
                // unless the same attack hits from the same distance.
                Assert.True(sparring.IsHeroHurtBy(row.Skill, row.Distance, "wait*85"), "misses");
                // The extra 50 frames give the attack time to finish, so an answer that merely
                // delays the hit fails.
                Assert.False(sparring.IsHeroHurtBy(row.Skill, row.Distance, $"{row.Answer} wait*50"), "the answer fails");
            }
        );
    }

    [Fact]
    public void A_leaded_door_stops_a_hero_until_he_breaks_it()
    {
        using var sparring = new Sparring();
        sparring.SetUp(new(new("1_1"), new("6010_1")) { Distance = 3, VictimHealth = 1 });
        // Stored up front, as the position is needed again after the door has been broken.
        var door = sparring.Victim.Position.X;
        sparring.Play("right*25 dash wait*15");
        // The hero must stop on the near side, close to the door; a negative difference would mean
        // that the dash went through.
        Assert.InRange(door - sparring.Caster.Position.X, 0, 1.5);
        sparring.Play("mash*10 wait*15 right*20");
        Assert.True(sparring.Caster.Position.X > door + 1);
        Assert.Empty(sparring.Errors);
    }

    [Fact]
    public void The_window_of_a_pane_guard_stops_blows_from_the_front_until_it_breaks()
    {
        using var sparring = new Sparring();
        sparring.SetUp(new(new("1_1"), new("1102_1")) { Distance = 1.8f });
        // Blows from the front land no hit at first. The next script goes on with the same guard,
        // whose window gives way under the longer attack.
        sparring.Play("mash*22");
        Assert.Empty(sparring.Hits);
        sparring.Play("mash*60");
        Assert.NotEmpty(sparring.Hits);

        sparring.SetUp(new(new("1_1"), new("1102_1")) { Distance = 1.8f });
        // The dash carries the hero past the guard and the short step left turns him towards its
        // back. Ten frames of blows are enough there, fewer than the 22 that achieved nothing from
        // the front.
        sparring.Play("dash wait*15 left*2 mash*10");
        Assert.NotEmpty(sparring.Hits);
        Assert.Empty(sparring.Errors);
    }

    [Fact]
    public void A_hit_of_a_rust_priest_stops_healing_from_other_sources()
    {
        using var sparring = new Sparring();
        // The same attack is avoided first, so the later loss of healing can be put down to the
        // hit and not to the fight itself. The hero is the Caster here, although the foe attacks.
        Assert.False(sparring.IsHeroHurtBy("9000_NormalAttack1_1", 4, "wait*24 jump wait*30"));
        Assert.True(sparring.Caster.CanReceivedHealthFromOtherSource);

        Assert.True(sparring.IsHeroHurtBy("9000_NormalAttack1_1", 4, "wait*50"));
        Assert.False(sparring.Caster.CanReceivedHealthFromOtherSource);
    }
}
