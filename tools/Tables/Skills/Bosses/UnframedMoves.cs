namespace Vitrail.Tables;

/// <summary>
/// Each stance begins with its own attack: jump the lunge, back away from the shield, leave the whirl, after which his hits
/// shock. Get behind his parry and dash through his bolts. The storm of the second phase brings him to his knees.
/// </summary>
public sealed class UnframedMoves() : BossMoves(60010)
{
    private const int Blocks = 10;
    private const double LungeDistance = 4.5, StormReach = 4.5;
    private const float ShockSeconds = 4;
    private const string Cookie = "lightning";

    private static readonly Arc Cut = new(3.7, 115, -35) { X = 0.5, Y = 1.6, Flat = 0.8, Width = 0.24 };
    private static readonly Arc Thrust = Arc.Thrust(4.4) with { Y = 1.15, Flat = 0.1 };

    public override string Color => "4f7dff";

    public override string SwingSound(SkillId skill, int index) => $"SwingStraight{1 + (skill.MinorId + index) % 3}";

    protected override void Declare()
    {
        // The tree asks for the blocks before the first parry could grant them.
        Entrance(38, spawn => spawn.Self(0, Modifiers.Stat(StatsType.ShieldBlock, Blocks, Modifiers.WholeBattle))
            .Stand(0, "Bosses/EmptyFrame", 0, 0, frames: 24).Sound(2, "PaneRise").Effect(24, "Bosses/FrameBurst").Sound(24, "ShatterLarge2").Effect(30, "Shockwave").Shake(30));
        Run(Kinds[0].Speed, stepFrames: 10);
        Run(Kinds[0].Speed * 0.55, "MoveGuard", level: 2, stepFrames: 14);
        Run(Kinds[0].Speed * 1.35, "MoveFree", level: 3, stepFrames: 8);

        Attack().Power(1.2).Clip("Cuts", 60).Warn(2).MarkGround(2, 0.3, 4.5, frames: 35)
            .Lunge(21, 0.4).Swing(23, Cut, Impact.Light).Lunge(33, 0.4).Swing(35, Cut with { From = Cut.To, To = Cut.From }, Impact.Heavy);

        ThrowOff("Bosses/FrameBurst", "ShatterLarge2", power: 2.4);
        DeclareStances();
        Parry();
        Bolts(Skill(6), count: 3, interval: 20);
        Bolts(Skill(6, level: 2), count: 5, interval: 11);
        Storm();
    }

    private void DeclareStances()
    {
        var shock = Passive(1).Class("Character60010ShockPassiveSkill")
            .OnEnemy(When.Manual(), new ShockModifierConfig { damageScale = 0.15f, duration = ShockSeconds }.Showing("Shock", ShockSeconds));

        Stance(Character60010StanceSwappingSkill.OFFENSIVE_STANCE, AnimationName.IDLE, missAt: 35).Power(1.3).Clip("Lunge", 66).MarkGround(2, 1, LungeDistance + 4, frames: 33)
            .Effect(26, "DustDash").Sound(26, "Dash2").Lunge(26, LungeDistance, frames: 7).Slash(26, Thrust).Hit(27, new(-0.5, 0.5, 4.1, 1.3), Impact.Heavy.KnockingDown(), frames: 6)
            .Effect(When.Manual(), "Bosses/Fizzle", x: 4.2, y: 1.2);

        Stance(Character60010StanceSwappingSkill.DEFENSIVE_STANCE, "IdleGuard", missAt: 30).Clip("Bash", 56).MarkGround(2, 0.3, 3.7, frames: 28)
            .Sound(23, "SwingGreat2").Effect(23, "DustDash").Lunge(23, 1.5, frames: 5).Hit(25, Area.Ahead(2.1, height: 2.6), Impact.Heavy.Pushing(3), frames: 4)
            .Effect(When.Manual(), "Block", x: 2, y: 1.8);

        Stance(Character60010StanceSwappingSkill.FREESTYLE_STANCE, "IdleFree", missAt: 40).Power(1.3).Clip("Whirl", 62).MarkGround(2, -3.6, 3.6, frames: 35)
            .Sound(8, "Spark1").EffectOn(8, "Bosses/BoltHead", "Point", frames: 50)
            .Swing(26, Arc.Around(3.6) with { Y = 1.3, Flat = 0.2 }, Impact.Light).Swing(34, Arc.Around(3.6) with { Y = 1.3, Flat = 0.2 }, Impact.Heavy.KnockingDown())
            .Effect(When.Manual(), "Bosses/Fizzle", x: 3.6, y: 1.6);

        SkillBuilder Stance(int stance, string idle, int missAt) => Add(SkillCategory.Swap, level: stance + 1)
            .Class<Character60010StanceSwappingSkill>(new Character60010StanceSwappingSkill.Info { stance = stance, idle = idle, frameToPlayMissVfx = missAt })
            .Switch(0, shock, isOn: stance == Character60010StanceSwappingSkill.FREESTYLE_STANCE).Warn(2);
    }

    /// <summary>The shield wears over the whole fight; once it has burst he parries no more.</summary>
    private void Parry() => Skill(2).Power(1.3).Clip("Parry", 96).Sound(2, "PaneRise", volume: 0.6)
        .Shield<Character60010ShieldBlockSkill>(When.Manual(), Blocks, reach: 1.5, frames: 62, new(1.3f, 1.5f))
        .Warn(40).MarkGround(40, 0.5, 5.2, frames: 27).Lunge(63, 1).Swing(65, Thrust, Impact.Heavy.KnockingDown());

    private static void Bolts(SkillBuilder skill, int count, int interval)
    {
        const int First = 26, Aim = 8, Flight = 24;
        var volley = new Character60010Skill6.Info
        {
            activeFrame = First - Aim, count = count, interval = interval, lLockTarget = 0, lActiveFrame = Aim, lHeadSpeed = 12, lTailDelay = 6, lTailSpeed = 12,
        };
        var head = new Shot("Bosses/BoltHead", Speed: 0) { X = 2.4, Y = 5, Frames = Flight, EndEffect = "Bosses/Fizzle" }.ToProjectile();
        head.trajectoryConfig = new CastProjectileAction.BulletTrajectoryConfig { initialSpeed = 0 };
        head.lifetimes.Add(new CastProjectileAction.ObstacleContactLifetime { destroyVfx = { templatePath = AssetPaths.Effect("Bosses/Fizzle") } });
        skill.Power(0.7).Class<Character60010Skill6>(volley).Clip("Bolts", 86).Warn(2).Sound(4, "Charge", volume: 0.6).EffectOn(6, "Bosses/BoltHead", "Point", frames: 66)
            .Launch(When.Manual(Cookie), head, Impact.Light, damage: 1, Flight).Stand(When.Manual(Cookie), "Bosses/BoltTrail", 0, 0, frames: 16);
        for (var bolt = 0; bolt < count; bolt++) skill.Sound(First + bolt * interval, $"Bolt{1 + bolt % 3}");
    }

    private void Storm()
    {
        const int Strike = 38;
        var storm = Skill(4).Power(2).Clip("Storm", 134).Warn(2).Sound(4, "Charge").EffectOn(8, "Bosses/BoltHead", "Point", frames: Strike - 8)
            .MarkGround(2, -StormReach, StormReach, frames: Strike + 2).Hit(Strike, Area.Around(StormReach - 0.2, height: 6), Impact.Blast)
            .Effect(Strike, "Bosses/Crater").Sound(Strike, "Thunder1").Shake(Strike, strength: 0.35);
        foreach (var x in new[] { -4, -2.6, -1.2, 1.2, 2.6, 4 }) storm.Effect(Strike - 1, "Bosses/Thunderbolt", x);
    }
}
