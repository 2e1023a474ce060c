/*
 * Builds twelve weapon skills, four for each of three styles. DeclareWeaponSkills creates a
 * builder with its costs and hands it to the method that fills in animation, sounds, effects and
 * hits by frame. Skills either go through Braced, which adds armour until three frames after the
 * given last hit, or set a span of immunity themselves. Many start with weak hits that hold or
 * move foes and end with a strong one, so the frames of both belong together.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

public sealed partial class DurudMoves
{
    /// <summary>
    /// The fourth skill of each style is the one that costs aether, and it has the highest power
    /// and the longest cooldown of its style.
    /// </summary>
    private void DeclareWeaponSkills()
    {
        ReapingTurn(WeaponSkill(Curved, 1, power: 2, cooldown: 6));
        BashWithShield(WeaponSkill(Curved, 2, power: 1.8, cooldown: 7));
        HookedPull(WeaponSkill(Curved, 3, power: 1.6, cooldown: 9));
        Harvest(WeaponSkill(Curved, 4, power: 5.4, cooldown: 20, aether: 60));

        LongReach(WeaponSkill(Straight, 1, power: 2.2, cooldown: 6));
        PinningSpear(WeaponSkill(Straight, 2, power: 2.4, cooldown: 9));
        Phalanx(WeaponSkill(Straight, 3, power: 2.6, cooldown: 13));
        Skewer(WeaponSkill(Straight, 4, power: 6, cooldown: 20, aether: 60));

        TollBell(WeaponSkill(Great, 1, power: 3.2, cooldown: 9));
        Aftershock(WeaponSkill(Great, 2, power: 3.2, cooldown: 11));
        RollingBell(WeaponSkill(Great, 3, power: 3.6, cooldown: 13));
        LastHour(WeaponSkill(Great, 4, power: 7.8, cooldown: 26, aether: 70));
    }

    /// <summary>
    /// Negative distances pull foes towards him. Both turns pull by 0.3, so the first helps to keep
    /// them inside the 3.1 area for the second.
    /// </summary>
    private static void ReapingTurn(SkillBuilder skill) => Braced(skill, "ReapingTurn", 20, 10).Chain(14).Effect(3, "Durud/Reaping", y: 0.9, follows: true)
        .Sound(3, "SwingCurved2").Hit(5, Area.Around(3.1), Dragging(-0.3), damage: 0.4)
        .Sound(8, "SwingGreat1").Hit(10, Area.Around(3.1), Impact.Heavy.Pushing(-0.3));

    /// <summary>
    /// The approach ends on frame 10, when the bash lands, and its gap of 1.5 leaves the foe inside
    /// the area of 2.5. Immunity covers the whole run and the blow.
    /// </summary>
    private static void BashWithShield(SkillBuilder skill) => skill.Clip("ShieldBash", 22).Chain(15).Immune(0, 16).Sound(0, "PaneRise").Effect(1, "Durud/Bulwark", x: 1.35, y: 1.15, follows: true)
        .Sound(4, "Dash2").Effect(4, "DustDash").Approach(4, maxDistance: 4, gap: 1.5, frames: 6)
        .Sound(10, "Block2").Effect(10, Toll, x: 1.8, y: 1.15).Hit(10, Area.Ahead(2.5, height: 2.4), Impact.Heavy.Stunning(1.5));

    /// <summary>A pull has a fixed length, so short ones repeat until the foe is near. One long pull would carry a near foe past him.</summary>
    private static void HookedPull(SkillBuilder skill)
    {
        var chain = new Area(0, 0, 7.8, 2.2);
        // The first hit does nearly all the damage. The pulls skip foes nearer than 2.6: one at
        // 7.8 goes to 6, 4.2 and 2.4, and is then left alone.
        Braced(skill, "HookedPull", 25, 17).Chain(19).Sound(4, "Throw1").Sound(5, "Chain1").Effect(5, "Durud/Hook", x: 0.7, y: 1)
            .Hit(8, chain, Pinning with { Shards = "HitHeavy" }, damage: 1).Sound(10, "Chain2").Hit(10, chain with { Left = 2.6 }, Dragging(-1.8), damage: 0.02, frames: 10, every: 3);
    }

    /// <summary>
    /// Flat is set after Massive, which would otherwise raise it to 0.36. The immunity outlasts the
    /// 50 frames of the clip, and the final hit falls on the Unleash frame.
    /// </summary>
    private static void Harvest(SkillBuilder skill) => skill.Clip("Harvest", 50).Immune(0, 56).Unleash(34).Gather(30).Effect(0, "Durud/Field").Sound(2, "PaneRise").Sound(8, "Chant")
        .Hit(10, WholeScreen, Dragging(-0.9), frames: 16, every: 6).Effect(12, "Durud/GreatSickle", y: 1.2)
        .Sound(31, "SwingGreat2").Slash(31.5, Massive(Arc.Around(WholeScreen.Right)) with { Y = 1, Flat = 0.14, Seconds = 0.35 })
        .Effect(34, "Durud/Chaff").Sound(34, "ShatterLarge1").Hit(34, WholeScreen, Impact.Blast.KnockingDown(1), damage: 0.64);

    private static void LongReach(SkillBuilder skill) => Braced(skill, "LongReach", 19, 6).Chain(12).Lunge(3, 0.4).Sound(3, "SwingStraight3").Sound(5, "Shard1")
        .Effect(4.5, "Durud/LongSpear", x: 1.2, y: 0.88, follows: true).Hit(6, Area.Ahead(7), Impact.Heavy);

    private static void PinningSpear(SkillBuilder skill) => Braced(skill, "PinningSpear", 23, 8).Chain(17).Sound(6, "Throw2")
        .Shoot(8, new("Durud/ThrownSpear", Speed: 26) { X = 0.9, Y = 1.2, Radius = 0.6, Frames = 10, EndEffect = Toll }, Impact.Heavy.Binding(3, "Durud/Pin"));

    private static void Phalanx(SkillBuilder skill)
    {
        var front = Area.Ahead(3.2, height: 3);
        skill.Clip("Phalanx", 40).Chain(35).Immune(0, 40).Sound(0, "Horn", volume: 0.6).Effect(0, "Durud/Phalanx", follows: true);
        // Each step moves him 1.2 and drags foes the same 1.2, so they stay in front of the
        // shields for the next step.
        foreach (var frame in new[] { 6, 14, 22 })
            skill.Lunge(frame, 1.2, frames: 6).Sound(frame, "LandHeavy2").Hit(frame + 1, front, Dragging(1.2));
        // The last thrust widens the area only at its far edge, to 3.9.
        skill.Sound(29, "SwingStraight3").Lunge(29, 0.6).Hit(31, front with { Right = 3.9 }, Impact.Blast, damage: 0.46);
    }

    private static void Skewer(SkillBuilder skill)
    {
        // Starts behind him at the screen's edge, so foes on both sides are caught.
        var shaft = new Area(-WholeScreen.Right, 0, 10, 3);
        // Unleash belongs to the first hit at 16 here, not to the finisher at 34. The finisher
        // keeps everything of Blast except its reaction.
        skill.Clip("Skewer", 49).Immune(0, 54).Unleash(16).Gather(14).Effect(0, "Durud/GreatSpear").Sound(1, "PaneRise")
            .Sound(14, "SwingGreat3").Sound(16, "Thunder1", volume: 0.6).Shake(16, strength: 0.3).Hit(16, shaft, Pinning with { Shards = "HitHeavy" }, damage: 0.3)
            .Sound(19, "Chain2").Hit(19, shaft, Dragging(-1.1), frames: 10, every: 4)
            .Sound(34, "ShatterLarge2").Effect(33, Upheaval, x: 2).Effect(34, "Durud/Eruption", x: 4.2).Hit(34, shaft, Impact.Blast with { Reaction = Reactions.Launch(height: 3.2) }, damage: 0.46);
    }

    /// <summary>
    /// The area from -1.7 to 6.3 is centred on 2.3, where the bell hangs; move both together.
    /// </summary>
    private static void TollBell(SkillBuilder skill) => Braced(skill, "Toll", 26, 16).Chain(19).Effect(0, "Durud/Bell", x: 2.3, y: 2.7).Sound(7, "SwingGreat1")
        .Sound(9, "BellToll2").Shake(9).Hit(10, new(-1.7, 0, 6.3, 4.5), Impact.Heavy.Stunning(2));

    private static void Aftershock(SkillBuilder skill)
    {
        // Armour, sound, shake, hit and eruptions are all derived from this frame.
        const int Second = 24;
        var fault = Area.Ahead(6.6, height: 2.8);
        BellStrike(Braced(skill, "Aftershock", 32, Second).Chain(27), 8).GroundEffect(8, "Durud/Fault", x: 3.6).Hit(8, fault, Pinning, damage: 0.35)
            .Sound(Second, "Quake2").Shake(Second, strength: 0.25).Hit(Second, fault, Impact.Launch);
        // The eruptions run outwards at frames 22.5, 23 and 23.5, just before the second hit at
        // 24.
        foreach (var (index, x) in new[] { 1.9, 3.7, 5.5 }.Index()) skill.GroundEffect(Second - 1.5 + 0.5 * index, "Durud/Eruption", x);
    }

    private static void RollingBell(SkillBuilder skill)
    {
        // Six steps of three frames run from 5 to 23, which leaves time for the swing that
        // BellStrike starts two frames before Landing.
        const int Start = 5, Steps = 6, StepLength = 3, Landing = 26;
        skill.Clip("RollingBell", 35).Chain(30).Immune(0, 32).Sound(2, "BellToll1").Effect(Start - 2, "Durud/RollingBell", y: 1.2, follows: true).Sound(Start, "Stampede");
        for (var step = 0; step < Steps; step++) skill.Lunge(Start + step * StepLength, 1, StepLength);
        // A drag of 2 every 6 frames equals two steps of 1, so foes are rolled along at his own
        // pace.
        skill.Hit(Start, new(-1, 0, 1.9, 2.4), Dragging(2), frames: 16, every: 6);
        BellStrike(skill, Landing).Hit(Landing, new(-1.5, 0, 3.4, 3), Impact.Heavy.KnockingDown(), damage: 0.46);
    }

    private static void LastHour(SkillBuilder skill)
    {
        const int First = 10, Strokes = 11, Last = 36;
        skill.Clip("LastHour", 53).Immune(0, 58).Unleash(Last).Gather(33).Effect(0, "Durud/Clock");
        // The strokes fall from frame 10 to 10 + 2.2 * 10 = 32. With the blow at 36 they make
        // twelve.
        for (var stroke = 0; stroke < Strokes; stroke++) skill.Hit(First + 2.2 * stroke, WholeScreen, Pinning);
        // Only three tolls are heard, at 10, 19 and 28, although the hits come much closer
        // together.
        foreach (var frame in new[] { First, First + 9, First + 18 }) skill.Sound(frame, "BellToll1", volume: 0.7);
        foreach (var x in new[] { -6.2, -3.2, 3.6, 6.4 }) skill.GroundEffect(Last - 1, "Durud/Eruption", x);
        BellStrike(skill, Last).Effect(Last, "Durud/LastStroke", y: 3.7).Sound(Last, "BellToll2").Sound(Last, "Quake2").Hit(Last, WholeScreen, Impact.Blast.KnockingDown(2.5), damage: 0.56);
    }
}
