namespace Vitrail.Tables;

using Rows = Character50000Skill4;

/// <summary>
/// Leave the place that its hand has chosen, jump the surge, stand between the spouts, and run from the bellow, after which
/// it slumps. It dives and comes up elsewhere. In the second phase it surges twice and raises a third row of spouts.
/// It is never mirrored, so every attack goes to both sides.
/// </summary>
public sealed class LeviathanMoves() : BossMoves(50000)
{
    /// <summary>The world x at which it appears, both in the Sunken Apse and in its chapel.</summary>
    private const float Home = 13;

    private const double BellowReach = 4.6, SpoutHeight = 2.6;
    private const int MarkEvent = 1, SpoutEvent = 2;
    private const string LooksLeft = AnimationName.IDLE, LooksAhead = "IdleFront", LooksRight = "IdleRight";

    private static readonly Shot Wave = new("Drowned/Wave", Speed: 7) { X = 0.5, Y = 0.47, Radius = 0.38, Frames = 46, MaxVictims = null, EndEffect = "Drowned/Splash" };

    protected override void Declare()
    {
        Entrance(40, spawn => spawn.Sound(2, "BellToll1").Effect(6, "Drowned/Whirl").Effect(18, "Drowned/Whirl").Sound(16, "Splash1").Sound(18, "Quake2").Shake(18, strength: 0.35));
        Find(SkillCategory.GuardBreak, 1, 0).Class<Character50000SkillGuardBreak1_0>(new Character50000SkillGuardBreak1_0.Info
        {
            idleAnim9 = LooksLeft, idleAnim12 = LooksAhead, idleAnim3 = LooksRight, crossfade9 = 0.3f, crossfade12 = 0.3f, crossfade3 = 0.3f,
        });

        DeclareStrike();
        DeclareDive();
        Surge(Skill(2), 26);
        Surge(Skill(2, level: 2), 26, 56).Play(30, "Surge").Warn(36).Holds(88);

        Skill(3).Power(2).Clip("Bellow", 140).Warn(2).Sound(2, "Gust1").Sound(20, "Charge").MarkGround(2, -BellowReach, BellowReach, frames: 62).EffectOn(4, "Bosses/Inhale", "Jaw", frames: 40)
            .Sound(46, "BossRoar", pitch: CombatSounds.VoiceOf(Group)).Sound(46, "BellToll2").EffectOn(46, "Bosses/Roar", "Jaw", frames: 30).Effect(46, "Drowned/Whirl", x: -2).Effect(46, "Drowned/Whirl", x: 2).Shake(47, strength: 0.3).Shake(56)
            .Hit(49, Area.Around(BellowReach - 0.3, height: 3), Impact.Heavy.KnockingDown(3), frames: 14);

        ThrowOff("Drowned/GreatSplash", "Splash2", power: 2.1);
        Spouts(Skill(4), rows: 2);
        Spouts(Skill(4, level: 2), rows: 3);
    }

    private static SkillBuilder Surge(SkillBuilder skill, params int[] frames)
    {
        skill.Power(0.7).Clip("Surge", 58).Warn(2).Sound(2, "Growl2").MarkGround(2, -2, 2, frames: frames[^1] + 4);
        foreach (var frame in frames)
            skill.Effect(frame, "Drowned/GreatSplash").Sound(frame, "Splash2").Sound(frame, "Quake1").Shake(frame, strength: 0.2)
                .Shoot(frame, Wave, Impact.Heavy, damage: 1).Shoot(frame, Wave with { X = -Wave.X, Angle = 180 }, Impact.Heavy, damage: 1);
        return skill;
    }

    /// <summary>Rows of paired spouts cross the whole stage, each in the gaps of the one before.</summary>
    private static void Spouts(SkillBuilder skill, int rows)
    {
        const int FirstRow = 28, RowInterval = 42, Warning = 24, SpoutFrames = 12;
        Rows.RisingMode[] orders = [Rows.RisingMode.LeftToRight, Rows.RisingMode.RightToLeft, Rows.RisingMode.Random];
        var pattern = new Rows.Info
        {
            packs = [new() { count = 2, gap = 1 }],
            rows = [.. orders.Take(rows).Select(order => new Rows.Row { count = 5, gap = 3, pool = "1", risingMode = $"{order}", risingInterval = 3 })],
            waves = [.. Enumerable.Range(0, rows).Select(row => new Rows.Wave { activeFrame = FirstRow + row * RowInterval, pos = new(Home - 4.5f + row % 2 * 2.5f, 0), pool = $"{row + 1}" })],
            startupVfxPlayTimeOffset = Units.Seconds(Warning), startupVfxId = MarkEvent, activeVfxId = SpoutEvent,
        };
        skill.Class<Rows>(pattern).Clip("Call", 76 + (rows - 2) * RowInterval).Warn(2).Sound(2, "BellToll1").Lasts(FirstRow + rows * RowInterval)
            .Stand(When.Event(MarkEvent), "WarningMark", 0, 0, Warning + SpoutFrames)
            .HitAt(When.Manual(), Area.Around(0.35, SpoutHeight), Impact.Launch with { HitStop = 0 }, damage: 0.8, frames: 8)
            .Stand(When.Event(SpoutEvent), "Drowned/Spout", 0, -SpoutHeight / 2, SpoutFrames);
        for (var row = 0; row < rows; row++) skill.Sound(FirstRow + row * RowInterval, "Splash1").Sound(FirstRow + row * RowInterval + 8, "Splash2");
    }

    private void DeclareStrike()
    {
        const int AimStart = 14, Lock = 16, Reach = 40, Slam = 45;
        var limb = new Character50000Skill1.Info
        {
            activeFrame = AimStart, aimLogicDuration = Lock, aimDuration = Reach - AimStart, aimInterpolationDuration = 10, startupDuration = Slam - Reach, activeDuration = 20, recoveryDuration = 13,
            offset = new(0, 0.25f),
        };
        var hand = new CastProjectileAction.MeleeProjectile
        {
            hitBoxes = [new Area(-0.9, -0.2, 0.9, 1).ToShape()],
            anchor = new CastProjectileAction.JointAnchorFollower { joint = "Claw" },
            lifetimes = [new CastProjectileAction.DurationLifetime { lifetimeInSeconds = Units.Seconds(3) }],
        };

        // The class does not announce the strike point, so the enemy drops the marks as it is chosen.
        var tremor = new VibrateModifierConfig { xAmplitude = 0.01f, frequency = 14, duration = Units.Seconds(Slam - Lock), vfx = [Mark(-1), Mark(0), Mark(1)] };
        Skill(1).Power(2).Class<Character50000Skill1>(limb).Clip("Strike", 96).Warn(2, "Eyes").Sound(2, "Growl1").OnEnemy(Lock, tremor).Sound(Reach, "SwingGreat2")
            .Launch(Slam - 1, hand, Impact.Heavy.KnockingDown(), damage: null, frames: 3)
            .Show(Slam + 1, "Drowned/GreatSplash", new VfxAction.JointAttachment { jointName = "Claw", rotation = false }, frames: 20)
            .Sound(Slam, "Quake2").Sound(Slam, "Splash1").Shake(Slam, strength: 0.3);

        static VfxConfig Mark(double x) => new()
        {
            ttl = Units.Seconds(Slam - Lock),
            vfx = new VfxAction.SpawnTemplateVfx { vfxPath = AssetPaths.Effect("WarningMark"), attachment = new VfxAction.RelativeXClampYAttachment { offset = Units.Point(x, 0) } },
        };
    }

    private void DeclareDive()
    {
        const int Moved = 28;
        var places = new Character50000Skill7.Info
        {
            positions = [Place(Home + 4.5f, 45, LooksLeft), Place(Home, 90, LooksAhead), Place(Home - 4.5f, 135, LooksRight)],
            ordersToUse = "1, 2, 3",
        };
        Skill(7).Class<Character50000Skill7>(places).Clip("Dive", 62).Immune(16, 28)
            .Effect(10, "Drowned/Whirl").Sound(12, "Splash2").Effect(Moved + 4, "Drowned/Whirl").Sound(40, "Splash1").Shake(42);

        static Character50000Skill7.Pos Place(float x, float angle, string idle) => new() { activeFrame = Moved, position = new(x, 0), angle = angle, fadeinAnimation = idle };
    }
}
