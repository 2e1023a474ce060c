/*
 * Fills the hero's attack table for three weapon styles, one chain of builder calls per attack,
 * with its steps placed by frame. Declare runs the dashes first, then one method per style, then
 * the weapon skills. The small arc helpers return changed copies, so they can be nested and
 * adjusted again afterwards. An attack with several blows gives Tap to the early ones and a
 * stronger impact to the last, and it carries Gains(1); attacks with a single blow do not. Adding
 * or removing a blow therefore touches both the impacts and the gain.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

/// <summary>Spins on one foot and stays long in the air. Most attacks hit several times; they gain less Glow, which comes with each hit.</summary>
public sealed partial class DazaveMoves() : HeroMoves(5)
{
    /// <summary>
    /// Amber sets one stroke off from its neighbour a few frames away. Rose goes to heavy strokes,
    /// either through Broad or set directly.
    /// </summary>
    private const string Rose = "ea4d7d", Amber = "ff9a3d", Petals = "Dazave/Petals";

    /// <summary>A hit that another follows at once: no hit stop, and hardly a push.</summary>
    private static readonly Impact Tap = Flurry with { Reaction = Reactions.Stagger(distance: 0.08, seconds: 0.36, isHard: false) };

    public override string Color => "ff7fa8";

    protected override void Declare()
    {
        DeclareDashes();
        DeclareFans();
        DeclareRapier();
        DeclareGlaive();
        DeclareWeaponSkills();
    }

    /// <summary>
    /// Changes the colour alone, so reach, height and tilt of the arc passed in survive, and a
    /// later with-expression can still adjust the copy.
    /// </summary>
    private static Arc Warm(Arc arc) => arc with { Color = Amber };

    /// <summary>
    /// Width, Seconds and Color are overwritten here, so setting them on the argument has no
    /// effect; Y, Flat and Tilt pass through.
    /// </summary>
    private static Arc Broad(Arc arc) => arc with { Width = 0.4, Seconds = 0.24, Color = Rose };

    /// <summary>
    /// Consecutive turns get opposite tilts, such as 8 and -8, so that their trails cross instead
    /// of covering each other.
    /// </summary>
    private static Arc Pirouette(double reach, double tilt) => Arc.Around(reach) with { Y = 1.25, Flat = 0.22, Width = 0.3, Tilt = tilt };

    /// <summary>
    /// The height follows the tilt: 12 gives 1.15 + 0.3 = 1.45 and -30 gives 0.4. A caller that
    /// sets Y afterwards replaces this height.
    /// </summary>
    private static Arc Point(double reach, double tilt = 0) => Arc.Thrust(reach) with { Y = 1.15 + tilt / 40, Flat = 0.08, Tilt = tilt };

    /// <summary>The glaive twirls around her hand.</summary>
    private static Arc Windmill(double reach) => new(reach, 170, -190) { X = reach - 1.7, Y = 1.5, Flat = 0.88, Width = 0.26, Seconds = 0.2 };

    /// <summary>A victory without the common burst, which would hide the pose.</summary>
    private void Bow(Style style, string clip) => Add(SkillCategory.Victory, 1, style).Class<VictorySkill>().Play(0, clip).Effect(10, Petals, y: 1.4).Effect(43, Petals, y: 2).Lasts(60);

    /// <summary>
    /// The style's number is passed to both dash builders, so renumbering Style would change which
    /// dash each weapon gets.
    /// </summary>
    private void DeclareDashes()
    {
        foreach (var style in Styles)
        {
            Dash((int)style).Effect(1, Petals, y: 1);
            AirDash((int)style).Effect(1, Petals, y: 1);
        }
    }

    /// <summary>
    /// Where a row has a Chain frame, it lies after the last blow and before the end of the clip.
    /// Moving a blow later can mean moving Chain too.
    /// </summary>
    private void DeclareFans()
    {
        Combo(Curved, 1).Clip("Fan1", 14).Chain(6).Lunge(0, 0.35).Swing(3, Arc.Down(2.1), Impact.Light);
        // The second swing comes only two frames after the first. Tap hardly moves the foe, which
        // keeps him in reach for it.
        Combo(Curved, 2).Gains(1).Clip("Fan2", 14).Chain(6).Lunge(0, 0.4).Swing(3, Warm(Arc.Up(2.1)), Tap).Swing(5, Arc.Up(2.2) with { Y = 1.25, Flat = 0.9 }, Impact.Light);
        Combo(Curved, 3).Gains(1).Clip("Fan3", 14).Chain(7).Lunge(0, 0.45).Swing(3, Warm(Pirouette(2.2, tilt: 8)), Tap).Swing(5.5, Pirouette(2.2, tilt: -8), Impact.Light);
        Combo(Curved, 4).Gains(1).Clip("Fan4", 15).Chain(6).Lunge(0, 0.45).Swing(3, Arc.Level(2.3) with { Tilt = -24 }, Tap).Swing(5, Warm(Arc.Level(2.3)) with { Tilt = 24 }, Impact.Light);
        // The stroke rises from -40 to 170 degrees to match the launch. Chain waits until frame 17
        // of 19, so the finisher is nearly played out.
        Combo(Curved, 5).Clip("Fan5", 19).Chain(17).Lunge(1, 0.45).Swing(4, Broad(new(2.2, -40, 170) { Y = 1.35, Flat = 1 }), Impact.Launch).Effect(5, Petals, x: 1.2, y: 1.8);

        // The second arc runs the first one backwards, 100 to -80 and then -80 to 100, so the fan
        // sweeps down and back up.
        AirAttack(Curved, 1).Gains(1).Clip("FanAir1", 14).Chain(6).Hover(0, 13).Swing(3, new(2.1, 100, -80), Tap).Swing(5, Warm(new(2.1, -80, 100)), Impact.Light);
        AirAttack(Curved, 2).Gains(1).Clip("FanAir2", 14).Chain(7).Hover(0, 13).Swing(3, Warm(Pirouette(2.2, tilt: 14)), Tap).Swing(5.5, Pirouette(2.2, tilt: -14), Impact.Light);
        AirAttack(Curved, 3).Gains(1).Clip("FanAir3", 18).Hover(0, 14).Swing(3, Warm(new(2.1, 200, -160) { Flat = 0.9, Width = 0.24 }), Tap, damage: 0.35)
            .Swing(8, Broad(new(2.3, 130, -85) { Flat = 0.95 }), Impact.Heavy.Slamming());

        // The approach takes frames 0 to 4 and the first swing lands on 4, just as he arrives. The
        // gap of 1.1 is well inside that swing's reach of 2.
        DashAttack(Curved).Gains(1).Clip("FanDash", 17).Chain(11).Approach(0, maxDistance: 2.4, gap: 1.1, frames: 4)
            .Swing(4, Warm(new(2, 200, -40) { Y = 1.3, Flat = 0.9, Width = 0.24 }), Tap).Swing(7, Arc.Down(2.3), Impact.Heavy.Pushing(0.4));
        // Unleash names the frame of the last blow and has to move with it. Armor runs to 22, past
        // that blow at 18, and the reach grows from 2.5 to 3 over the four turns.
        ChargeAttack(Curved).Gains(1).Clip("FanCharge", 28).Armor(0, 22).Gather(7).Unleash(18)
            .Swing(9, Pirouette(2.5, tilt: 10), Tap).Swing(12, Warm(Pirouette(2.6, tilt: -10)), Tap).Swing(15, Pirouette(2.7, tilt: 4), Tap)
            .Swing(18, Broad(Pirouette(3, tilt: 0)), Impact.Blast.KnockingDown(2.5), damage: 0.46).Effect(18, Petals, y: 1.3);

        Swap(Curved).Clip("FanSwap", 15).Chain(9).Effect(1, Petals, y: 1.2).Swing(4, Broad(Pirouette(2.5, tilt: 6)), Impact.Heavy);
        // Borrows the clip of the second air attack but strikes once, so a change to that
        // animation shows in both moves.
        Swap(Curved, inAir: true).Clip("FanAir2", 14).Hover(0, 12).Effect(1, Petals, y: 1.2).Swing(4, Pirouette(2.5, tilt: -10), Impact.Light);
        Bow(Curved, "FanVictory");
    }

    private void DeclareRapier()
    {
        Combo(Straight, 1).Clip("Rapier1", 16).Chain(8).Lunge(2, 0.4).Swing(4, Point(3.1), Impact.Light);
        Combo(Straight, 2).Gains(1).Clip("Rapier2", 17).Chain(9).Lunge(2, 0.4).Swing(4, Point(3.1, tilt: 12), Tap).Swing(7, Warm(Point(3.2, tilt: -8)), Impact.Light);
        Combo(Straight, 3).Gains(1).Clip("Rapier3", 17).Chain(8).Lunge(0, 0.45).Swing(4, Warm(Pirouette(2.9, tilt: 6)), Tap).Swing(7, Arc.Level(3.1) with { Y = 1.3, Flat = 0.2 }, Impact.Light);
        // Each thrust has its own lunge two frames ahead of it. Rose is set directly on the
        // second, because Broad would also widen the thin thrust to 0.4.
        Combo(Straight, 4).Gains(1).Clip("Rapier4", 23).Chain(18).Lunge(2, 0.4).Swing(4, Warm(Point(3.2, tilt: 6)), Tap, damage: 0.3)
            .Lunge(6, 0.4).Swing(8, Point(3.5) with { Y = 1, Flat = 0.16, Color = Rose }, Impact.Blast).Effect(8, Petals, x: 2.6, y: 1);

        AirAttack(Straight, 1).Gains(1).Clip("RapierAir1", 15).Chain(8).Hover(0, 14).Swing(4, Point(3.1), Tap).Swing(6.5, Warm(Point(3.1, tilt: 8)), Impact.Light);
        AirAttack(Straight, 2).Gains(1).Clip("RapierAir2", 15).Chain(8).Hover(0, 14).Swing(4, Warm(Pirouette(2.9, tilt: 8)), Tap).Swing(6.5, Pirouette(3, tilt: -8), Impact.Light);
        AirAttack(Straight, 3).Clip("RapierAir3", 18).Hover(0, 14).Swing(6, Point(3.2, tilt: -30) with { Flat = 0.16, Color = Rose }, Impact.Heavy.Slamming());

        // The gap of 2 is wider than the fans' 1.1 because the thrusts reach 3.2 and 3.4.
        DashAttack(Straight).Gains(1).Clip("RapierDash", 17).Chain(10).Approach(0, maxDistance: 2.4, gap: 2, frames: 4)
            .Swing(4, Warm(Point(3.2)), Tap).Swing(7, Point(3.4, tilt: -5), Impact.Heavy);
        // The quick thrusts are 2.5 frames apart; the last waits 3.5, which leaves room for the
        // lunge at 15. Its frame, 17.5, is also given to Unleash.
        ChargeAttack(Straight).Gains(1).Clip("RapierCharge", 29).Armor(0, 22).Gather(8).Unleash(17.5)
            .Swing(9, Point(3.4, tilt: 12), Tap).Swing(11.5, Warm(Point(3.4, tilt: -12)), Tap).Swing(14, Point(3.5, tilt: 4), Tap)
            .Lunge(15, 0.6).Swing(17.5, Point(4) with { Y = 1, Flat = 0.16, Color = Rose }, Impact.Blast, damage: 0.46);

        Swap(Straight).Clip("RapierSwap", 15).Chain(9).Effect(1, Petals, y: 1.2).Lunge(2, 0.4).Swing(4, Arc.Down(3) with { Flat = 0.55, Width = 0.22 }, Impact.Heavy);
        Swap(Straight, inAir: true).Clip("RapierAir2", 15).Hover(0, 12).Effect(1, Petals, y: 1.2).Swing(4, Pirouette(3, tilt: -8), Impact.Light);
        Bow(Straight, "RapierVictory");
    }

    private void DeclareGlaive()
    {
        var shove = Impact.Heavy.Pushing(0.5);
        // Soften lasts until frame 11, so both blows, at 7 and 10, fall inside it.
        Combo(Great, 1).Gains(1).Clip("Glaive1", 24).Chain(14).Soften(0, 11).Lunge(4, 0.5).Swing(7, Warm(Windmill(2.6)), Tap, damage: 0.4).Swing(10, Broad(new(2.8, 120, -25)), shove);
        Combo(Great, 2).Gains(1).Clip("Glaive2", 25).Chain(12).Soften(0, 11).Lunge(3, 0.65, frames: 4).Swing(7, Warm(Pirouette(2.8, tilt: -7)), Tap, damage: 0.4).Swing(10.5, Broad(Pirouette(2.9, tilt: 7)), shove);
        // The two slashes are given no impact; the blow that follows them is the Hit at 13, with
        // an area that reaches to both sides. Moving it means moving the effects and the shake on
        // the same frame.
        Combo(Great, 3).Gains(1).Clip("Glaive3", 32).Chain(25).Armor(0, 16).Soften(0, 16).Lunge(3, 0.9, frames: 8).Swing(8, Warm(new(2.6, 220, -50) { Y = 2, Flat = 0.9, Width = 0.26 }), Tap, damage: 0.3)
            .Sound(10, "SwingGreat3").Slash(10.5, Broad(new(2.8, 130, -25) { Y = 1.2 })).Slash(12, Arc.Around(2.8) with { Y = 0.3, Flat = 0.16 })
            .Hit(13, Area.Around(2.95, height: 3), Impact.Heavy.KnockingDown()).Effect(13, Petals, x: 2, y: 0.5).Effect(13, Petals, x: -1.6, y: 0.5).Shake(13);

        AirAttack(Great, 1).Gains(1).Clip("GlaiveAir1", 18).Chain(11).Hover(0, 17).Swing(6, Warm(Windmill(2.6)), Tap).Swing(9, Arc.Down(2.7), Impact.Light);
        AirAttack(Great, 2).Gains(1).Clip("GlaiveAir2", 18).Chain(10).Hover(0, 17).Swing(5.5, Warm(Pirouette(2.7, tilt: 10)), Tap).Swing(8.5, Pirouette(2.8, tilt: -10), Impact.Light);
        AirAttack(Great, 3).Clip("GlaiveAir3", 21).Hover(0, 15).Swing(8, Broad(new(2.8, 220, -80) { Flat = 0.9 }), Impact.Heavy.Slamming());

        DashAttack(Great).Clip("GlaiveDash", 22).Chain(19).Soften(0, 7).Approach(0, maxDistance: 2.2, gap: 1.6, frames: 5).Swing(6, Broad(new(2.7, -28, 120) { Y = 1.3, Flat = 1 }), Impact.Launch);
        // The lunge covers frames 10 to 19 and so carries him through the three twirls at 11, 14
        // and 17, before the final chop at 21.
        ChargeAttack(Great).Gains(1).Clip("GlaiveCharge", 34).Armor(0, 28).Soften(0, 28).Gather(9).Unleash(21).Lunge(10, 0.6, frames: 9)
            .Swing(11, Windmill(2.7), Tap).Swing(14, Warm(Windmill(2.7)), Tap).Swing(17, Windmill(2.7), Tap)
            .Swing(21, Broad(new(3.2, 130, -22)), Impact.Blast, damage: 0.52).Effect(21, Petals, x: 2.4, y: 0.8);

        Swap(Great).Clip("GlaiveSwap", 19).Chain(11).Effect(1, Petals, y: 1.2).Lunge(3, 0.5).Swing(6.5, Broad(new(2.8, 150, -25)), Impact.Heavy);
        // Plays the clip of the second air attack in 16 frames instead of 18 and keeps only one
        // turn of the two.
        Swap(Great, inAir: true).Clip("GlaiveAir2", 16).Hover(0, 13).Effect(1, Petals, y: 1.2).Swing(5.5, Pirouette(2.8, tilt: -10), Impact.Light);
        Bow(Great, "GlaiveVictory");
    }
}
