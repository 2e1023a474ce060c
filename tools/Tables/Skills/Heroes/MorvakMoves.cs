/*
 * Fills the skill table of a hero with three weapons by chaining calls on skill builders. Declare
 * runs one method for each weapon and then the weapon skills. Each weapon method covers the same
 * slots: ground combo, air attacks, dash, charge, swaps and victory. Blows are arcs, mostly passed
 * through Claw or Crush for their look, and throws are copies of the shared shots. The first
 * number in Swing, Shoot, Sound or Effect is a frame of the skill, so a blow that moves must take
 * its sounds, effects and lunges along.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

/// <summary>Low and pouncing, with blows in quick pairs. He springs back from his last blows and throws what he holds.</summary>
public sealed partial class MorvakMoves() : HeroMoves(4)
{
    /// <summary>
    /// Splinters ends the flight of the three shots and also marks where the maul strikes, so a new
    /// path changes both.
    /// </summary>
    private const string Pine = "1fae6e", Bone = "efe0bd", Splinters = "Morvak/Splinters";

    private static readonly Shot Hatchet = new("Morvak/Hatchet", Speed: 20) { Radius = 0.5, Frames = 9, EndEffect = Splinters };
    /// <summary>
    /// MaxVictims is cleared here and on the boulder, while the hatchet keeps the default until the
    /// last throw of its charge attack.
    /// </summary>
    private static readonly Shot Javelin = new("Morvak/Javelin", Speed: 28) { X = 0.9, Radius = 0.5, Frames = 6, MaxVictims = null, EndEffect = Splinters };
    /// <summary>
    /// The only shot with an Angle and Gravity: it leaves at an upward slant and is pulled down,
    /// where the others fly straight.
    /// </summary>
    private static readonly Shot Boulder = new("Morvak/Boulder", Speed: 15) { X = 1.5, Y = 0.9, Radius = 0.7, Angle = 14, Gravity = 16, Frames = 14, MaxVictims = null, EndEffect = Splinters };

    public override string Color => "ffb347";

    protected override void Declare()
    {
        DeclareHatchet();
        DeclareJavelin();
        DeclareMaul();
        DeclareWeaponSkills();
    }

    /// <summary>Thin and quick, like the mark of a claw.</summary>
    private static Arc Claw(Arc arc) => arc with { Width = arc.IsMirrored ? arc.Width : 0.24, Color = Pine };

    /// <summary>
    /// Replaces the width, time and colour of the arc it is given, so a blow that wants its own
    /// must set them with a "with" after this call.
    /// </summary>
    private static Arc Crush(Arc arc) => arc with { Width = 0.38, Seconds = 0.22, Color = Pine };

    private static Arc AtShins(double reach) => Arc.Level(reach) with { Y = 0.5, Flat = 0.2 };

    private void DeclareHatchet()
    {
        // Shared by the first combo step and the dash attack, which only lengthens the reach from
        // 2.1 to 2.3.
        var chop = Claw(new(2.1, 100, -36) { Y = 0.85, Flat = 0.7 });
        // The small Chain value here and on step 3 comes one frame after the swing, against 9 and
        // 8 on steps 2 and 4. That is what groups the blows in pairs.
        Combo(Curved, 1).Clip("Hatchet1", 14).Chain(4).Lunge(0, 0.6).Swing(3, chop, Impact.Light);
        Combo(Curved, 2).Clip("Hatchet2", 14).Chain(9).Lunge(0, 0.45).Effect(1, "DustRun").Swing(3, Claw(AtShins(2.2)), Impact.Light);
        Combo(Curved, 3).Clip("Hatchet3", 14).Chain(4).Lunge(0, 0.45).Swing(3, new(2, -25, 75) { Y = 1.1, Width = 0.26, Color = Bone }, Impact.Light);
        Combo(Curved, 4).Clip("Hatchet4", 15).Chain(8).Lunge(0, 0.5, frames: 4).Swing(4, Claw(new(2.1, 190, -30) { Flat = 0.9 }), Impact.Light);
        // The blow rises from -40 to 150 to launch the foe. The hop back starts at frame 7 and
        // takes 7 frames, so the landing dust belongs at 14.
        Combo(Curved, 5).Clip("Hatchet5", 19).Chain(16).Lunge(1, 0.45).Swing(4, Crush(new(2.1, -40, 150) { Flat = 1.05, Y = 1.3 }), Impact.Launch)
            .Lunge(7, -0.5, frames: 7).Effect(14, "DustLand");

        AirAttack(Curved, 1).Clip("HatchetAir1", 13).Chain(6).Hover(0, 10).Swing(3, Claw(new(2.1, 100, -80)), Impact.Light);
        AirAttack(Curved, 2).Clip("HatchetAir2", 13).Chain(6).Hover(0, 10).Swing(3, Claw(new(2.1, -80, 100)), Impact.Light);
        AirAttack(Curved, 3).Clip("HatchetAir3", 16).Hover(0, 11).Swing(7, Crush(new(2.2, 220, -85) { Flat = 0.95 }), Impact.Heavy.Slamming());

        DashAttack(Curved).Clip("HatchetDash", 16).Chain(10).Approach(0, maxDistance: 2.4, gap: 1.2, frames: 4).Effect(0, "DustDash")
            .Swing(4, chop with { Reach = 2.3 }, Impact.Heavy.Pushing(0.2)).Lunge(7, -0.8, frames: 6);
        // Damage is split 0.25 + 0.25 + 0.5 = 1 over throws at frames 9, 13 and 18. Each sound
        // comes one frame before its throw, and Unleash matches the last one.
        ChargeAttack(Curved).Clip("HatchetCharge", 26).Armor(0, 20).Gather(7).Unleash(18).Lunge(3, -1.3, frames: 5)
            .Sound(8, "Throw1").Shoot(9, Hatchet, Impact.Light, damage: 0.25)
            .Sound(12, "Throw2").Shoot(13, Hatchet with { Y = 1.25 }, Impact.Light, damage: 0.25)
            .Sound(17, "Throw1").Shoot(18, Hatchet with { MaxVictims = null }, Impact.Blast, damage: 0.5);

        // Borrows the clip and timing of combo step 4, but reaches 2.5 in place of 2.1 and hits
        // harder.
        Swap(Curved).Clip("Hatchet4", 15).Chain(9).Lunge(0, 0.5, frames: 4).Swing(4, Claw(new(2.5, 190, -30)), Impact.Heavy);
        Swap(Curved, inAir: true).Clip("HatchetAir1", 13).Hover(0, 9).Swing(3, Claw(Arc.Down(2.5)), Impact.Light);
        Victory(Curved, "HatchetVictory");
    }

    private void DeclareJavelin()
    {
        // Claw is applied before the variants are made, so each copy below changes only height and
        // tilt and keeps the colour and width.
        var stab = Claw(Arc.Thrust(3.1) with { Y = 0.75, Tilt = 5 });
        Combo(Straight, 1).Clip("Javelin1", 16).Chain(6).Lunge(2, 0.4).Swing(4, stab, Impact.Light);
        Combo(Straight, 2).Clip("Javelin2", 16).Chain(13).Lunge(0, 0.55, frames: 4).Swing(4, stab with { Y = 0.8, Tilt = -12 }, Impact.Light);
        Combo(Straight, 3).Clip("Javelin3", 17).Chain(5).Lunge(2, 0.4).Effect(2, "DustRun").Swing(4, Claw(AtShins(3)), Impact.Light);
        // The step back is over by frame 4, before the javelin leaves at 5.5, halfway between two
        // frames.
        Combo(Straight, 4).Clip("Javelin4", 22).Chain(19).Lunge(0, -0.7, frames: 4).Sound(4, "Throw2").Shoot(5.5, Javelin, Impact.Blast);

        AirAttack(Straight, 1).Clip("JavelinAir1", 14).Chain(8).Hover(0, 11).Swing(4, stab with { Y = 1.05, Tilt = 0 }, Impact.Light);
        AirAttack(Straight, 2).Clip("JavelinAir2", 14).Chain(7).Hover(0, 11).Swing(4, stab with { Y = 1.6, Tilt = 15 }, Impact.Light);
        AirAttack(Straight, 3).Clip("JavelinAir3", 17).Hover(0, 11).Sound(4, "Throw2").Shoot(5, Javelin with { Angle = -30, Radius = 0.8, Frames = 8 }, Impact.Heavy.Slamming());

        DashAttack(Straight).Clip("JavelinDash", 17).Chain(10).Approach(0, maxDistance: 2.4, gap: 2, frames: 4).Effect(0, "DustDash")
            .Swing(4, Claw(Arc.Thrust(3.3) with { Y = 0.85, Tilt = 8 }), Impact.Heavy);
        // Speed times Frames is 34 * 8 = 272 against 28 * 6 = 168 for the plain javelin, so this
        // one flies about 1.6 times as far.
        ChargeAttack(Straight).Clip("JavelinCharge", 27).Armor(0, 20).Gather(10).Unleash(11).Effect(10, "DustDash").Sound(10, "Throw1").Sound(11, "Gust1")
            .Shoot(11, Javelin with { Speed = 34, Radius = 0.7, Frames = 8 }, Impact.Blast);

        Swap(Straight).Clip("Javelin3", 17).Chain(9).Lunge(2, 0.5).Swing(4, Claw(AtShins(3)), Impact.Heavy);
        Swap(Straight, inAir: true).Clip("JavelinAir1", 14).Hover(0, 9).Swing(4, stab with { Y = 1.05, Tilt = 0 }, Impact.Light);
        Victory(Straight, "JavelinVictory");
    }

    private void DeclareMaul()
    {
        // Swings upward from -24 to 95. Combo step 1, the dash and the charge attack all use it,
        // so a change here reaches all three.
        var heave = Crush(new(2.7, -24, 95) { Flat = 0.85 });
        Combo(Great, 1).Clip("Maul1", 24).Chain(9).Soften(0, 8).Lunge(4, 0.6).Effect(4, "DustRun").Swing(7, heave, Impact.Heavy.Pushing(0.6));
        Combo(Great, 2).Clip("Maul2", 25).Chain(16).Soften(0, 8).Lunge(3, 0.8, frames: 4).Swing(7, Crush(new(2.7, 125, -26) { Flat = 0.85 }), Impact.Heavy.Pushing(0.6))
            .Effect(8, Splinters, x: 1.8, y: 0.2);
        // The two slashes take no impact; the single Hit at frame 12 strikes for both. Its radius
        // of 2.95 lies just outside the drawn ring of 2.8, and Armor and Soften run to 16 to cover
        // it.
        Combo(Great, 3).Clip("Maul3", 31).Chain(27).Armor(0, 16).Soften(0, 16).Lunge(3, 1, frames: 8)
            .Sound(9, "SwingGreat3").Slash(9.4, Crush(new(2.6, 200, -32) { Y = 1.4, Flat = 0.9 })).Slash(10.9, Arc.Around(2.8) with { Y = 0.25, Flat = 0.16 })
            .Hit(12, Area.Around(2.95, height: 3), Impact.Heavy.KnockingDown()).Effect(12, "Shockwave", x: 1.5).Effect(12, Splinters, x: 1.8, y: 0.2).Sound(12, "Quake1").Shake(12);

        AirAttack(Great, 1).Clip("MaulAir1", 17).Chain(10).Hover(0, 14).Swing(6, Crush(Arc.Level(2.7)), Impact.Light);
        AirAttack(Great, 2).Clip("MaulAir2", 17).Chain(9).Hover(0, 14).Swing(6, Crush(new(2.6, -70, 100)), Impact.Light);
        AirAttack(Great, 3).Clip("MaulAir3", 20).Hover(0, 11).Swing(7, Crush(new(2.7, 210, -80) { Flat = 0.9 }), Impact.Heavy.Slamming());

        DashAttack(Great).Clip("MaulDash", 22).Chain(19).Soften(0, 7).Approach(0, maxDistance: 2.2, gap: 1.6, frames: 5).Effect(0, "DustDash")
            .Swing(6, heave with { Y = 1.3, Flat = 1 }, Impact.Launch);
        // The heave strikes at the Unleash frame with 0.35 of the damage, and the boulder follows
        // one frame later.
        ChargeAttack(Great).Clip("MaulCharge", 32).Armor(0, 26).Soften(0, 26).Gather(10).Unleash(12).Swing(12, heave, Impact.Light, damage: 0.35)
            .Effect(12, Splinters, x: 1.6, y: 0.2).Sound(12, "Quake1").Shake(12).Shoot(13, Boulder, Impact.Blast);

        // The clip is given 20 in place of the combo's 25, yet the swing stays at frame 7, so only
        // what follows the blow is shorter.
        Swap(Great).Clip("Maul2", 20).Chain(11).Lunge(3, 0.5).Swing(7, Crush(new(2.7, 125, -26)), Impact.Heavy);
        Swap(Great, inAir: true).Clip("MaulAir1", 15).Hover(0, 11).Swing(6, Crush(Arc.Level(2.7)), Impact.Light);
        Victory(Great, "MaulVictory");
    }
}
