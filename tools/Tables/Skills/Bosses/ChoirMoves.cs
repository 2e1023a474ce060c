namespace Vitrail.Tables;

/// <summary>
/// The mask that comes forward tells the answer: jump the red bass, dash through the blue alto, stand between the golden
/// soprano's notes. Run from the chord, which leaves all three hoarse. In the second phase they sing in canon.
/// </summary>
public sealed class ChoirMoves() : BossMoves(70020)
{
    private const double ChordReach = 5.2;
    private const int Onset = 25, CanonGap = 40;

    private static readonly Shot BassWave = new("Rose/BassWave", Speed: 5.5) { X = 0.4, Y = 0.55, Radius = 0.42, Frames = 46, MaxVictims = null };
    private static readonly Shot AltoWave = new("Rose/AltoWave", Speed: 6.5) { X = 0.4, Y = 1.6, Radius = 0.6, Frames = 54, MaxVictims = null };
    private static readonly Shot Note = new("Rose/SopranoNote", Speed: 10) { Radius = 0.4, EndEffect = "Rose/NoteBurst" };

    public override string Color => "7a35e0";

    protected override void Declare()
    {
        Entrance(38, spawn => spawn.Sound(0, "Chant").Sound(26, "BellToll1").Effect(43, "Rose/Chord", y: 3));

        Attack().Clip("Clap", 50).Warn(2, "Hand_L").MarkGround(2, 0.4, 3.4, frames: 23)
            .Swing(23, new(3.4, 80, -50) { X = 0.6, Y = 1.7, Flat = 0.8 }, Impact.Heavy.Pushing(2.5));

        ThrowOff("Rose/NoteBurst", "Horn", power: 1.7);
        Bass(Skill(1).Clip("Bass", 54), start: 0);
        Alto(Skill(2).Power(1.2).Clip("Alto", 54), start: 0);
        Soprano(Skill(3).Power(1.2).Clip("Soprano", 54), start: 0);

        Skill(4).Power(2.1).Clip("Chord", 138).Warn(2, "High").Sound(2, "Gust1").Sound(20, "Charge").MarkGround(2, -ChordReach, ChordReach, frames: 60).EffectOn(4, "Rose/Gather", "Head_M", frames: 40)
            .Sound(46, "Horn").Sound(46, "Chant").Sound(46, "BellToll2").Effect(46, "Rose/Chord", y: 1.8).Shake(47, strength: 0.3).Shake(57)
            .Hit(50, Area.Around(ChordReach - 0.3, height: 5), Impact.Heavy.KnockingDown(3.5), frames: 12);

        var canon = Skill(5).Power(1.1).Clip("Bass", 2 * CanonGap + 54).Play(CanonGap, "Alto").FaceEnemy(CanonGap).Play(2 * CanonGap, "Soprano");
        Bass(canon, start: 0);
        Alto(canon, CanonGap);
        Soprano(canon, 2 * CanonGap);
    }

    private static void Bass(SkillBuilder skill, int start) =>
        skill.Warn(start + 2, "Low").MarkGround(start + 2, -2, 2, Onset).Sound(start + Onset, "Horn").Shake(start + Onset, strength: 0.1)
            .Shoot(start + Onset, BassWave, Impact.Heavy, damage: 1).Shoot(start + Onset, BassWave with { X = -0.6, Angle = 180 }, Impact.Heavy, damage: 1);

    private static void Alto(SkillBuilder skill, int start)
    {
        var wave = AltoWave.ToProjectile();
        wave.hitBox = new CastProjectileAction.BoxShape { pivotRelativePosition = Units.Point(AltoWave.X - 0.3, 0.2), size = Units.Point(0.6, 2.8) };
        skill.Warn(start + 2, "Middle").Sound(start + Onset, "Chant").Launch(start + Onset, wave, Impact.Heavy.Pushing(2), damage: 1, AltoWave.Frames);
    }

    private static void Soprano(SkillBuilder skill, int start) =>
        skill.Warn(start + 2, "High").Sound(start + Onset, "Light").Rain(start + Onset, Note, [-4.6, -1.8, 1.8, 4.6, 7.4], Impact.Heavy);
}
