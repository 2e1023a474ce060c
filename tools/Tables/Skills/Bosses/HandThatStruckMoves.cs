namespace Vitrail.Tables;

/// <summary>
/// The last boss. Step behind the slap, dash through the fist, jump the stare, and leave the spot that it strikes from
/// above, where it sticks. In the second phase it strikes twice, and breaks the rose window again over the hero.
/// </summary>
public sealed class HandThatStruckMoves() : BossMoves(70030)
{
    private const double PunchDistance = 8, StareReach = 11, StrikeReach = 2, WindowHeight = 5.2;

    /// <summary>Frames from the start of a strike: it is out of sight and moves over the hero, and it lands.</summary>
    private const int Overhead = 16, Landing = 44;

    private static readonly Shot ShardWave = new("Rose/ShardWave", Speed: 7) { X = StrikeReach, Y = 0.5, Radius = 0.4, Frames = 32, MaxVictims = null, EndEffect = "Rose/ShardBurst" };
    private static readonly Shot Shard = new("Rose/RedShard", Speed: 11) { Radius = 0.45, EndEffect = "Rose/ShardBurst" };

    public override string Color => "a24dff";

    protected override void Declare()
    {
        Entrance(46, spawn => Crash(spawn.Sound(0, "BellToll2").Sound(14, "Gust2"), 23));
        Find(SkillCategory.GuardBreak, 1, level: 0).Effect(5, "Rose/WindowBurst", y: 2.2).Sound(5, "ShatterLarge2");
        Passive(1).EffectOn(0, "Rose/Halo", "Halo", Units.WholeBattle);
        Find(SkillCategory.Die, 1, level: 0).Effect(1, "Rose/WindowBurst", y: 2.2).Sound(1, "BellToll1");

        Attack().Clip("Slap", 50).Warn(2).MarkGround(2, 0.4, 3.8, frames: 23)
            .Swing(23, new(3.8, 100, -25) { X = 0.3, Y = 1.6, Flat = 1, Width = 0.4 }, Impact.Heavy.KnockingDown()).Effect(23, "Shockwave", x: 2.4).Shake(23);

        Skill(1).Power(1.4).Clip("Punch", 74).Warn(2).Sound(4, "Charge").MarkGround(2, 1, PunchDistance + 2, frames: 28).Sound(28, "Dash2").Sound(28, "Gust2")
            .Lunge(29, PunchDistance, frames: 20).Adjust<DashAction>(dash => dash.uniform = true)
            .Hit(30, new(-0.7, 0, 1.8, 2.2), Impact.Blast, frames: 17).Effect(32, "DustDash").Effect(38, "DustDash").Effect(44, "DustDash");

        Skill(2).Power(1.3).Clip("Stare", 60).Warn(2).Sound(2, "Charge").MarkGround(2, 1, StareReach, frames: 30).EffectOn(2, "Rose/Gather", "Head_M", frames: 24)
            .Sound(28, "Light").Sound(28, "Bolt2").Shake(28).Stand(28, "Rose/Stare", 0, 1.8, frames: 9).Hit(29, new(-0.5, 0, StareReach, 1), Impact.Heavy.KnockingDown(), frames: 6);

        ThrowOff("Rose/Impact", "Gust2", power: 1.7);
        Strike(Skill(3).Clip("Rise", Overhead + 98), start: 0);

        const int Second = Landing + 4;
        var twice = Strike(Strike(Skill(3, level: 2).Clip("Rise", Second + Overhead + 98), start: 0).Play(Second, "Again"), Second);
        twice.Shoot(Second + Landing, ShardWave, Impact.Heavy, damage: 0.5).Shoot(Second + Landing, ShardWave with { X = -StrikeReach, Angle = 180 }, Impact.Heavy, damage: 0.5);

        Skill(4).Power(1.6).Clip("Shatter", 164).Warn(2).Sound(10, "PaneRise").Sound(10, "BellToll2").Stand(10, "Rose/Window", 0, WindowHeight, frames: 30)
            .Effect(40, "Rose/WindowBurst", y: WindowHeight).Sound(40, "ShatterBoss").Shake(40, strength: 0.4)
            .Rain(44, Shard, [-8.2, -5, -1.8, 1.8, 5, 8.2], Impact.Heavy)
            .Rain(76, Shard with { Effect = "Rose/BlueShard" }, [-6.6, -3.4, 0, 3.4, 6.6], Impact.Heavy.KnockingDown());
    }

    private static SkillBuilder Strike(SkillBuilder skill, int start)
    {
        var overHero = new TeleportAction { mode = new TeleportAction.KeepDistanceMode { distanceRange = [0.3f, 0.3f], ground = true } };
        skill.Power(1.9).Warn(start + 2).Sound(start + 8, "Gust1").Immune(start + 12, Landing - 14).Do(start + Overhead, overHero).Play(start + Overhead, "Strike")
            .MarkGround(start + Overhead + 2, -StrikeReach, StrikeReach, Landing - Overhead)
            .Hit(start + Landing, Area.Around(StrikeReach - 0.2, height: 4), Impact.Blast, damage: 1);
        return Crash(skill, start + Landing);
    }

    private static SkillBuilder Crash(SkillBuilder skill, int frame) =>
        skill.Effect(frame, "Bosses/Crater").Effect(frame, "Rose/Impact").Sound(frame, "Quake2").Sound(frame, "ShatterLarge1").Shake(frame, strength: 0.4);
}
