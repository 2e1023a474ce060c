namespace Vitrail.Tables;

/// <summary>Leaps out of a Brood Shell, pounces and clings. Up close it leaves a blot that blinds and weakens a hero who stays in it.</summary>
public sealed class GlassLeechMoves() : FoeMoves(5004)
{
    private const int Pounce = 18, ClingFrames = 30;

    /// <summary>The class opens the zone one second after the cast.</summary>
    private const int BlotOpens = 30;

    private const int BlotFrames = 120;
    private const double BlotRadius = 1.5;

    protected override void Declare()
    {
        var leap = new Character5004SkillSpawn.Info { initialSpeed = 13, gravity = 28, launchAngle = new() { from = 68, to = 123, density = 5 } };
        Add(SkillCategory.Spawn).Class<Character5004SkillSpawn>(leap).Clip("Hatch", 26).Sound(0, "Hop2", volume: 0.6);

        Skill(1).Class<Character5004Skill1>(new Character5004Skill1.Info()).Clip("Latch", 66).Warn(1).Sound(Pounce, "Hop1", volume: 0.6)
            .Leap(Pounce, height: 0.9, distance: 2.8, up: 6, down: 6).Hit(Pounce + 1, new(-0.2, 0, 0.5, 0.7), Impact.Graze, damage: 0.25, frames: 11)
            .Hit(When.Manual(), new(-0.5, -0.5, 0.5, 0.5), Impact.Graze, damage: 0.25, ClingFrames, every: 10);

        var zone = new CastProjectileAction.MeleeProjectile
        {
            hitBoxes = [Area.Around(BlotRadius, height: 1).ToShape()],
            anchor = new CastProjectileAction.NoneAnchorFollower(),
            lifetimes = [new CastProjectileAction.DurationLifetime { lifetimeInSeconds = Units.Seconds(BlotFrames) }],
        };
        Skill(2).Power(0.8).Class<Character5004Skill2>().Clip("Blot", 48).Warn(1).MarkGround(1, -BlotRadius, BlotRadius, frames: BlotOpens)
            .Sound(BlotOpens, "Spit2").Stand(BlotOpens, "Drowned/Blot", 0, 0, BlotFrames).Launch(BlotOpens, zone, Impact.None, damage: null, BlotFrames, every: 30)
            .Stand(When.Manual(), "Drowned/Blindness", 0, 1, BlotFrames)
            .OnEnemy(When.Manual(), Modifiers.Stat(StatsType.AtkScale, -0.3, Units.Seconds(BlotFrames)));
    }
}
