/*
 * Writes the timelines of this heroine's twelve weapon skills, four for each of three styles.
 * DeclareWeaponSkills creates each builder with its power and costs, then passes it to one method
 * that adds clip, protection, movement, effects and hits by frame. Many skills strike lightly
 * several times to hold or gather foes and finish with one heavier hit. The effects do not follow
 * the hits by themselves, so a loop that places effects and the hit that goes with it must be
 * changed together.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

public sealed partial class DazaveMoves
{
    /// <summary>
    /// The backdrop of all three aether skills, each of which starts it at frame 0.
    /// </summary>
    private const string Evening = "Dazave/Evening";

    /// <summary>Reaches below her, because she may be in the air.</summary>
    private static readonly Area WholeView = new(-7.5, -4, 7.5, 6);

    /// <summary>
    /// The skills with several hits call Gains again with 1 or 2, in place of the 4 that
    /// WeaponSkill sets, while those with a single hit keep the 4. The skills that cost aether keep
    /// their gain of 0.
    /// </summary>
    private void DeclareWeaponSkills()
    {
        PetalCut(WeaponSkill(Curved, 1, power: 2, cooldown: 5).Gains(2));
        Whirl(WeaponSkill(Curved, 2, power: 2.6, cooldown: 8).Gains(1));
        Gust(WeaponSkill(Curved, 3, power: 1.8, cooldown: 9));
        ThousandPetals(WeaponSkill(Curved, 4, power: 5.8, cooldown: 18, aether: 60));

        Lunge(WeaponSkill(Straight, 1, power: 2.4, cooldown: 5).Gains(2));
        BlindingLantern(WeaponSkill(Straight, 2, power: 1.8, cooldown: 11));
        TwinFlames(WeaponSkill(Straight, 3, power: 3.2, cooldown: 10).Gains(2));
        GrandWaltz(WeaponSkill(Straight, 4, power: 6.4, cooldown: 20, aether: 60));

        WideArc(WeaponSkill(Great, 1, power: 2.8, cooldown: 7).Gains(2));
        Sunwheel(WeaponSkill(Great, 2, power: 3.6, cooldown: 12).Gains(1));
        Vault(WeaponSkill(Great, 3, power: 2.6, cooldown: 7));
        Festival(WeaponSkill(Great, 4, power: 7, cooldown: 22, aether: 70));
    }

    /// <summary>
    /// Takes the pull as a positive number and negates it, since a negative stagger distance moves
    /// victims closer: DrawingIn(0.7) staggers by -0.7.
    /// </summary>
    private static Impact DrawingIn(double distance) => Flurry with { Reaction = Reactions.Stagger(-distance, seconds: 0.5, isHard: true) };

    private static void PetalCut(SkillBuilder skill)
    {
        // A template for both shots. The second is a copy that flies higher and for one frame
        // more, so other changes here apply to both.
        var blossom = new Shot("Dazave/Blossom", Speed: 15) { X = 0.7, Y = 0.9, Radius = 0.7, Frames = 11, MaxVictims = null, EndEffect = Petals };
        skill.Clip("PetalCut", 19).Chain(12).Armor(0, 12)
            .Sound(2, "SwingCurved1").Slash(2, Arc.Down(1.7)).Shoot(4, blossom, Tap)
            .Sound(6, "SwingCurved3").Slash(5.5, Warm(Arc.Up(1.7))).Shoot(8, blossom with { Y = 1.4, Frames = 12 }, Impact.Heavy);
    }

    private static void Whirl(SkillBuilder skill)
    {
        skill.Clip("Whirl", 27).Chain(22).Immune(0, 23).Effect(2, "Dazave/Whirl", follows: true).Sound(2, "Gust1");
        // Lunges of 4 frames start at 3, 7, 11 and 15, so they join without a pause and carry her
        // 4.4 units. Each swing comes one frame after its lunge starts. Pinning keeps victims from
        // being knocked out of the next turn, and the tilt changes sign each time.
        for (var turn = 0; turn < 4; turn++)
            skill.Lunge(3 + 4 * turn, 1.1, frames: 4).Swing(4 + 4 * turn, Pirouette(2.2, tilt: turn % 2 == 0 ? 12 : -12) with { Width = 0.2 }, Pinning);
        // Comes 4 frames after the last turn's swing at 16, in the same beat, and still within the
        // immunity that ends at 23.
        skill.Swing(20, Broad(Pirouette(2.6, tilt: 0)), Impact.Heavy, damage: 0.32);
    }

    /// <summary>The effect's clip moves the whirlwind as fast as the invisible shot.</summary>
    private static void Gust(SkillBuilder skill) => skill.Clip("Gust", 23).Chain(14).Armor(0, 14).Sound(5, "Gust2").Slash(5, Warm(new(1.9, -50, 100))).Effect(7, "Dazave/Gust", x: 1.1)
        .Shoot(7, new("MeleeProjectile", Speed: 8) { X = 1.1, Y = 1.25, Radius = 1.1, Frames = 18, MaxVictims = null }, Impact.Launch with { HitStop = 0 });

    /// <summary>
    /// Hits at 10, 13 and so on to 28, seven times, pinning foes until the blast at 35. The leap
    /// hangs from 13 to 38, so she strikes from the air, which is why the area must reach below
    /// her.
    /// </summary>
    private static void ThousandPetals(SkillBuilder skill) => skill.Clip("ThousandPetals", 50).Immune(0, 56).Unleash(35).Effect(0, Evening).Effect(0, "Dazave/Bloom", y: 2.9).Sound(0, "Chant")
        .Leap(5, height: 1.7, distance: 0, up: 8, down: 6, hang: 25).Sound(8, "Gust1").Sound(20, "Gust2").Hit(10, WholeView, Pinning, frames: 19, every: 3)
        .Effect(35, "Dazave/PetalStorm", y: 1.2).Sound(35, "ShatterLarge1").Hit(35, WholeView, Impact.Blast.KnockingDown(2.5), damage: 0.44);

    /// <summary>
    /// The approach ends as the first thrust begins at 5. The third thrust reaches 4.6 instead of
    /// 3.2, so it still finds foes that the first two have moved.
    /// </summary>
    private static void Lunge(SkillBuilder skill) => skill.Clip("LungeFlurry", 21).Chain(15).Armor(0, 15)
        .Approach(1, maxDistance: 3.6, gap: 1.8, frames: 4).Effect(1, "DustDash").Sound(1, "Dash2")
        .Swing(5, Point(3.2, tilt: -8), Tap).Swing(7.5, Warm(Point(3.2, tilt: 10)), Tap)
        .Effect(10, "Dazave/Needle", x: 2.6, y: 1).Swing(11, Point(4.6) with { Y = 1, Color = Rose }, Impact.Heavy, damage: 0.5);

    /// <summary>
    /// The kindling fills the first 7 frames as a warning, the flash follows at 7.5 and the stun at
    /// 9. The box runs from -3.6 to 4.6, so foes behind her are stunned as well.
    /// </summary>
    private static void BlindingLantern(SkillBuilder skill) => skill.Clip("BlindingLantern", 23).Chain(16).Armor(0, 16).Sound(0, "Lantern1").EffectOn(0, "Dazave/Kindle", "Shield", frames: 7)
        .Effect(7.5, "Dazave/Flash", x: 0.5, y: 1.8).Sound(7.5, "Light").Hit(9, new(-3.6, 0, 4.6, 4.5), Impact.Heavy.Stunning(2));

    private static void TwinFlames(SkillBuilder skill)
    {
        // Both flames share speed and size and differ in effect, start and impact.
        var flame = new Shot("Dazave/RoseFlame", Speed: 10) { X = 0.5, Y = 1.15, Radius = 0.9, Frames = 20, MaxVictims = null, EndEffect = "Dazave/Embers" };
        // The flames leave at 2 and 3.5, before the lunge of -3 carries her backward from frame 4.
        // It takes 10 frames, so the dust at 14 marks its end.
        skill.Clip("TwinFlames", 23).Chain(16).Immune(0, 16).Sound(1, "Flame1").Effect(2, "Dazave/Embers", x: 0.7, y: 1.15)
            .Shoot(2, flame, Tap).Shoot(3.5, flame with { Effect = "Dazave/AmberFlame" }, Impact.Heavy with { HitStop = 0 })
            .Sound(4, "Jump2").Lunge(4, -3, frames: 10).Effect(14, "DustLand");
    }

    private static void GrandWaltz(SkillBuilder skill)
    {
        // Lies 10 frames after the last beat. Sound and slash start 2 frames earlier, so that the
        // stroke is seen to cause the launch.
        const int Finale = 37;
        skill.Clip("GrandWaltz", 52).Immune(0, 58).Unleash(Finale).Effect(0, Evening).Effect(0, "Dazave/Ballroom").Sound(0, "Chant");
        // The beats are 9 frames apart, and each pulls twice, at the beat and 4.5 later. This
        // makes an even row of pulls at 9, 13.5, 18, 22.5, 27 and 31.5.
        foreach (var (index, beat) in new[] { 9, 18, 27 }.Index())
        {
            // Slash and ground effect start 2 frames and 1 frame ahead of the hit. The two pulls
            // of a beat add up to 1 unit, the stronger one on the beat.
            skill.GroundEffect(beat - 1, "Dazave/Beat").Sound(beat, $"Lantern{1 + index % 2}").Slash(beat - 2, Pirouette(3.2, tilt: index % 2 == 0 ? 8 : -8))
                .Hit(beat, WholeView, DrawingIn(0.7)).Hit(beat + 4.5, WholeView, DrawingIn(0.3));
        }
        skill.Sound(Finale - 2, "SwingStraight3").Slash(Finale - 2, Broad(new(3, -20, 200) { X = 0, Flat = 1 })).Effect(Finale, "Dazave/Finale").Sound(Finale, "ShatterLarge2")
            .Hit(Finale, WholeView, Impact.Blast with { Reaction = Reactions.Launch(height: 3) }, damage: 0.46);
    }

    /// <summary>
    /// The first turn only taps, for damage 0.4. The second reaches further, 4.4 against 3.8, and
    /// knocks down, so it also catches foes who stood just outside the first.
    /// </summary>
    private static void WideArc(SkillBuilder skill) => skill.Clip("WideArc", 23).Chain(16).Armor(0, 16)
        .Swing(6, Warm(Pirouette(3.8, tilt: -4)) with { Y = 0.9 }, Tap, damage: 0.4).Sound(9, "Gust1").Effect(10, "Dazave/Ribbon", y: 1)
        .Swing(11, Broad(Pirouette(4.4, tilt: 4)) with { Y = 1, Seconds = 0.3 }, Impact.Heavy.KnockingDown(2));

    private static void Sunwheel(SkillBuilder skill)
    {
        // Links the end of the wheel to the explosion: the wheel raises this id and the entries on
        // When.Event(End) answer it.
        const int End = 1;
        var wheel = new Shot("Dazave/Sunwheel", Speed: 6) { X = 1.3, Y = 1.3, Radius = 1.2, Frames = 22, MaxVictims = null, EndEvent = End };
        // The wheel hits again every 4 frames of its flight and moves its victims along by 0.8, so
        // that they are near when it bursts. The burst is a shot of speed 0 and stays in place.
        skill.Clip("Sunwheel", 25).Chain(17).Armor(0, 17).Sound(1, "Flame2").Slash(2.5, Warm(Windmill(1.6)) with { Y = 1.7 }).Slash(6, Windmill(1.6) with { Y = 1.7 })
            .Sound(9, "SwingGreat2").Shoot(11, wheel, Dragging(0.8), every: 4)
            .Sound(When.Event(End), "Explosion1")
            .Shoot(When.Event(End), new("Dazave/AmberFirework", Speed: 0) { X = 0, Y = 0, Radius = 2.2, Frames = 18, MaxVictims = null }, Impact.Heavy.KnockingDown() with { HitStop = 0 }, damage: 0.34);
    }

    private static void Vault(SkillBuilder skill)
    {
        // One frame after the leap ends, at 4 + 8 up + 1 hanging + 5 down = 18. The hit follows at
        // 20, and the slash starts at 16, while she is still falling.
        const int Landing = 19;
        skill.Clip("Vault", 30).Chain(24).Immune(0, 24).Effect(4, Petals, x: 1.5, y: 0.2).Sound(4, "Jump2").Leap(4, height: 2.4, distance: 4.6, up: 8, down: 5, hang: 1)
            .Sound(Landing - 3, "SwingGreat3").Slash(Landing - 3, Broad(new(2.6, 150, -30))).GroundEffect(Landing, "Dazave/Landing").Sound(Landing, "Quake1")
            .Hit(Landing + 1, Area.Around(2.9, height: 2.6), Impact.Heavy.KnockingDown());
    }

    private static void Festival(SkillBuilder skill)
    {
        // The grand firework and its sound start one frame before this, the blast and Unleash on
        // it.
        const int Finale = 38;
        (double X, double Y)[] bursts = [(3, 2.6), (-4, 3.6), (5.8, 4), (-2.2, 1.8), (1.4, 4.6), (-6, 2), (4.6, 1.5), (-1.6, 4.4)];
        skill.Clip("Festival", 54).Immune(0, 60).Unleash(Finale).Effect(0, Evening).Effect(1, "Dazave/Lanterns").Sound(0, "Lantern2").Sound(5, "Mortar1");
        // Eight bursts, from frame 9 to 30 in steps of 3, rose and amber by turns. They are only
        // seen and heard; the damage comes from the hit below.
        foreach (var (index, (x, y)) in bursts.Index())
            skill.Effect(9 + 3 * index, index % 2 == 0 ? "Dazave/RoseFirework" : "Dazave/AmberFirework", x, y).Sound(9 + 3 * index, $"Spark{1 + index % 3}");
        // Hits at 10, 13 and so on to 31, each one frame after a burst. A ninth burst would need 3
        // more frames here and would then come close to the finale.
        skill.Hit(10, WholeView, Pinning, frames: 22, every: 3)
            .Effect(Finale - 1, "Dazave/GrandFirework", y: 3.8).Sound(Finale - 1, "Explosion2").Hit(Finale, WholeView, Impact.Blast.KnockingDown(2.5), damage: 0.44);
    }
}
