namespace Vitrail.Tables;

/// <summary>
/// Step behind the hammer, dash through the charge, jump the slag, leave the furnace's reach. He is spent after the
/// furnace, and in the second phase he leaps and leaves his hammer stuck in the ground.
/// </summary>
public sealed class ForemanMoves() : BossMoves(40010)
{
    private const double HammerHead = 3.3, ChargeDistance = 8, FlameReach = 6.2, DropDistance = 3.5;

    private static readonly Shot SlagWave = new("Bosses/SlagWave", Speed: 7) { X = 1.2, Y = 0.5, Radius = 0.4, Frames = 40, MaxVictims = null, EndEffect = "DustLand" };

    protected override void Declare()
    {
        Entrance(36, spawn => spawn.Sound(14, "Gust2").Effect(23, "Bosses/Crater", x: 1.5).Sound(23, "Quake1").Shake(23, strength: 0.35));
        Run(Kinds[0].Speed, stepFrames: 15);
        Passive(1).EffectOn(0, "Bosses/ChimneySmoke", "Chimney", Units.WholeBattle);

        Attack().Clip("Hammer", 52).Warn(2).Sound(2, "Growl1").MarkGround(2, 0.6, 4, frames: 23)
            .Swing(23, new(4.1, 110, -22) { X = 0.6, Y = 1.6, Flat = 1, Width = 0.26 }, Impact.Heavy.KnockingDown())
            .Effect(23, "Shockwave", HammerHead).Sound(23, "LandHeavy2").Shake(23);

        Skill(1).Power(1.3).Clip("Charge", 78).Warn(2).Sound(2, "Growl2").MarkGround(2, 1, ChargeDistance + 2, frames: 28)
            .Effect(15, "DustDash", x: -0.6).Effect(23, "DustDash", x: -0.6).Sound(28, "Stampede")
            .Lunge(29, ChargeDistance, frames: 20).Adjust<DashAction>(dash => dash.uniform = true)
            .Hit(30, new(-0.7, 0, 1.9, 2.2), Impact.Blast, frames: 17)
            .Effect(32, "DustLand").Effect(38, "DustLand").Effect(44, "DustLand").Effect(49, "Shockwave", x: 1).Shake(49);

        ThrowOff("DustLand", "Quake1", power: 1.8, clip: "Stamp");
        Stamp(Skill(2), 24);
        Stamp(Skill(2, level: 2), 24, 52).Play(28, "Stamp").Warn(34).Holds(82);

        Skill(3).Power(2).Clip("Furnace", 140).Warn(2, "Furnace").Sound(4, "Charge").MarkGround(2, 0.8, FlameReach, frames: 64)
            .Sound(30, "Flame1").Sound(46, "Flame2").Shake(30).Effect(30, "Bosses/FurnaceBlast", x: 0.9, y: 1.5)
            .Hit(34, new(0.6, 0, FlameReach - 0.3, 2.5), Impact.Heavy.Pushing(1.8), frames: 32, every: 11)
            .Sound(72, "Steam1").EffectOn(72, "Bosses/Steam", "Furnace", frames: 54);

        Skill(4).Power(2.2).Clip("Drop", 130).Warn(2).Sound(2, "Growl1").MarkGround(2, DropDistance - 1.5, DropDistance + 4.5, frames: 48)
            .Sound(20, "Jump1").Effect(20, "Shockwave").Leap(20, height: 1.4, DropDistance, up: 13, down: 13, hang: 3)
            .Slash(47, new(4.1, 120, -22) { X = 0.6, Y = 1.6, Flat = 1 }).Hit(50, new(-1.4, 0, 4.4, 2.5), Impact.Blast)
            .Effect(50, "Bosses/Crater", x: 1.5).Effect(50, "Explosion", HammerHead, 0.4).Sound(50, "Quake2").Sound(50, "Explosion1").Shake(50, strength: 0.35);
    }

    /// <summary>Each stamp sends a wave of slag to either side.</summary>
    private static SkillBuilder Stamp(SkillBuilder skill, params int[] frames)
    {
        skill.Power(0.9).Clip("Stamp", 54).Warn(2, "Ankle_L").MarkGround(2, -2, 2.6, frames: frames[^1] + 4);
        foreach (var frame in frames)
            skill.Effect(frame, "Shockwave", x: 0.9).Sound(frame, "Quake1").Shake(frame, strength: 0.2)
                .Shoot(frame, SlagWave, Impact.Heavy, damage: 1).Shoot(frame, SlagWave with { X = -0.6, Angle = 180 }, Impact.Heavy, damage: 1);
        return skill;
    }
}
