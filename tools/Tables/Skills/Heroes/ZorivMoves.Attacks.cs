/*
 * Declares the movement, combo, air, dash, charge and swap skills of a hero who fights in three
 * stances. Small helpers build the arcs: Flown, Wheel, Dart and Orbit give the shape, while
 * Reaping and Reversed alter a finished arc. Others take a skill builder, add effects or blows and
 * hand it on, so they can wrap a chain or stand in its middle. An arc's reach is counted from her
 * and not from its centre, so its radius is the reach less X.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

// Her weapon leaves the hand, so the slashes are centred well ahead of her. In her clips the hand keeps the angle 0,
// which makes "Weapon" read as the direction in which it points and its offset from the hand.
public sealed partial class ZorivMoves
{
    private const string DeepViolet = "8a4fff", Silver = "a9b0e0", BlinkEffect = "Zoriv/Blink";
    private const double ChestHeight = 1.15;

    /// <summary>
    /// With the centre at 1.2, a reach of 2.8 gives a radius of 1.6. Setting a smaller X on the
    /// result makes the slash larger, since the reach stays where it is.
    /// </summary>
    private static Arc Flown(double reach, double from, double to) => new(reach, from, to) { X = 1.2, Y = ChestHeight, Flat = 0.8, Width = 0.3 };

    /// <summary>The weapon spins on the spot, with its rim at the reach.</summary>
    private static Arc Wheel(double reach, double radius) => new(reach, 200, -170) { X = reach - radius, Y = ChestHeight, Flat = 1, Width = 0.4, Seconds = 0.24 };

    private static Arc Dart(double reach) => Arc.Thrust(reach) with { Y = ChestHeight, Flat = 0.1 };

    private static Arc Orbit(double reach) => Arc.Around(reach) with { Y = ChestHeight, Flat = 0.22 };

    /// <summary>
    /// Replaces width, time and colour, even those a Wheel has set. Apply it first and put any
    /// exceptions in a "with" after it.
    /// </summary>
    private static Arc Reaping(Arc arc) => arc with { Width = 0.44, Seconds = 0.24, Color = DeepViolet };

    /// <summary>
    /// Both values are read from the arc passed in, so the swap needs no temporary. A Wheel from
    /// 200 to -170 becomes -170 to 200, the same turn of 370 degrees the other way round.
    /// </summary>
    private static Arc Reversed(Arc arc) => arc with { From = arc.To, To = arc.From };

    /// <summary>
    /// The first flash stays where she left and the second follows her, so the dash reads as a jump
    /// between two places.
    /// </summary>
    private static SkillBuilder Blink(SkillBuilder skill) => skill.Effect(1, BlinkEffect, y: ChestHeight).Effect(4, BlinkEffect, y: ChestHeight, follows: true);

    /// <summary>
    /// The name comes from the number of the style, so renumbering Style would point to other idle
    /// clips. SwapTo and ScatterSparks both depend on it.
    /// </summary>
    private static string IdleOf(Style style) => $"Idle{(int)style}";

    private void DeclareStances()
    {
        // The number of the style selects both the clips and the level of the entries. The ground
        // and air dash share one clip.
        foreach (var style in Styles)
        {
            var level = (int)style;
            Run(Hero.Speed, $"Move{level}", level);
            Blink(Dash(level, $"Dash{level}"));
            Blink(AirDash(level, $"Dash{level}"));
            Victory(style, $"Victory{level}");
        }
        // Stands outside the loop because it names neither a clip nor a level, so one entry is
        // enough.
        Run(Hero.Speed, category: SkillCategory.MoveBackward);
    }

    /// <summary>
    /// Puts the stance's idle clip, the flash and a soft sound on the swap before the caller adds
    /// its clip and blow, so callers must not add them again.
    /// </summary>
    private SkillBuilder SwapTo(Style style, bool inAir = false) =>
        Swap(style, inAir, IdleOf(style)).Effect(0, BlinkEffect, y: ChestHeight).Sound(0, "Teleport1", volume: 0.5);

    private void DeclareMoonBlade()
    {
        Combo(Curved, 1).Clip("Moon1", 14).Chain(9).Lunge(0, 0.3).Swing(3, Flown(2.8, 115, -48), Impact.Light);
        Combo(Curved, 2).Clip("Moon2", 14).Chain(7).Lunge(0, 0.3).Swing(3, Flown(2.8, -48, 110), Impact.Light);
        // The centre lies at 2.9 - 0.8 = 2.1, so the weapon spins in front of her and does not
        // circle her.
        Combo(Curved, 3).Clip("Moon3", 14).Chain(4).Lunge(0, 0.35).Swing(3, Wheel(2.9, radius: 0.8) with { Color = Silver }, Impact.Light);
        Combo(Curved, 4).Clip("Moon4", 15).Chain(5).Lunge(0, 0.35, frames: 4).Swing(4, Flown(3.1, 60, -150) with { X = 1.6, Flat = 0.32, Width = 0.42 }, Impact.Light);
        Combo(Curved, 5).Clip("Moon5", 19).Chain(16).Lunge(2, 0.6).Swing(4, Reaping(Flown(2.8, -75, 100)) with { Y = 1.6, Flat = 1 }, Impact.Launch);

        AirAttack(Curved, 1).Clip("MoonAir1", 13).Chain(6).Hover(0, 10).Swing(3, Flown(2.7, 110, -80), Impact.Light);
        AirAttack(Curved, 2).Clip("MoonAir2", 13).Chain(6).Hover(0, 10).Swing(3, Flown(2.7, -80, 110), Impact.Light);
        // The wheel at frame 3 deals 0.4 of the damage, and the slam at 8 ends the air combo, so
        // there is no Chain.
        AirAttack(Curved, 3).Clip("MoonAir3", 16).Hover(0, 11)
            .Swing(3, Wheel(2.5, radius: 1) with { Y = 1.5, Color = Silver }, Impact.Light, damage: 0.4)
            .Swing(8, Reaping(Flown(2.8, 120, -85)), Impact.Heavy.Slamming());

        DashAttack(Curved).Clip("MoonDash", 16).Chain(8).Approach(0, maxDistance: 2, gap: 1.6, frames: 4).Swing(4, Wheel(2.8, radius: 0.9), Impact.Heavy.Pushing(0.5));
        // Two rings tilted opposite ways, 10 and then -8. Unleash matches the second, and the
        // armour outlasts it by six frames.
        ChargeAttack(Curved).Clip("MoonCharge", 26).Armor(0, 20).Gather(8).Unleash(14)
            .Swing(9, Orbit(2.9) with { Tilt = 10, Color = Silver }, Impact.Light, damage: 0.35)
            .Swing(14, Reaping(Orbit(3.3)) with { Tilt = -8 }, Impact.Blast);

        // Same clip as combo step 3. The centre stays at 3 - 0.9 = 2.1, and only the rim grows.
        SwapTo(Curved).Clip("Moon3", 14).Chain(9).Swing(4, Wheel(3, radius: 0.9), Impact.Heavy);
        SwapTo(Curved, inAir: true).Clip("MoonAir1", 12).Hover(0, 9).Swing(3, Flown(2.7, 110, -80), Impact.Light);
    }

    private void DeclareStormStaff()
    {
        Combo(Straight, 1).Clip("Staff1", 16).Chain(12).Lunge(2, 0.3).Swing(4, Dart(3.7), Impact.Light);
        // Width and colour are set after Reversed, on top of the Wheel's own values.
        Combo(Straight, 2).Clip("Staff2", 16).Chain(9).Lunge(2, 0.35).Swing(4, Reversed(Wheel(3.6, radius: 1.1)) with { Width = 0.25, Color = Silver }, Impact.Light);
        Combo(Straight, 3).Clip("Staff3", 17).Chain(5).Lunge(2, 0.4).Swing(4, Dart(3.9) with { Y = 1.3, Tilt = -24 }, Impact.Light);
        // Discharge puts the bolt's sound and light one frame before the blow, here at 4 and 5, so
        // the frame passed must be at least 1. The lightning is placed at the reach, and the
        // recoil starts after the blow.
        Discharge(Combo(Straight, 4).Clip("Staff4", 20).Chain(17), frame: 5, reach: 5.2).Lunge(6, -0.5, frames: 6);

        AirAttack(Straight, 1).Clip("StaffAir1", 14).Chain(8).Hover(0, 11).Swing(4, Dart(3.6), Impact.Light);
        AirAttack(Straight, 2).Clip("StaffAir2", 14).Chain(7).Hover(0, 11).Swing(4, Reversed(Wheel(3.4, radius: 1.1)) with { Width = 0.25, Color = Silver }, Impact.Light);
        AirAttack(Straight, 3).Clip("StaffAir3", 17).Hover(0, 11).Swing(6, Dart(3.6) with { Y = 0.65, Tilt = -30, Flat = 0.18 }, Impact.Heavy.Slamming());

        DashAttack(Straight).Clip("StaffDash", 17).Chain(10).Approach(0, maxDistance: 2, gap: 2.4, frames: 4).Swing(4, Dart(3.8) with { Y = 0.95 }, Impact.Heavy);
        // The frame given to Discharge must stay equal to Unleash; the thunder sounds on that
        // frame too.
        Discharge(ChargeAttack(Straight).Clip("StaffCharge", 27).Armor(0, 20).Gather(10).Unleash(11), frame: 11, reach: 6.6).Sound(11, "Thunder1", volume: 0.5);

        SwapTo(Straight).Clip("Staff2", 14).Chain(9).Swing(4, Reversed(Wheel(3.6, radius: 1.1)), Impact.Heavy);
        // No blow is declared here, because ScatterSparks adds the class and the shots.
        ScatterSparks(SwapTo(Straight, inAir: true).Clip("StaffScatter", 16).Hover(0, 12));
    }

    /// <summary>The staff stays near her and lightning covers the distance.</summary>
    private static SkillBuilder Discharge(SkillBuilder skill, int frame, double reach) =>
        skill.Sound(frame - 1, "Bolt1").Effect(frame - 1, "Zoriv/Lightning", x: reach, y: ChestHeight).Swing(frame, Dart(reach) with { Color = DeepViolet, Seconds = 0.24 }, Impact.Blast);

    private void DeclareScythe()
    {
        // X is drawn in from 1.2 to 0.9, which widens the radius from 2.1 to 2.4 at the same
        // reach.
        Combo(Great, 1).Clip("Scythe1", 24).Chain(16).Soften(0, 8).Lunge(4, 0.45).Swing(7, Reaping(Flown(3.3, 125, -38)) with { X = 0.9 }, Impact.Heavy.Pushing(0.6));
        Combo(Great, 2).Clip("Scythe2", 28).Chain(12).Soften(0, 11).Lunge(7, 0.55).Swing(10, Wheel(3.4, radius: 1.2) with { Y = 1.25, Color = Silver }, Impact.Heavy.Pushing(0.4));
        // The slashes only draw the two turns. The one Hit at frame 10 does the damage, over a
        // circle slightly wider than both.
        Combo(Great, 3).Clip("Scythe3", 29).Chain(24).Armor(0, 14).Soften(0, 14).Lunge(3, 0.6, frames: 7)
            .Sound(8, "SwingGreat3").Slash(7.6, Reaping(Orbit(3.4)) with { Y = 0.95 }).Slash(10.5, Orbit(3.1) with { Y = 0.8, Color = Silver })
            .Hit(10, Area.Around(3.55, height: 2.6), Impact.Heavy.KnockingDown()).Sound(10, "Gust1");

        AirAttack(Great, 1).Clip("ScytheAir1", 17).Chain(10).Hover(0, 14).Swing(6, Reaping(Flown(3.2, 125, -70)) with { X = 1 }, Impact.Light);
        AirAttack(Great, 2).Clip("ScytheAir2", 17).Chain(9).Hover(0, 14).Swing(6, Wheel(3.2, radius: 1.2) with { Color = Silver }, Impact.Light)
            .Class<JumpAttackSkill>(new JumpAttackSkill.JumpAttackInfo { charge = 2 }); // Also pays for the third, whose class spends no charge.
        // Passed on bare, since ChargedReaping sets the class, the clips and the blows of its
        // phases.
        ChargedReaping(AirAttack(Great, 3));

        DashAttack(Great).Clip("ScytheDash", 22).Chain(19).Soften(0, 7).Approach(0, maxDistance: 2, gap: 1.8, frames: 5)
            .Swing(6, Reaping(Flown(3, -50, 100)) with { X = 0.9, Y = 1.4, Flat = 0.9 }, Impact.Launch);
        // The wheel moves outward between the blows, from a centre at 3.7 - 1.2 = 2.5 to one at
        // 4.5 - 1.3 = 3.2.
        ChargeAttack(Great).Clip("ScytheCharge", 32).Armor(0, 26).Soften(0, 26).Gather(11).Unleash(17).Sound(10, "Throw1")
            .Swing(12, Wheel(3.7, radius: 1.2) with { Y = 1.3, Color = Silver }, Impact.Light, damage: 0.35)
            .Swing(17, Reaping(Wheel(4.5, radius: 1.3)) with { Y = 1.3 }, Impact.Blast);

        SwapTo(Great).Clip("Scythe1", 19).Chain(12).Swing(7, Reaping(Flown(3.3, 125, -38)) with { X = 0.9 }, Impact.Heavy);
        SwapTo(Great, inAir: true).Clip("ScytheAir2", 14).Hover(0, 11).Swing(6, Reaping(Wheel(3.2, radius: 1.2)), Impact.Light);
    }

    /// <summary>A tap cuts once. While the button is held she hangs in the air, and the release spins the scythe before a wider cut.</summary>
    private static void ChargedReaping(SkillBuilder skill)
    {
        // The charge glow runs from frame 4 for 16 - 4 = 12 frames, so it ends with the longest
        // charge. The flash at frame 9 shows that the threshold is reached.
        const int Threshold = 9, MaxCharge = 16;
        var charge = new ChargeSkill.Info
        {
            inputType = nameof(ChargeSkill.InputType.NormalAttack), threshold = Threshold, releaseAfterMaxChargeTime = true, maxChargeTime = MaxCharge,
            extraChannelingInstant = 15, extraChannelingCharged = 19, extraLifetime = 20,
        };
        // Used by both releases. The charged one raises the reach to 4.2 while X stays 1, so the
        // radius grows from 2.2 to 3.2.
        var cut = Reaping(Flown(3.2, 135, -85)) with { X = 1, Flat = 0.9 };
        // Phases are told apart by their order: the hold, the tap, then the charged release.
        // Frames start again from 0 in each, so the swing at 3 is counted from the release.
        skill.Class<Character3Style3AirCombo>(charge).Clip("ScytheAirHold", 20).Hover(0, MaxCharge + 2)
            .EffectOn(4, "Charge", "Weapon", MaxCharge - 4).Sound(4, "Charge", volume: 0.5).Effect(Threshold, BlinkEffect, y: 2.4, follows: true)
            .NextPhase().Play(0, "ScytheAir3").Hover(0, 7).Swing(3, cut, Impact.Heavy.Slamming())
            .NextPhase().Play(0, "ScytheAirCharged").Hover(0, 12)
            .Swing(3, Wheel(3.8, radius: 1.8) with { Y = 0.6, Color = Silver }, Impact.Light, damage: 0.6)
            .Swing(8, cut with { Reach = 4.2, Y = 0.6, Flat = 1 }, Impact.Blast.Slamming(), damage: 1.2);
    }
}
