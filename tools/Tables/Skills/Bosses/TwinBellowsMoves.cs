namespace Vitrail.Tables;

/// <summary>
/// Strikes to both sides, so going behind it is no answer. Dash or step out of the puff, stay close under the coals, jump
/// the cinders, and run from the gale, which leaves it flat. In the second phase it throws more coals, and nearer.
/// </summary>
public sealed class TwinBellowsMoves() : BossMoves(40011)
{
    private const double PuffReach = 3.7, GaleReach = 5.8;

    /// <summary>From above the masks it lands <see cref="CoalFlight"/> further out.</summary>
    private static readonly Shot Coal = new("Bosses/Coal", Speed: 4.5) { Angle = 60, Gravity = 14, Radius = 0.35, EndEffect = "Bosses/SmallBurst" };
    private const double CoalFlight = 2.4, CoalHeight = 4.6;
    private const int FirstCoal = 12, CoalFrames = 36;

    private static readonly Shot Cinder = new("Bosses/Cinder", Speed: 5.5) { X = 2.9, Y = 0.55, Radius = 0.38, Frames = 66, EndEffect = "Bosses/SmallBurst" };
    private const float CinderRiseSeconds = 0.4f;

    protected override void Declare()
    {
        Entrance(38, spawn => spawn.Sound(14, "Gust1").Sound(24, "Gust2").Effect(31, "Bosses/Puff", y: 1.2).Effect(31, "Bosses/Crater").Sound(31, "LandHeavy1").Shake(31, strength: 0.25));
        Run(Kinds[0].Speed, stepFrames: 12);
        Passive(1).EffectOn(0, "Bosses/ChimneySmoke", "Flue", Units.WholeBattle);

        Attack().Clip("Puff", 50).Warn(2, "Valve").MarkGround(2, -PuffReach, PuffReach, frames: 23)
            .Sound(21, "Steam2").Effect(21, "Bosses/Puff", y: 1).Hit(23, Area.Around(PuffReach - 0.2, height: 1.6), Impact.Heavy.KnockingDown()).Shake(22, strength: 0.1);

        Skill(1).Power(2).Clip("Gale", 138).Warn(2, "Valve").Sound(2, "Gust1").Sound(22, "Charge").MarkGround(2, -GaleReach, GaleReach, frames: 62).EffectOn(4, "Bosses/Inhale", "Valve", frames: 40)
            .Sound(46, "Gust2").Sound(46, "Flame2").Effect(46, "Bosses/Gale", y: 1.1).Shake(47, strength: 0.3).Shake(56)
            .Hit(50, Area.Around(GaleReach - 0.3, height: 2.2), Impact.Heavy.KnockingDown(3.5), frames: 14)
            .Sound(72, "Steam1").EffectOn(72, "Bosses/Steam", "Valve", frames: 54);

        ThrowOff("Bosses/Puff", "Steam2", power: 1.8, clip: "Puff");
        Coals(Skill(2), pairs: 3, interval: 8, nearest: 0.6, furthest: 2.8);
        Coals(Skill(2, level: 2), pairs: 5, interval: 6, nearest: 0, furthest: 4.4);
        Cinders(Skill(3), count: 2, interval: 28);
        Cinders(Skill(3, level: 2), count: 3, interval: 24);
    }

    /// <summary>All pairs hang above it until the last is out.</summary>
    private static void Coals(SkillBuilder skill, int pairs, int interval, double nearest, double furthest)
    {
        var emitter = new Character40011Skill2.Emitter
        {
            waitTime = Units.Seconds(FirstCoal), count = 2 * pairs, interval = Units.Seconds(interval), waitForLastProjectile = true,
            spawnPos = new() { relativePos = Units.Point((nearest + furthest) / 2, CoalHeight), amplitude = Units.Point(furthest - nearest, 0.8), density = new(pairs + 1, 3) },
        };
        var release = FirstCoal + (pairs - 1) * interval;
        var (from, to) = (nearest + CoalFlight - 0.6, furthest + CoalFlight + 0.6);
        skill.Power(0.9).Class<Character40011Skill2>(new Character40011Skill2.Info { emitter = emitter }).Clip("Coals", 70).Warn(2, "Flue")
            .MarkGround(FirstCoal, from, to, release + CoalFrames - FirstCoal).MarkGround(FirstCoal, -to, -from, release + CoalFrames - FirstCoal)
            .Shoot(When.Manual(), Coal with { Frames = release + CoalFrames }, Impact.Heavy, damage: 1).Effect(When.Manual(), "PickUp")
            .Sound(release, "Throw1").Sound(release + CoalFrames - 4, "Explosion2", volume: 0.6);
        for (var pair = 0; pair < pairs; pair++) skill.Sound(FirstCoal + pair * interval, "Mortar1", volume: 0.6);
    }

    /// <summary>Small stoves that grow at the nozzle and run along the ground.</summary>
    private static void Cinders(SkillBuilder skill, int count, int interval)
    {
        const int First = 16;
        var stove = Cinder.ToProjectile();
        ((CastProjectileAction.CannonTrajectoryConfig)stove.trajectoryConfig).delay = CinderRiseSeconds;
        var emitter = new Character40011Skill3.SpawnEmitter { activeFrame = First, count = count, interval = Units.Seconds(interval) };
        skill.Power(0.9).Class<Character40011Skill3>(new Character40011Skill3.Info { emitter = emitter }).Clip("Cinders", 72).Warn(2, "Nozzle_F")
            .Launch(When.Manual(), stove, Impact.Heavy, damage: 1, Cinder.Frames);

        // The class moves the flame to the last stove's flue, which EffectOn's late update would undo.
        skill.Show(First + (count - 1) * interval + 2, "Flames", new VfxAction.JointAttachment { jointName = "Flue", rotation = false }, frames: 14);
        for (var index = 0; index < count; index++) skill.Sound(First + index * interval, "Spit1");
    }
}
