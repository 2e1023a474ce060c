/*
 * Writes the normal, air, dash and charge attacks of one hero for his three styles. Declare runs
 * one method per style and then the weapon skills; the helpers of HeroMoves supply category, power
 * and gain, and the chains here add clip, movement and hits. Within a chain the numbers depend on
 * each other: the lunge starts before the swing, and the next attack may chain only after it.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

/// <summary>Upright, with wide clean arcs in an even beat.</summary>
public sealed partial class DavozivMoves() : HeroMoves(1)
{
    private const string DeepBlue = "3f8cff";

    public override string Color => "59d6ff";

    protected override void Declare()
    {
        DeclareSabre();
        DeclareLongSword();
        DeclareGreatSword();
        DeclareWeaponSkills();
    }

    /// <summary>
    /// Gives an arc the heavy look, with just two degrees of flatness: below 0.5 becomes 0.36,
    /// anything else 0.9. It overwrites Flat, Width, Seconds and Color, so a value of one's own has
    /// to be set with "with" on the result, not on the argument.
    /// </summary>
    private static Arc Broad(Arc arc) => arc with { Flat = arc.Flat < 0.5 ? 0.36 : 0.9, Width = 0.42, Seconds = 0.22, Color = DeepBlue };

    /// <summary>
    /// Combo numbers index ComboPowers, which has five entries for this style, four for the long
    /// sword and three for the great sword. A further attack needs a power there first, or the
    /// lookup throws.
    /// </summary>
    private void DeclareSabre()
    {
        Combo(Curved, 1).Clip("Sabre1", 14).Chain(6).Lunge(0, 0.35).Swing(3, Arc.Down(2.1), Impact.Light);
        Combo(Curved, 2).Clip("Sabre2", 14).Chain(6).Lunge(0, 0.35).Swing(3, Arc.Up(2.1), Impact.Light);
        Combo(Curved, 3).Clip("Sabre3", 14).Chain(6).Lunge(0, 0.4).Swing(3, Arc.Level(2.2) with { Y = 0.9 }, Impact.Light);
        Combo(Curved, 4).Clip("Sabre4", 15).Chain(7).Lunge(0, 0.4, frames: 4).Swing(4, new(2.1, 125, -32) { Flat = 0.9, Y = 0.9 }, Impact.Light);
        // The end of the combo: it launches, and chains only at 17 of 19 frames, where the earlier
        // ones chain before half of their clip is over.
        Combo(Curved, 5).Clip("Sabre5", 19).Chain(17).Lunge(2, 0.45).Swing(4, new(2.1, -42, 100) { Flat = 1.1, Y = 1.3, Width = 0.42, Seconds = 0.22 }, Impact.Launch);

        AirAttack(Curved, 1).Clip("SabreAir1", 13).Chain(6).Hover(0, 10).Swing(3, new(2.1, 110, -80), Impact.Light);
        AirAttack(Curved, 2).Clip("SabreAir2", 13).Chain(6).Hover(0, 10).Swing(3, new(2.1, -80, 110), Impact.Light);
        // Two hits in one attack: a light one at 3 with damage 0.4, then the slam at 8. It ends
        // the air series and so has no Chain.
        AirAttack(Curved, 3).Clip("SabreAir3", 16).Hover(0, 11)
            .Swing(3, new(1.9, 170, -150) { X = 0, Flat = 1 }, Impact.Light, damage: 0.4)
            .Swing(8, new(2.2, 140, -85) { Flat = 0.95, Width = 0.42 }, Impact.Heavy.Slamming());

        // The approach takes 4 frames from 0 and the swing comes at 4, so the blow falls as he
        // arrives.
        DashAttack(Curved).Clip("SabreDash", 16).Chain(8).Approach(0, maxDistance: 2, gap: 1.2, frames: 4).Effect(0, "DustDash")
            .Swing(4, Arc.Level(2.3) with { Tilt = 12 }, Impact.Heavy.Pushing(0.5));
        // Each lunge leads its swing by 2 frames, 7 before 9 and 12 before 14. Unleash shares
        // frame 14 with the second, stronger swing and has to move with it.
        ChargeAttack(Curved).Clip("SabreCharge", 26).Armor(0, 20).Gather(8).Unleash(14).Lunge(7, 0.5).Lunge(12, 0.6)
            .Swing(9, Arc.Around(2.4) with { Tilt = 20 }, Impact.Light, damage: 0.35)
            .Swing(14, Arc.Around(2.8) with { Tilt = -10, Width = 0.44 }, Impact.Blast);
    }

    private void DeclareLongSword()
    {
        Combo(Straight, 1).Clip("Sword1", 16).Chain(9).Lunge(2, 0.35).Swing(4, Arc.Thrust(3.1), Impact.Light);
        Combo(Straight, 2).Clip("Sword2", 16).Chain(9).Lunge(2, 0.35).Swing(4, Arc.Level(3) with { Tilt = 6, Flat = 0.25 }, Impact.Light);
        Combo(Straight, 3).Clip("Sword3", 17).Chain(7).Lunge(2, 0.4).Swing(4, Arc.Down(3) with { Flat = 0.5, Width = 0.28 }, Impact.Light);
        // The lunge is twice as long as the 0.4 of the attack before, and starts at 5 so that its
        // dust comes before the thrust at 7.
        Combo(Straight, 4).Clip("Sword4", 22).Chain(19).Lunge(5, 0.8).Effect(5, "DustDash").Swing(7, Arc.Thrust(3.4) with { Y = 0.9, Flat = 0.2, Seconds = 0.22 }, Impact.Blast);

        AirAttack(Straight, 1).Clip("SwordAir1", 14).Chain(8).Hover(0, 11).Swing(4, Arc.Thrust(3) with { Y = 1.15 }, Impact.Light);
        AirAttack(Straight, 2).Clip("SwordAir2", 14).Chain(7).Hover(0, 11).Swing(4, Arc.Level(3) with { Tilt = 8 }, Impact.Light);
        AirAttack(Straight, 3).Clip("SwordAir3", 17).Hover(0, 11).Swing(6, Arc.Thrust(3.1) with { Y = 0.3, Tilt = -30, Flat = 0.2 }, Impact.Heavy.Slamming());

        DashAttack(Straight).Clip("SwordDash", 17).Chain(10).Approach(0, maxDistance: 2.2, gap: 2, frames: 4).Effect(0, "DustDash")
            .Swing(4, Arc.Thrust(3.3) with { Y = 0.85 }, Impact.Heavy);
        // Puts everything into one thrust of reach 5.2, where the other two styles charge up to a
        // second swing. The lunge of a full unit at 9 brings the point further still.
        ChargeAttack(Straight).Clip("SwordCharge", 27).Armor(0, 20).Gather(10).Unleash(11).Lunge(9, 1).Effect(9, "DustDash").Effect(10, "Stab", 2.6, 0.9)
            .Swing(11, Arc.Thrust(5.2) with { Y = 0.9, Flat = 0.18, Seconds = 0.28 }, Impact.Blast);
    }

    private void DeclareGreatSword()
    {
        // The slow clips swing only at frame 7, and push victims by 0.6.
        Combo(Great, 1).Clip("Great1", 24).Chain(15).Soften(0, 8).Lunge(4, 0.5).Swing(7, Broad(new(2.7, -26, 112)), Impact.Heavy.Pushing(0.6));
        Combo(Great, 2).Clip("Great2", 25).Chain(10).Soften(0, 8).Lunge(4, 0.6).Swing(7, Broad(new(2.7, 125, -28)), Impact.Heavy.Pushing(0.6)).Effect(8, "DustLand", x: 2);
        // Uses Sound, Slash and Hit in place of Swing, because two slashes, at 9.4 and 10.9,
        // belong to one hit at 12. The hit reaches 2.95, a little beyond the drawn 2.8, and on
        // both sides.
        Combo(Great, 3).Clip("Great3", 31).Chain(27).Armor(0, 16).Soften(0, 16).Lunge(4, 0.7, frames: 8)
            .Sound(10, "SwingGreat3").Slash(9.4, Broad(new(2.7, 140, -28))).Slash(10.9, Broad(Arc.Around(2.8)) with { Y = 0.25, Flat = 0.16 })
            .Hit(12, Area.Around(2.95, height: 3), Impact.Heavy.KnockingDown()).Effect(12, "Shockwave", x: 1.2).Sound(12, "Quake1").Shake(12);

        AirAttack(Great, 1).Clip("GreatAir1", 17).Chain(10).Hover(0, 14).Swing(6, Broad(Arc.Level(2.7)), Impact.Light);
        AirAttack(Great, 2).Clip("GreatAir2", 17).Chain(9).Hover(0, 14).Swing(6, Broad(new(2.6, -70, 105)), Impact.Light);
        AirAttack(Great, 3).Clip("GreatAir3", 20).Hover(0, 11).Swing(7, Broad(new(2.7, 130, -80)), Impact.Heavy.Slamming());

        // Stops at a gap of 1.6, well within the arc's reach of 2.6.
        DashAttack(Great).Clip("GreatDash", 22).Chain(19).Soften(0, 7).Approach(0, maxDistance: 2, gap: 1.6, frames: 5).Effect(0, "DustDash")
            .Swing(6, Broad(new(2.6, -30, 100)) with { Y = 1.3, Flat = 1 }, Impact.Launch);
        // The same pattern as the sabre's charge, only later: lunges at 10 and 15 lead swings at
        // 12 and 17. The armor holds until 26, past both swings.
        ChargeAttack(Great).Clip("GreatCharge", 32).Armor(0, 26).Soften(0, 26).Gather(11).Unleash(17).Lunge(10, 0.4).Lunge(15, 0.5)
            .Swing(12, Broad(Arc.Around(2.9)), Impact.Light, damage: 0.35)
            .Swing(17, Broad(Arc.Around(3.3)) with { Tilt = 6 }, Impact.Blast);
    }
}
