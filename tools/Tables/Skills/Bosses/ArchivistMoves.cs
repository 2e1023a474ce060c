namespace Vitrail.Tables;

/// <summary>
/// Reads the bosses of the Ember Quarter out of his book; each appears in ink for one attack, which has its old answer.
/// Step behind the quill, jump the darts and stand between the falling books, whose shelves bend him double.
/// </summary>
public sealed class ArchivistMoves() : BossMoves(70010)
{
    private const double VesselX = 6.2;

    /// <summary>The frame at which a quoted boss appears and begins its clip.</summary>
    private const int Quoted = 12;

    private static readonly Shot Dart = new("Rose/PaperDart", Speed: 11) { X = 1.6, Y = 0.45, Frames = 30, EndEffect = "Rose/TomeBurst" };
    private static readonly Shot Tome = new("Rose/Tome", Speed: 11) { Radius = 0.5, EndEffect = "Rose/TomeBurst" };

    public override string Color => "6a35e0";

    protected override void Declare()
    {
        Entrance(38, spawn => spawn.Effect(0, "Rose/PageWhirl").Sound(0, "Pages1").Sound(12, "Pages2").Effect(22, "Rose/InkSplash").Sound(22, "Summon"));
        Run(Kinds[0].Speed, stepFrames: 12);

        Attack().Clip("Stroke", 50).Warn(2, "Weapon").MarkGround(2, 0.4, 3.8, frames: 23)
            .Swing(23, new(3.8, 110, -25) { X = 0.5, Y = 1.5, Flat = 0.95 }, Impact.Heavy.KnockingDown());

        Skill(1).Power(1.2).Clip("Pages", 54).Warn(2, "Book").Sound(6, "Pages1").Sound(25, "Throw2")
            .Shoot(25, Dart, Impact.Light).Shoot(27, Dart with { Y = 0.75 }, Impact.Light).Shoot(29, Dart, Impact.Heavy);

        QuoteForeman(Skill(2).Power(1.5));

        Quote(Skill(3).Power(1.3), "Rose/QuotedBellows", x: 5, frames: 42).MarkGround(2, 1.6, 8.4, Quoted + 23)
            .Sound(Quoted + 21, "Steam2").Effect(Quoted + 21, "Bosses/Puff", 5, 0.9).Hit(Quoted + 23, new(1.8, 0, 8.2, 1.5), Impact.Heavy.KnockingDown());

        // He steps back, and the Glassblower takes his place.
        Quote(Skill(4).Power(2), "Rose/QuotedGlassblower", x: 2.4, frames: 60).Holds(84).Lunge(2, -2.4, frames: 6).MarkGround(9, 2.8, VesselX + 2.6, Quoted + 41)
            .Hit(Quoted + 48, new(3, 0, VesselX + 2.4, 3), Impact.Blast)
            .Effect(Quoted + 48, "Bosses/VesselBurst", VesselX).Effect(Quoted + 48, "Bosses/Crater", VesselX).Sound(Quoted + 48, "ShatterLarge2").Shake(Quoted + 48, strength: 0.3);

        Bookfall(Skill(5)).Rain(30, Tome, [-5.4, -2.2, 2.2, 5.4, 8.6], Impact.Heavy.KnockingDown());
        Bookfall(Skill(5, level: 2)).Rain(30, Tome, [-5.4, -2.2, 2.2, 5.4, 8.6], Impact.Heavy).Rain(62, Tome, [-7, -3.8, 0.6, 3.8, 7], Impact.Heavy.KnockingDown());

        ThrowOff("Rose/PageWhirl", "Pages1", power: 1.6);
        // Folds himself flat like a page and opens again further away.
        Skill(6).Clip("Fold", 30).Sound(6, "Pages2").Effect(12, "Rose/InkSplash").Lunge(13, -5.5).Effect(17, "Rose/InkSplash").FaceEnemy(17);
    }

    private static SkillBuilder Read(SkillBuilder skill) => skill.Clip("Quote", 62).Warn(2, "Book").Sound(2, "Pages1").Sound(Quoted, "Summon");

    private static SkillBuilder Quote(SkillBuilder skill, string effect, double x, int frames) =>
        Read(skill).Effect(Quoted - 1, "Rose/InkSplash", x).Stand(Quoted, effect, x, 0, frames).Effect(Quoted + frames - 1, "Rose/InkSplash", x);

    /// <summary>The figure is a harmless shot that waits while its clip paws the ground; an invisible one runs with it and hits.</summary>
    private static void QuoteForeman(SkillBuilder skill)
    {
        const int Pawing = 29, Running = 20;
        const double Start = 2.2, Speed = 13;
        var figure = new Shot("Rose/QuotedForeman", Speed) { X = Start, Y = 0.06, Radius = 0.01, Frames = Pawing + Running, MaxVictims = null, EndEffect = "Rose/InkSplash" }.ToProjectile();
        ((CastProjectileAction.CannonTrajectoryConfig)figure.trajectoryConfig).delay = Units.Seconds(Pawing);
        figure.damageTickerConfig = new CastProjectileAction.NoneDamageTickerConfig();
        Read(skill).MarkGround(2, Start, 12, Quoted + Pawing).Effect(Quoted - 1, "Rose/InkSplash", Start).Do(Quoted, new CastProjectileAction { projectile = figure })
            .Sound(Quoted + 2, "Growl2").Sound(Quoted + Pawing, "Stampede")
            .Shoot(Quoted + Pawing, new("MeleeProjectile", Speed) { X = Start + 0.9, Y = 1.1, Radius = 0.7, Frames = Running, MaxVictims = null }, Impact.Blast);
    }

    private static SkillBuilder Bookfall(SkillBuilder skill) =>
        skill.Power(1.5).Clip("Bookfall", 132).Warn(2, "Book").Sound(24, "Pages2").Effect(28, "Rose/InkSplash", y: 2.4).Shake(30);
}
