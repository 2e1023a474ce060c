/*
 * Declares the special skills her weapons lend, one method each, on a builder handed in by the
 * caller. Simple ones are timed by frame alone. Others hand an Info to a skill class and react to
 * its events through When.Event, so the id in the Info and the id in the handler must agree.
 * Entries at When.Manual have no frame of their own and mostly carry a tag. Sparks and pages are
 * copies of SparkShot, so a change to it reaches several skills.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Tables;

public sealed partial class ZorivMoves
{
    private static readonly Shot SparkShot = new("Zoriv/Spark", Speed: 22) { Y = ChestHeight, Radius = 0.45, Frames = 12, EndEffect = "Zoriv/Burst" };

    /// <summary>
    /// The slash at frame 3 only draws the cut; the flying crescent at 5 carries the impact.
    /// </summary>
    private static void SickleMoon(SkillBuilder skill) => skill.Clip("SickleMoon", 16).Chain(10).Armor(0, 10).Slash(3, Flown(2.2, -70, 100)).Sound(3, "SwingCurved2").Sound(5, "Shard1")
        .Shoot(5, new("Zoriv/SickleMoon", Speed: 17) { X = 0.8, Y = 1.25, Radius = 1, Frames = 14, MaxVictims = null, EndEffect = "Zoriv/Burst" }, Impact.Heavy);

    private static void Eclipse(SkillBuilder skill)
    {
        // Spans 0.9 to 5.1 across and 0 to 4 in height, so its middle is at x 3 and y 2, where
        // both effects are placed. Move the three together.
        var shadow = new Area(0.9, 0, 5.1, 4);
        // Light pulses from frame 8 come before the burst at 21, which strikes the same area and
        // stuns.
        skill.Clip("Eclipse", 26).Chain(22).Armor(0, 22).Sound(2, "Shadow").Effect(2, "Zoriv/Eclipse", x: 3, y: 2).Hit(8, shadow, Pinning, frames: 8, every: 5)
            .Sound(21, "ShatterLarge1").Effect(21, "Zoriv/Corona", x: 3, y: 2).Hit(21, shadow, Impact.Heavy.Stunning(1.6), damage: 0.6);
    }

    /// <summary>Without a direction she rises and takes her victims along.</summary>
    private void GlidingDash(SkillBuilder skill)
    {
        const int Start = 4, Frames = 9;
        // Start and Frames feed the class as well as the sounds, slash and hits below, so the
        // picture keeps pace with the movement.
        var info = new Character3Skill3Level1.Info { activeFrame = Start, duration = Frames, distance = 5.5f };
        // The ids are read from the Info, so the two branches listen for just what the class is
        // set to raise.
        var (up, sideways) = (When.Event(info.upwardEventId), When.Event(info.leftRightEventId));
        // A reach equal to the radius puts the centre of the wheel at 0, on her, to match the area
        // of 1.6 for the sideways hit. Only the branch whose event arrives plays: the glide
        // strikes along its way, the rise leaps and launches.
        skill.Class<Character3Skill3Level1>(info).Clip("GlidingDash", 17).Chain(14).Immune(0, 17).Afterimages(Hero.Folder, "GlidingDash", Start + Frames)
            .Effect(Start, BlinkEffect, y: ChestHeight).Sound(Start, "Gust2").Slash(Start, Wheel(1.6, radius: 1.6) with { Y = 1.5, Seconds = 0.35 })
            .Hit(sideways, Area.Around(1.6, height: 2.6), Impact.Heavy.Pushing(0.3) with { HitStop = 0 }, damage: 1, Frames)
            .Play(up, "GlidingRise").Leap(up, height: 2.8, distance: 0, up: 8, down: 9, hang: 6).Hit(up, Area.Around(1.9, height: 2.6), Impact.Launch, damage: 1, frames: 4);
    }

    private static void ReadersMark(SkillBuilder skill)
    {
        // The skill lasts 12 + 90 = 102 frames, the flight and the mark together. MarkFrames also
        // sets the time for the teleport, so the mark is shown as long as it can be used.
        const int Marked = 1, Flight = 12, MarkFrames = 90;
        // The shot raises Marked when it ends, and only then do the curse sound and the mark
        // appear.
        skill.Instant().Class<Character3Skill4Level1Phase1>(new Character3Skill4Level1Phase1.Info { teleportDuration = MarkFrames }).Lasts(Flight + MarkFrames)
            .Sound(0, "Pages1").Effect(0, BlinkEffect, x: 0.8, y: ChestHeight)
            .Shoot(1, SparkShot with { Effect = "Zoriv/Pages", Speed = 18, Radius = 0.6, Frames = Flight, EndEvent = Marked }, Impact.Heavy.Stunning(1.2))
            .Sound(When.Event(Marked), "Curse1").Stand(When.Event(Marked), "Zoriv/Mark", x: 0, y: 0, MarkFrames);
    }

    private static void BlinkToMark(SkillBuilder skill)
    {
        const int Leaves = 1, Arrives = 2;
        // The class raises Leaves and Arrives, which place one flash at each end of the jump. She
        // turns to the enemy on arrival, so that the cut at frame 7 points the right way.
        var info = new Character3Skill4Level1Phase2.Info { activeFrame = 2, offset = Units.Point(1.8, -0.5), startEvent = Leaves, endEvent = Arrives };
        skill.Class<Character3Skill4Level1Phase2>(info).Clip("BlinkToMark", 18).Chain(12).Immune(0, 16).Unleash(7)
            .Effect(When.Event(Leaves), BlinkEffect, y: ChestHeight).Sound(When.Event(Leaves), "Teleport2")
            .FaceEnemy(When.Event(Arrives)).Effect(When.Event(Arrives), BlinkEffect, y: ChestHeight, follows: true)
            .Swing(7, Reaping(Flown(2.8, 115, -48)), Impact.Heavy);
    }

    private static void Spark(SkillBuilder skill) => skill.Clip("Spark", 12).Chain(7).Sound(3, "Spark1").Shoot(3, SparkShot, Impact.Heavy).Lunge(3, -0.6, frames: 5);

    private static void ChainOfPages(SkillBuilder skill)
    {
        // The shots leave at frames 5, 8, 11 and 14. The chain sound at 14 is a fixed number that
        // fits the last of them, so another count of links needs it moved, and perhaps Chain and
        // Armor too.
        const int Links = 4;
        var pages = SparkShot with { Effect = "Zoriv/Pages", Speed = 15, Radius = 0.7, Frames = 17, MaxVictims = null };
        skill.Clip("ChainOfPages", 22).Chain(17).Armor(0, 17).Sound(3, "Pages2").Sound(14, "Chain1");
        // Heights alternate between 1 and 1.4. Only the last link stuns; the earlier ones pin.
        for (var link = 0; link < Links; link++)
            skill.Shoot(5 + 3 * link, pages with { Y = link % 2 == 0 ? 1 : 1.4 }, link == Links - 1 ? Impact.Heavy.Stunning(1.4) : Pinning);
    }

    /// <summary>The power is that of eight shots, or a bonus to each hit would double it.</summary>
    private static void CallRaven(SkillBuilder skill)
    {
        const int StayFrames = 360, ShotEvent = 1;
        // Used for both the burst and the raven, so that it appears out of its own cloud.
        const double X = -0.9, Y = 2.6;
        var info = new Character3Skill3Level2.Info
        {
            delay = 4, recovery = 3, idToDispatch = ShotEvent, motion = new Character3Skill3Level2.SimplexMotion(), hozFollowing = new() { distance = 0.2f, speedScale = 7 },
        };
        // Written 1.0 / 8 because 1 / 8 would be a whole-number division and give 0. The class
        // sends ShotEvent, which plays the sound of each shot.
        skill.Instant().Gains(0).Class<Character3Skill3Level2>(info).Sound(0, "Wings1").Effect(0, "Zoriv/Burst", X, Y)
            .Shoot(When.Manual(), SparkShot with { X = 0.4, Y = 0, Angle = -23, Radius = 0.5 }, Impact.Graze, damage: 1.0 / 8).Tag("raven")
            .Sound(When.Event(ShotEvent), "Shot2", volume: 0.4)
            .Stand(0, "Zoriv/Raven", X, Y, StayFrames).Tag("raven");
    }

    private static void Thunderhead(SkillBuilder skill)
    {
        const int First = 13, Last = 38;
        skill.Clip("Thunderhead", 50).Immune(0, 54).Unleash(First).Gather(First).Effect(0, "Zoriv/Night").Effect(0, "Zoriv/Cloud", y: 5.4).Sound(2, "Thunder2", volume: 0.6)
            .Hit(First + 1, WholeScreen, Pinning, frames: 18, every: 4);
        // Ten strikes fall two frames apart, from 13 to 31, and the sounds run through Bolt1 to
        // Bolt3 in turn. Up to twelve fit before the final row at 37.
        foreach (var (index, x) in new[] { 2.4, -3.6, 5.2, -1.6, 3.8, -6.2, 6.8, 1.4, -4.8, 3 }.Index())
            skill.GroundEffect(First + 2 * index, "Zoriv/Strike", x).Sound(First + 2 * index, $"Bolt{1 + index % 3}", volume: 0.5);
        // The closing row lights up one frame before the hit, so the flash is seen as the blow
        // lands.
        foreach (var x in new[] { -6.6, -4.4, -2.2, 2.2, 4.4, 6.6 }) skill.GroundEffect(Last - 1, "Zoriv/Strike", x);
        skill.Sound(Last, "Thunder1").Shake(Last, strength: 0.3).Hit(Last, WholeScreen, Impact.Blast.KnockingDown(2), damage: 0.5);
    }

    /// <summary>The power is that of both cuts.</summary>
    private static void FlungScythe(SkillBuilder skill)
    {
        const int Throw = 6, Flight = 22;
        const float Speed = 30;
        // The speed falls evenly from 30 to 0 at half the flight and to -30 at its end, because
        // the deceleration is twice the speed over the flight time. The way out equals the way
        // back, so the scythe returns to where it was thrown.
        var scythe = new RangerProjectile
        {
            templatePath = AssetPaths.Effect("Zoriv/FlungScythe"),
            hitBox = new CircleShape { relativePositionOfCenter = Units.Point(0.8, 1.3), radius = 1.2f },
            trajectoryConfig = new BulletTrajectoryConfig { initialSpeed = Speed, acceleration = -2 * Speed / Units.Seconds(Flight), followsGround = true, direction = new AngleDirectionRepresentation() },
            lifetimes = [new DurationLifetime { lifetimeInSeconds = Units.Seconds(Flight) }],
        };
        // A hit every 22 / 2 = 11 frames gives one cut for each way, at half the damage each.
        skill.Class<Character3Skill1Level3>().Clip("FlungScythe", 32).Chain(Throw + Flight).Armor(0, Throw + Flight).Sound(Throw - 1, "Throw2").Sound(Throw, "Travel", volume: 0.6, loops: true).Tag("travel")
            .Launch(Throw, scythe, Impact.Heavy.Pushing(0.2) with { HitStop = 0 }, damage: 0.5, Flight, every: Flight / 2);
    }

    /// <summary>Each bolt hurts where it lands, because walls push the spheres aside. About three of them hit one foe.</summary>
    private static void EightSpheres(SkillBuilder skill)
    {
        const int Strike = 22;
        var info = new Character3Skill2Level3.Info
        {
            sActive = 3, lActive = Strike, interval = 0.05f, intervalFactor = 0.01f, column = 6, row = 2, size = new(6, 1.6f), relativePos = new(3.6f, 3.5f), blacklistRadius = 0.3f,
        };
        // A shot that stands still, given a tall hit box in place of its round one, so it strikes
        // from the ground up to 3.2.
        var column = new Shot("Zoriv/Sparks", Speed: 0) { Frames = 6, MaxVictims = null }.ToProjectile();
        column.hitBox = Area.Around(0.8, height: 3.2).ToShape();
        // With about three bolts on one foe, 3 * 0.33 comes to roughly the full damage. The
        // spheres stay until frame 26, four past the strike.
        skill.Class<Character3Skill2Level3>(info).Clip("EightSpheres", 30).Chain(26).Armor(0, 26).Sound(3, "Spark2").Sound(10, "Spark3").Sound(Strike, "Thunder1").Lasts(Strike + 14)
            .Stand(When.Manual(), "Zoriv/Sphere", x: 0, y: 0, Strike + 4).Tag("sphere")
            .Effect(When.Manual(), "Zoriv/Span").Tag("lightning")
            .Launch(When.Manual(), column, Impact.Graze.Stunning(1.2) with { Weight = WeightLevel.Heavy }, damage: 0.33, frames: 6).Tag("groundImpact").Shake(Strike + 3);
    }

    private static void TwoDoors(SkillBuilder skill)
    {
        const double Span = 5.5;
        // The doors close together, at 1 + 22 = 23 and 8 + 15 = 23. She has moved 5.5 ahead by the
        // time of the hit, so its area reaches back from her to -6 and covers the path between
        // them.
        skill.Class<Character3Skill3Level3>().Clip("TwoDoors", 24).Chain(19).Immune(0, 22)
            .Sound(1, "Teleport1").Do(1, Door(frames: 22)).Tag("portal").Lunge(4, Span, frames: 3)
            .Sound(8, "Teleport2").Do(8, Door(frames: 15)).Tag("portal")
            .Sound(13, "Light").Effect(13, "Zoriv/Bridge").Tag("bridge").Hit(14, new(-Span - 0.5, 0, 0, 2.6), Impact.Blast.KnockingDown(0.8));
    }

    private static CastProjectileAction Door(int frames)
    {
        // Built as a shot without speed so that it can stand for a set time, then given a ticker
        // that deals no damage.
        var door = new Shot("Zoriv/Door", Speed: 0) { X = 0, Y = 1.3, Frames = frames, MaxVictims = null, EndEffect = BlinkEffect }.ToProjectile();
        door.damageTickerConfig = new NoneDamageTickerConfig();
        return new() { projectile = door };
    }

    /// <summary>
    /// The pulses carry a negative stagger distance, the reverse of a push. The slash at 32.5
    /// reaches the right edge of the screen and comes before the final hit at 35.
    /// </summary>
    private static void NewMoon(SkillBuilder skill) => skill.Clip("NewMoon", 50).Immune(0, 56).Unleash(35).Gather(30).Effect(0, "Zoriv/Night").Effect(2, "Zoriv/NewMoon", y: 4).Sound(4, "Chant")
        .Hit(12, WholeScreen, Pinning with { Reaction = Reactions.Stagger(distance: -0.4, seconds: 0.5, isHard: true) }, frames: 16, every: 6)
        .Sound(32, "SwingGreat2").Slash(32.5, Reaping(Orbit(WholeScreen.Right)) with { Flat = 0.15, Seconds = 0.35 })
        .Effect(35, "Zoriv/Corona", y: 4).Sound(35, "ShatterLarge2").Hit(35, WholeScreen, Impact.Blast.KnockingDown(2.5), damage: 0.64);

    /// <summary>Two waves of sparks rain on the ground ahead.</summary>
    private static void ScatterSparks(SkillBuilder swap)
    {
        // Three sparks to a wave, sent between -60 and -6, and two waves from the emitter below.
        // The pool holds this one pattern, so both waves are alike.
        var wave = new Character5006Skill1.Wave { count = 3, interval = 0.03f, launchAngle = new() { from = -60, to = -6, density = 3 } };
        var emitter = new Character5006Skill1.Emitter { activeFrame = 4, waveCount = 2, waveInterval = 0.2f, pool = new() { patterns = [wave] } };
        // The two sounds at frames 4 and 10 go with the two waves, so a new activeFrame or
        // waveInterval needs them moved as well.
        swap.Class<Character3AirSwap1Level2>(new Character3AirSwap1Level2.Info { stance = (int)Style.Straight, idle = IdleOf(Style.Straight), emitter = emitter })
            .Sound(4, "Spark1").Sound(10, "Spark2").Shoot(When.Manual(), SparkShot, Pinning, damage: 0.3);
    }
}
