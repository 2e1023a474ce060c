namespace Vitrail.Tables;

/// <summary>
/// Dash through the crozier, jump the wave, leave the blessing's reach. It arrives with the crozier raised, because the first
/// tutorial freezes the battle just then and asks for a dash.
/// </summary>
public sealed class CrackedSaintMoves() : FoeMoves(9101)
{
    private const double CrozierReach = 3.9, BlessingReach = 3.6;

    private static readonly Shot PaneWave = new("Bosses/PaneWave", Speed: 6) { X = 1.2, Y = 0.5, Radius = 0.4, Frames = 45, EndEffect = "DustLand" };

    public override string SwingSound(SkillId skill, int index) => "SwingGreat1";

    protected override void Declare()
    {
        Run(Kinds[0].Speed, stepFrames: 14);
        Shatter("ShatterBoss", "ShatterBoss", frame: 1).Shake(1, strength: 0.3);
        Smite(Add(SkillCategory.Spawn).Clip(AnimationName.SPAWN, 60).Effect(0, "Appear").Sound(0, "BellToll1"), frame: 18);
        Smite(Attack().Clip("Smite", 58), frame: 26);

        Skill(1).Clip("Knell", 56).Warn(2).MarkGround(2, 0.6, 3, frames: 22)
            .Sound(24, "BellToll2").Effect(24, "Shockwave", x: 0.9).Shake(24).Shoot(24, PaneWave, Impact.Heavy);

        var blessing = Skill(2).Power(1.6).Clip("Blessing", 104).Warn(2).Sound(4, "Chant").MarkGround(2, -BlessingReach, BlessingReach, frames: 38)
            .Hit(38, Area.Around(BlessingReach, 2.5), Impact.Blast).Effect(38, "Bosses/Crater").Sound(38, "ShatterLarge1").Shake(38, strength: 0.3);
        foreach (var x in (double[])[-3, -1.9, 1.9, 3]) blessing.Stand(38, "Bosses/GlassSpike", x, y: 0, frames: 12);
    }

    private static void Smite(SkillBuilder skill, int frame) => skill.Warn(1).MarkGround(1, 0.5, CrozierReach, frames: frame)
        .Swing(frame, new(CrozierReach, 110, -22) { X = 0.6, Y = 1.6, Flat = 1, Width = 0.26 }, Impact.Heavy)
        .Effect(frame, "Shockwave", x: 3.3).Sound(frame, "LandHeavy2").Shake(frame);
}
