namespace Vitrail.Tables;

/// <summary>
/// Step back from the prick, stand between the stitches, get behind the beam, and dash when she darts, which leaves her
/// stuck in the ground. In the second phase she blinks more often and rolls ball lightning that has to be jumped.
/// </summary>
public sealed class NeedleMoves() : BossMoves(50020)
{
    private const int BlinkEvent = 1, RushEvent = 2, StuckEvent = 3, BeamEvent = 1;
    private const int FirstBlink = 12, LastBlink = 36, Rise = 8, Aim = 18, Rush = 42, DartFrames = 150;
    private const int BeamStart = 28, BeamFrames = 46;

    private static readonly Shot Ball = new("Drowned/BallLightning", Speed: 6) { X = 0.5, Y = 0.42, Radius = 0.34, Frames = 42, EndEffect = "Drowned/Scorch" };

    public override string Color => "ffc22e";

    protected override void Declare()
    {
        Entrance(36, spawn => spawn.Effect(10, "Drowned/Stitch", x: -2.5).Effect(15, "Drowned/Stitch", x: 2.5).Effect(21, "Drowned/Stitch").Effect(22, "Shockwave")
            .Sound(10, "Bolt1").Sound(15, "Bolt2").Sound(21, "Thunder1").Shake(22, strength: 0.3));

        Attack().Clip("Prick", 52).Warn(2).MarkGround(2, 0.6, 4.2, frames: 24).Sound(21, "Spark2").Lunge(21, 0.5)
            .Swing(24, Arc.Thrust(3.7) with { Y = 0.9, Flat = 0.18 }, Impact.Heavy);

        ThrowOff("Drowned/Stitch", "Thunder1");
        Dart(Skill(1), blinks: 3);
        Dart(Skill(1, level: 2), blinks: 5);
        DeclareBeam();

        var stitches = Skill(3).Clip("Decree", 66).Warn(2).Sound(2, "Charge").EffectOn(4, "Drowned/Static", "Weapon", frames: 44);
        foreach (var (index, x) in new[] { 1.5, 4.5, 7.5, -1.5, -4.5 }.Index())
        {
            var frame = 28 + 5 * index;
            stitches.MarkGround(2, x - 0.5, x + 0.5, frame).GroundEffect(frame, "Drowned/Stitch", x).Sound(frame, $"Bolt{1 + index % 3}")
                .Hit(frame, new(x - 0.4, -1, x + 0.4, 6), Impact.Heavy with { HitStop = 0 }, damage: 1);
        }

        Skill(4).Power(0.9).Clip("Discharge", 60).Warn(2).Sound(2, "Spark3").MarkGround(2, -1.5, 1.5, frames: 26).EffectOn(4, "Drowned/Static", "Chest_M", frames: 22)
            .Sound(25, "Thunder2").GroundEffect(25, "Drowned/Stitch").Shoot(25, Ball, Impact.Heavy, damage: 1).Shoot(25, Ball with { X = -Ball.X, Angle = 180 }, Impact.Heavy, damage: 1);
    }

    /// <summary>The blinks always take the same time, so that one clip fits any number of them.</summary>
    private static void Dart(SkillBuilder skill, int blinks)
    {
        var flight = new Character50020Skill1.Info
        {
            teleportActiveFrame = FirstBlink, count = blinks, interval = Units.Seconds((LastBlink - FirstBlink) / (blinks - 1.0)), endEventId = BlinkEvent,
            size = new(10, 1.5f), relativePos = new(0, 1.2f), blacklistRadius = 1.5f,
            flyUpwardOffsetFrame = Rise, flyUpwardDuration = 0.3f, flyUpwardDistance = 2.6f, aimOffsetFrame = Aim, aimDuration = 0.3f, rushOffsetFrame = Rush, speed = 16, rushBeginEventId = RushEvent,
        };

        // A rush at a hero in the air can end anywhere, also out of reach.
        var back = new TeleportAction { mode = new TeleportAction.AroundTargetMode { row = 1, column = 2, size = new(10, 1), targetRadius = 99, ground = true } };
        skill.Power(1.5).Class<Character50020Skill1>(flight).Clip("Dart", DartFrames).Sound(2, "Spark1")
            .Effect(When.Manual("lightningVfx"), "Drowned/Trail").Sound(When.Event(BlinkEvent), "Teleport1", volume: 0.7)
            .Warn(LastBlink + Aim + 6).Sound(When.Event(RushEvent), "Thunder1").EffectOn(LastBlink + Rush, "Drowned/Static", "Head_M", frames: 24)
            .Hit(LastBlink + Rush, new(-0.7, -0.15, 0.7, 0.9), Impact.Heavy.KnockingDown(2.5) with { HitStop = 0 }, frames: 24)
            .Adjust<CastProjectileAction>(point => point.projectile.lifetimes.Add(new CastProjectileAction.ObstacleContactLifetime { eventIdAtEndOfLifetime = StuckEvent }))
            .GroundEffect(When.Event(StuckEvent), "Shockwave").Sound(When.Event(StuckEvent), "WallHit").Shake(When.Event(StuckEvent))
            .Sound(DartFrames - 5, "Teleport2").Do(DartFrames - 2, back).GroundEffect(DartFrames - 1, "Drowned/Stitch");
    }

    private void DeclareBeam()
    {
        var beam = new Character50020Skill2.Info
        {
            activeFrame = BeamStart, expandSpeed = 40, colapseSpeed = 40, duration = Units.Seconds(BeamFrames), eventId = BeamEvent, count = 14, interval = 0.11f,
        };
        Skill(2).Power(2).Class<Character50020Skill2>(beam).Clip("Beam", 132).Warn(2).Sound(2, "Charge").MarkGround(2, 1, 9, frames: BeamStart + BeamFrames)
            .EffectOn(6, "Drowned/Static", "Weapon", BeamStart + BeamFrames - 6).Sound(BeamStart, "Thunder2").Sound(BeamStart + 16, "Bolt2").Sound(BeamStart + 30, "Bolt3").Shake(BeamStart + 3)
            .Effect(When.Manual("lightningVfx"), "Drowned/Beam").Effect(When.Manual("groundContact"), "Drowned/Scorch").Effect(When.Manual("wallContact"), "Drowned/Scorch")
            .HitAt(When.Event(BeamEvent), Area.Around(0.35, height: 1.4), Impact.Graze, damage: 0.35)
            .Hit(BeamStart + 10, new(0, -0.6, 1.2, 1.4), Impact.Graze, damage: 0.1, BeamFrames - 10, every: 6);
    }
}
