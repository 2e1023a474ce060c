namespace Vitrail.Tables;

/// <summary>
/// Step back from the bite, dash through the slide, get away from the roe, jump the waves, and leave the place of her
/// belly flop, which strands her. In the second phase she spits more roe and slaps twice.
/// </summary>
public sealed class MotherCarpMoves() : BossMoves(50010)
{
    private const double SlideDistance = 8, FlopDistance = 3.5, FlopReach = 3;
    private const int FirstRoe = 20, RoeInterval = 6, RoeFlight = 32;

    private static readonly Shot Wave = new("Drowned/Wave", Speed: 7) { X = 0.4, Y = 0.47, Radius = 0.38, Frames = 36, MaxVictims = null, EndEffect = "Drowned/Splash" };
    private static readonly Shot Roe = new("Drowned/Roe", Speed: 0) { X = 1.4, Y = 2.9, Radius = 0.35, Gravity = 16, EndEffect = "Drowned/Splash" };

    public override string Color => "ff7a3c";

    protected override void Declare()
    {
        Entrance(38, spawn => spawn.Effect(4, "Drowned/Whirl").Sound(12, "Splash1").Effect(31, "Drowned/GreatSplash").Sound(31, "LandHeavy2").Shake(31, strength: 0.3));
        Run(Kinds[0].Speed, stepFrames: 12);

        Attack().Clip("Bite", 54).Warn(2, "Mouth").Sound(2, "Growl2").MarkGround(2, 1, 4, frames: 24).Lunge(21, 0.9)
            .Swing(24, new(3.1, 70, -50) { X = 1.7, Y = 1.2, Flat = 0.9 }, Impact.Heavy.KnockingDown()).Sound(24, "Snare");

        var slide = Skill(1).Power(1.3).Clip("Slide", 84).Warn(2, "Mouth").Sound(2, "Growl1").MarkGround(2, 1, SlideDistance + 2, frames: 28).Sound(29, "Splash2")
            .Lunge(29, SlideDistance, frames: 20).Adjust<DashAction>(dash => dash.uniform = true).Hit(30, new(-0.4, 0, 1.9, 2), Impact.Blast, frames: 17);
        for (var frame = 30; frame < 50; frame += 4) slide.Effect(frame, "Drowned/Splash", x: 1);

        ThrowOff("Drowned/GreatSplash", "Splash2", power: 2);
        Spit(Skill(2), 5.6, 4.2, 2.8);
        Spit(Skill(2, level: 2), 8.4, 7, 5.6, 4.2, 2.8);
        Slap(Skill(3), 25);
        Slap(Skill(3, level: 2), 25, 55).Play(30, "Slap").Warn(36, "Tail_2").Holds(86);

        Skill(4).Power(2).Clip("Flop", 134).Warn(2, "Mouth").Sound(2, "Growl1").MarkGround(2, FlopDistance - FlopReach, FlopDistance + FlopReach, frames: 50)
            .Sound(20, "Jump1").Effect(20, "Drowned/Splash").Leap(20, height: 2.2, FlopDistance, up: 14, down: 11, hang: 4)
            .Hit(50, Area.Around(FlopReach - 0.2, height: 2), Impact.Heavy.KnockingDown(3))
            .Effect(50, "Drowned/GreatSplash", x: -1.5).Effect(50, "Drowned/GreatSplash", x: 1.5).Sound(50, "Quake2").Sound(50, "Splash1").Shake(50, strength: 0.35);
    }

    /// <summary>One egg for each distance, all with the same time of flight. The far ones come first, or a hit would push the hero into the next.</summary>
    private static void Spit(SkillBuilder skill, params double[] distances)
    {
        var seconds = Units.Seconds(RoeFlight);
        var rise = Roe.Gravity * seconds / 2 - (Roe.Y - Roe.Radius) / seconds;
        skill.Power(0.9).Clip("Spit", 64).Warn(2, "Mouth");
        foreach (var (index, distance) in distances.Index())
        {
            var frame = FirstRoe + index * RoeInterval;
            var run = (distance - Roe.X) / seconds;
            var egg = Roe with { Speed = Units.Number(double.Hypot(run, rise)), Angle = Units.Number(double.RadiansToDegrees(Math.Atan2(rise, run))) };
            skill.MarkGround(frame, distance - 0.5, distance + 0.5, RoeFlight).Sound(frame, "Spit1").Shoot(frame, egg, Impact.Heavy, damage: 1);
        }
    }

    /// <summary>Each slap of the tail sends a wave to either side.</summary>
    private static SkillBuilder Slap(SkillBuilder skill, params int[] frames)
    {
        skill.Power(0.9).Clip("Slap", 56).Warn(2, "Tail_2").MarkGround(2, -2.4, 2, frames: frames[^1] + 4);
        foreach (var frame in frames)
            skill.Effect(frame, "Drowned/GreatSplash", x: -2).Sound(frame, "Splash2").Sound(frame, "LandHeavy1").Shake(frame, strength: 0.2)
                .Shoot(frame, Wave, Impact.Heavy, damage: 1).Shoot(frame, Wave with { X = -1.1, Angle = 180 }, Impact.Heavy, damage: 1);
        return skill;
    }
}
