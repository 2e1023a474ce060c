/*
 * Declares the basic attacks, runs, swaps and victories of a hero with three weapon styles, then
 * his weapon skills. Braced sets a clip and its armour, BellStrike adds the show of a hammer blow,
 * and Massive thickens an arc; the attack methods wrap these around a builder and go on chaining
 * on the result. The helpers take frames as plain numbers, so the frame of a blow often stands
 * several times in one statement, and these have to be changed together.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

/// <summary>Planted, with wind-ups under armour that get longer from blow to blow; the ground breaks where they land.</summary>
public sealed partial class DurudMoves() : HeroMoves(2)
{
    private const string Copper = "b4501a";
    /// <summary>
    /// These effects are used by the weapon skills too, so a changed path reaches beyond the basic
    /// attacks.
    /// </summary>
    private const string Tremor = "Durud/Tremor", Upheaval = "Durud/Upheaval", Toll = "Durud/Toll";

    /// <summary>Half of his "Move" clip.</summary>
    private const int StepFrames = 8;

    /// <summary>The frame at which each of his "Victory" clips strikes the ground.</summary>
    private const int VictoryStrike = 28;

    /// <summary>From his feet to the bell of a hammer that lies on the ground.</summary>
    private const double BellDistance = 1.65;

    /// <summary>
    /// Shared by swap, combo, air and dash attacks. Where they need another reach or position they
    /// change a copy, so an edit here reaches all of them except in the values they override.
    /// </summary>
    private static readonly Arc ShieldBash = new(1.9, 70, -70) { X = 0.7, Y = 1, Flat = 0.8, Width = 0.45, Color = Copper };

    public override string Color => "2fd6a0";
    protected override double ComboScale => 1.25;

    protected override void Declare()
    {
        DeclareStances();
        DeclareSickle();
        DeclareSpear();
        DeclareHammer();
        DeclareWeaponSkills();
    }

    /// <summary>
    /// Flat is snapped to one of two values: 0.2 becomes 0.36, while 0.5 and above become 0.9. A
    /// caller that wants another Flat, Width or Seconds has to set it on the result.
    /// </summary>
    private static Arc Massive(Arc arc) => arc with { Flat = arc.Flat < 0.5 ? 0.36 : 0.9, Width = 0.48, Seconds = 0.22 };

    /// <summary>A ground attack whose wind-up and blow are under armour.</summary>
    private static SkillBuilder Braced(SkillBuilder skill, string clip, int frames, int lastHit) => skill.Clip(clip, frames).Armor(0, lastHit + 3);

    /// <summary>
    /// Adds sound, slash, effects and shake but no hit, so the caller has to add one on the same
    /// frame. For a blow at 8 the swing is heard at 6 and drawn from 5.9; a frame below 2.1 would
    /// put that before the start.
    /// </summary>
    private static SkillBuilder BellStrike(SkillBuilder skill, int frame) => skill
        .Sound(frame - 2, "SwingGreat3").Slash(frame - 2.1, Massive(new(2.7, 135, -22)))
        .Effect(frame, Toll, BellDistance, 0.5).Effect(frame, Tremor, BellDistance + 0.7).Sound(frame, "BellToll1", volume: 0.5).Shake(frame);

    /// <summary>The figure picks the idle, run, dash and victory clips by the stance of its weapon.</summary>
    private void DeclareStances()
    {
        // Moving backward is declared once, outside the loop and without a level, while the
        // forward run below gets one entry per style.
        Run(Hero.Speed, stepFrames: StepFrames, category: SkillCategory.MoveBackward);
        foreach (var style in Styles)
        {
            // The level is the style's number, so the numbering of Style decides which run belongs
            // to which weapon.
            Run(Hero.Speed, level: (int)style, stepFrames: StepFrames);

            // Without the common burst of light, which would hide the strike.
            Add(SkillCategory.Victory, 1, style).Class<VictorySkill>().Play(0, AnimationName.VICTORY).Lasts(60)
                .Effect(VictoryStrike, Tremor, x: style switch { Curved => 0.5, Straight => -0.5, _ => BellDistance })
                .Effect(VictoryStrike, Toll, y: 1.6).Sound(VictoryStrike, "BellToll2", volume: 0.6);
        }

        // The ground swaps borrow combo clips but do not go through Braced, so they lack the
        // armour of the combos.
        Swap(Curved).Clip("Sickle2", 16).Chain(9).Lunge(2, 0.5).Swing(4, ShieldBash with { Reach = 2.3, X = 1 }, Impact.Heavy);
        Swap(Straight).Clip("Spear1", 16).Chain(9).Lunge(3, 0.5).Swing(5, Arc.Thrust(3) with { Y = 0.85 }, Impact.Heavy);
        // The hit at 8 repeats the frame given to BellStrike, since that helper only makes the
        // blow seen and heard.
        BellStrike(Swap(Great).Clip("Hammer1", 22).Chain(13).Lunge(5, 0.5), 8).Hit(8, Area.Ahead(2.9, height: 3), Impact.Heavy);
        // The air swaps replay the first air attack of each weapon in fewer frames: 12 instead of
        // 14, 13 instead of 15, and 15 instead of 18.
        Swap(Curved, inAir: true).Clip("SickleAir1", 12).Hover(0, 9).Swing(4, Arc.Down(2.3), Impact.Light);
        Swap(Straight, inAir: true).Clip("SpearAir1", 13).Hover(0, 10).Swing(5, Arc.Thrust(3), Impact.Light);
        Swap(Great, inAir: true).Clip("HammerAir1", 15).Hover(0, 12).Swing(7, Massive(Arc.Down(2.6)), Impact.Light);
    }

    /// <summary>
    /// In these combos the last number given to Braced is the frame of the blow. If the blow moves
    /// and that number does not, the armour may end too early.
    /// </summary>
    private void DeclareSickle()
    {
        Braced(Combo(Curved, 1), "Sickle1", 16, 4).Chain(5).Lunge(2, 0.3).Swing(4, Arc.Down(2.1) with { Width = 0.42 }, Impact.Light);
        Braced(Combo(Curved, 2), "Sickle2", 16, 4).Chain(6).Lunge(1, 0.6).Swing(4, ShieldBash, Impact.Light).Sound(4, "Block1", volume: 0.5);
        // The negative push draws the foe 0.4 closer, which suits the next blow with its reach of
        // only 2.2.
        Braced(Combo(Curved, 3), "Sickle3", 16, 4).Chain(6).Lunge(0, 0.3).Swing(4, new(2.3, 60, -130) { X = 0.9, Y = 0.9, Flat = 0.4, Width = 0.45 }, Impact.Light.Pushing(-0.4));
        // Has no swing to draw; the area of the hit begins 0.8 behind him, so a foe standing right
        // at his feet is struck as well.
        Braced(Combo(Curved, 4), "Sickle4", 18, 6).Chain(8).Hit(6, new(-0.8, 0, 2.2, 1.4), Impact.Light)
            .Effect(6, "DustLand", x: 0.5).Effect(5.5, Tremor, x: 1.4).Sound(6, "LandHeavy2").Shake(6, 0.08);
        // The arc rises from -42 to 95 degrees, in keeping with the launch.
        Braced(Combo(Curved, 5), "Sickle5", 24, 9).Chain(19).Lunge(7, 0.3)
            .Swing(9, new(2.1, -42, 95) { Flat = 1.05, Y = 1.2, Width = 0.46, Seconds = 0.22 }, Impact.Launch).Effect(8.5, Upheaval, x: 1.7).Sound(9, "Quake2", volume: 0.5);

        AirAttack(Curved, 1).Clip("SickleAir1", 14).Chain(7).Hover(0, 11).Swing(4, new(2.1, 110, -70), Impact.Light);
        AirAttack(Curved, 2).Clip("SickleAir2", 14).Chain(7).Hover(0, 11).Swing(4, ShieldBash with { Reach = 2.1, Flat = 1 }, Impact.Light);
        // He strikes in the air, so the tremor is a ground effect, three frames after the blow.
        // The last air attacks of spear and hammer keep the same delay.
        AirAttack(Curved, 3).Clip("SickleAir3", 18).Hover(0, 11).Swing(6, new(2.2, 135, -90) { Flat = 0.95, Width = 0.46 }, Impact.Heavy.Slamming()).GroundEffect(9, Tremor, x: 1.8);

        // The approach ends on frame 4, together with the swing; its gap of 1.1 lies within the
        // reach of 2.2.
        Braced(DashAttack(Curved), "SickleDash", 18, 4).Chain(10).Approach(0, maxDistance: 2, gap: 1.1, frames: 4).Effect(0, "DustDash")
            .Swing(4, ShieldBash with { Reach = 2.2, X = 0.9 }, Impact.Heavy.Pushing(0.5)).Sound(4, "Block2", volume: 0.6);
        // The first blow pulls foes in for the second: one at 3 is drawn to about 2.1, inside the
        // area of 2.3.
        Braced(ChargeAttack(Curved), "SickleCharge", 31, 19).Gather(9).Unleash(19)
            .Swing(10, Arc.Around(3) with { Y = 0.8, Width = 0.42 }, Impact.Heavy.Pushing(-0.9), damage: 0.35)
            .Hit(19, Area.Around(2.3), Impact.Heavy.Stunning(1)).Effect(18.5, Upheaval, x: 1.6).Effect(18.5, Upheaval, x: -1.6).Sound(19, "Quake1").Shake(19);
    }

    private void DeclareSpear()
    {
        Braced(Combo(Straight, 1), "Spear1", 18, 5).Chain(8).Lunge(3, 0.3).Swing(5, Arc.Thrust(3.1) with { Y = 0.85 }, Impact.Light);
        Braced(Combo(Straight, 2), "Spear2", 18, 5).Chain(9).Lunge(3, 0.35).Swing(5, Arc.Thrust(3.1) with { Y = 0.8, Tilt = -10, Color = Copper }, Impact.Light);
        Braced(Combo(Straight, 3), "Spear3", 19, 6).Chain(9).Lunge(3, 0.4).Swing(6, new(3, 110, -30) { Flat = 0.6, Y = 0.9, Width = 0.3 }, Impact.Light)
            .Effect(6, Tremor, x: 2.3).Sound(6, "LandHeavy2", volume: 0.7);
        // The lunge starts two frames before the thrust, and the armour runs to 14, so both are
        // covered.
        Braced(Combo(Straight, 4), "Spear4", 27, 11).Chain(22).Lunge(9, 0.7).Effect(9, "DustDash")
            .Swing(11, Arc.Thrust(3.4) with { Y = 0.8, Flat = 0.24, Seconds = 0.22 }, Impact.Blast).Effect(10, Tremor, x: 1.4).Effect(11, Upheaval, x: 2.8).Sound(11, "Quake2", volume: 0.5);

        AirAttack(Straight, 1).Clip("SpearAir1", 15).Chain(8).Hover(0, 12).Swing(5, Arc.Thrust(3) with { Y = 1.1 }, Impact.Light);
        AirAttack(Straight, 2).Clip("SpearAir2", 15).Chain(8).Hover(0, 12).Swing(5, Arc.Thrust(3) with { Y = 0.8, Tilt = -14, Color = Copper }, Impact.Light);
        AirAttack(Straight, 3).Clip("SpearAir3", 19).Hover(0, 12).Swing(7, Arc.Thrust(3.1) with { Y = 0, Tilt = -36, Flat = 0.2 }, Impact.Heavy.Slamming()).GroundEffect(10, Tremor, x: 2.4);

        // The spear has no dash attack: a dash runs straight into the combo.
        Braced(ChargeAttack(Straight), "SpearCharge", 31, 18).Gather(11).Unleash(17).Sound(12, "Quake1").Shake(12)
            .Effect(11.5, Upheaval, x: 1.9).Hit(12, Area.Ahead(2.7), Impact.Light, damage: 0.3)
            .Effect(14, Upheaval, x: 3.2).Effect(16, Upheaval, x: 4.5).Hit(17, Area.Ahead(5.3), Impact.Blast);
    }

    /// <summary>
    /// Soften ends where the armour from Braced does, three frames after the blow: 11 for a blow at
    /// 8, 18 for one at 15. Moving a blow means changing its frame in Braced, Soften, BellStrike
    /// where used, and the hit.
    /// </summary>
    private void DeclareHammer()
    {
        BellStrike(Braced(Combo(Great, 1), "Hammer1", 26, 8).Soften(0, 11).Chain(12).Lunge(5, 0.4), 8).Hit(8, Area.Ahead(2.9, height: 3), Impact.Heavy.Pushing(0.5));
        Braced(Combo(Great, 2), "Hammer2", 26, 8).Soften(0, 11).Chain(12).Lunge(5, 0.5).Swing(8, Massive(Arc.Around(2.8)) with { Y = 0.9, Color = Copper }, Impact.Heavy.Pushing(-0.3));
        // The area reaches to both sides, so the ground also breaks behind him, at -2.2. The
        // effects start half a frame before the hit.
        BellStrike(Braced(Combo(Great, 3), "Hammer3", 36, 15).Soften(0, 18).Chain(30).Lunge(12, 0.3), 15).Hit(15, Area.Around(2.95, height: 3), Impact.Heavy.KnockingDown())
            .Effect(14.5, Upheaval, x: 2.5).Effect(14.5, Upheaval, x: -2.2).Effect(14.5, Tremor, x: -1).Sound(15, "Quake1");

        AirAttack(Great, 1).Clip("HammerAir1", 18).Chain(10).Hover(0, 14).Swing(7, Massive(new(2.7, 120, -55)), Impact.Light);
        // Swings upwards, from -70 to 100, after the downward stroke of the first air attack.
        AirAttack(Great, 2).Clip("HammerAir2", 18).Chain(10).Hover(0, 14).Swing(7, Massive(new(2.6, -70, 100)) with { Color = Copper }, Impact.Light);
        AirAttack(Great, 3).Clip("HammerAir3", 21).Hover(0, 12).Swing(8, Massive(new(2.7, 135, -85)), Impact.Heavy.Slamming())
            .Sound(8, "BellToll1", volume: 0.5).GroundEffect(11, Tremor, x: 2);

        // Flat is set after Massive, which would have left 0.9 instead of 1. The approach ends at
        // 5, one frame before the blow.
        Braced(DashAttack(Great), "HammerDash", 23, 6).Soften(0, 9).Chain(19).Approach(0, maxDistance: 2, gap: 1.6, frames: 5).Effect(0, "DustDash")
            .Swing(6, Massive(new(2.6, -30, 100)) with { Y = 1.3, Flat = 1 }, Impact.Launch).Effect(5.5, Upheaval, x: 2);
        // Unleash, BellStrike and the hit share frame 17. The outer upheavals at 3.1 and -3.1 lie
        // within the area of 3.8.
        BellStrike(Braced(ChargeAttack(Great), "HammerCharge", 38, 17).Soften(0, 20).Gather(15).Unleash(17), 17).Hit(17, Area.Around(3.8, height: 3), Impact.Heavy.Stunning(1.2))
            .Effect(16.5, Upheaval, x: 3.1).Effect(16.5, Upheaval, x: -3.1).Effect(16.5, Tremor, x: -1.6).Effect(17, "Shockwave").Sound(17, "Quake1");
    }
}
