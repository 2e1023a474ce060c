using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Tables;

/// <summary>
/// Step behind the flail, leave the whirl, jump the torrent and the tongue, which pulls its catch between the teeth. It is
/// dizzy after the whirl, and in the second phase it dives and leaves both balls stuck in the ground.
/// </summary>
public sealed class GargoyleMoves() : BossMoves(60021)
{
    private const double BallX = 3.1, WhirlReach = 4.6, DiveDistance = 4;

    private static readonly Shot Torrent = new("Bosses/Torrent", Speed: 7.5) { X = 2, Y = 0.5, Radius = 0.42, Frames = 44, MaxVictims = null, EndEffect = "Bosses/Spray" };

    private static readonly Arc Orbit = new(4.5, 30, 370) { X = 2.3, Y = 1.9, Flat = 0.9, Width = 0.16, Seconds = 0.4 };

    public override string Color => "ffc23a";

    protected override void Declare()
    {
        Entrance(36, spawn => spawn.Sound(10, "Wings1").Effect(23, "Bosses/Crater").Sound(23, "Quake1").Sound(25, "Chain2").Shake(23, strength: 0.35));
        Run(Kinds[0].Speed, stepFrames: 14);

        Swinging(Attack(), "Slam", 58).MarkGround(2, 0.8, BallX + 0.7, frames: 27)
            .Swing(27, new(BallX + 0.8, 120, -25) { X = 0.4, Y = 1.7, Flat = 1, Width = 0.24 }, Impact.Heavy.KnockingDown())
            .Effect(27, "Shockwave", BallX).Sound(27, "LandHeavy2").Shake(27, strength: 0.2);

        ThrowOff("Bosses/Spray", "Wings1");
        Whirl();
        Lick();

        Skill(4).Power(1.1).Clip("Spout", 60).Warn(2, "Mouth").Sound(4, "Splash1", volume: 0.6).MarkGround(2, 1, 4, frames: 26)
            .Sound(25, "Splash2").Effect(25, "Bosses/Spray", x: 1.2, y: 1.4).Shoot(26, Torrent, Impact.Heavy.Pushing(2.5));

        Swinging(Skill(2), "Dive", 132).Power(2.2).MarkGround(2, DiveDistance - 1.5, DiveDistance + 4.5, frames: 48)
            .Sound(20, "Wings1").Sound(34, "Wings2").Effect(20, "Shockwave").Leap(20, height: 1.6, DiveDistance, up: 13, down: 10, hang: 6)
            .Slash(47, new(4.4, 120, -22) { X = 0.6, Y = 1.6, Flat = 1 }).Hit(50, new(-1.4, 0, 4.4, 2.5), Impact.Blast)
            .Effect(50, "Bosses/Crater", x: 1).Effect(50, "Bosses/Crater", BallX).Sound(50, "Quake2").Sound(50, "Chain1").Shake(50, strength: 0.35);
    }

    /// <summary>An attack in which the clip moves the chains; they hang loose again as it ends.</summary>
    private static SkillBuilder Swinging(SkillBuilder skill, string clip, int frames) => skill
        .Class<Character60021BaseSkill>(new Character60021BaseSkill.Info { bLerpDuration = 5, fLerpDuration = 5, bChainRecoveryEndAt = frames - 4, fChainRecoveryEndAt = frames - 4 })
        .Clip(clip, frames).Warn(2, "Mouth").Sound(2, "Chain1");

    /// <summary>The balls themselves hurt, for as long as they fly.</summary>
    private void Whirl()
    {
        const int Start = 28, End = 78, Turn = 12;
        var balls = Passive(1).Power(0.7).Class<Character60021PassiveSkill1>();
        for (var side = 0; side < 2; side++)
        {
            var ball = new MeleeProjectile { hitBoxes = [new CircleShape { relativePositionOfCenter = Vector2.Zero, radius = 0.65f }], anchor = new NoneAnchorFollower { updatePosition = false }, lifetimes = [] };
            balls.Launch(When.Manual(), ball, Impact.Heavy, damage: 1, frames: 1, every: Turn);
        }

        var whirl = Swinging(Skill(1), "Whirl", 118).MarkGround(2, -WhirlReach, WhirlReach, frames: End)
            .Switch(Start, balls, isOn: true).Switch(End, balls, isOn: false).Effect(86, "Shockwave").Sound(86, "LandHeavy1").EffectOn(86, "Stun", "Head_M", frames: 24);
        for (var frame = Start; frame < End; frame += Turn)
            whirl.Sound(frame, "SwingGreat2").Sound(frame + Turn / 2, "Chain2", volume: 0.5).Slash(frame, Orbit).Slash(frame, Orbit with { Reach = -0.1, X = -Orbit.X, From = 150, To = -190 });

        // A guard break can cut the whirl short.
        foreach (var hero in HeroTables.All) Find(SkillCategory.GuardBreak, hero.Group, level: 1).Switch(0, balls, isOn: false);
    }

    private void Lick()
    {
        const int Shoot = 26, Reach = 9, Bite = 58, Caught = 1;

        // The clipping plane ends the tongue at its victim; a cut-off would shorten each of its parts.
        var tongue = new Character60021Skill3.Info
        {
            pullAnim = "Retract", unwrapAnim = "Unwrap", _90LengthExtensionDuration = 7, hitTargetEventId = Caught, wrapScale = 1, wrapOffsetExtra = Vector2.Zero,
            alphaCutoffStart = 0, alphaCutoffExtra = 0, pullDuration = 6, pullDestinationOffset = new(2.2f, 0.3f), ifMissThenRecoveryAt = Shoot + 14, ifMissDestroyVfxAfter = 6,
        };
        var grab = new RagdollModifierConfig
        {
            weightLevel = nameof(WeightLevel.Super), parentJointName = "TongueGrip", childJointName = "root", posingAnimation = AnimationName.Stagger.HARD, forceFacingTowardCaster = true,
            timeToGrab = Units.Seconds(Bite + 3 - Shoot), timeToFall = 0.15f, initSpeedOfFall = 0, timeToLie = 0.2f, lieToIdleDuration = 0.45f,
        };
        var tip = new MeleeProjectile
        {
            hitBoxes = [new CircleShape { relativePositionOfCenter = Vector2.Zero, radius = 0.35f }], anchor = new JointAnchorFollower { joint = "TongueTip" }, lifetimes = [new DurationLifetime { lifetimeInSeconds = Units.Seconds(Reach) }],
        };
        Skill(3).Power(1.7).Class<Character60021Skill3>(tongue).Clip("Lick", 86).Warn(2, "Mouth").Sound(2, "Growl2").MarkGround(2, 1, 10, frames: Shoot + Reach)
            .Sound(Shoot, "Spit2").Stand(Shoot, "Bosses/Tongue", x: 0.9, y: 1.3, frames: 40).Launch(Shoot + 1, tip, Impact.Graze.Plus(grab), damage: 0.2, Reach)
            .Stand(When.Manual(), "Bosses/TongueCoil", x: 0, y: 0.95, frames: 40).Sound(When.Event(Caught), "Snare")
            .MarkGround(Shoot + Reach, 1, 3, frames: Bite - Shoot - Reach).Lunge(Bite - 2, 0.5).Hit(Bite, Area.Ahead(2.4, height: 2.4), Impact.Blast).Sound(Bite, "LandHeavy2").Shake(Bite);
    }
}
