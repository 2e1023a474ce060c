/*
 * Gives projectile tests a way to launch a projectile without a real skill. TryLaunch wraps the
 * configuration in an action at time 0 and hands the spawner a new RecordingSkill as parent. Hits
 * and Calls later read that skill back from the projectile, so each launch has a log of its own.
 * The factory methods build configurations whose shapes are placed relative to the caster.
 */
using Vitrail.Game.Tests.Battle.Skills;
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests;

/// <summary>Launches projectiles directly, each for a recording skill of its own.</summary>
public abstract class ProjectileRun : CombatRun, IScript
{
    protected const string Spark = "Effect/Effect Common/Hit";

    Vitrail.Battle.Skills.Environment IScript.Environment => Environment;

    void IScript.Note(string text) { }

    /// <summary>
    /// The cast holds because TryLaunch gives every projectile a RecordingSkill as its parent.
    /// </summary>
    protected static List<string> Calls(ProjectileComponent projectile) => ((RecordingSkill)projectile.ParentSkill).Calls;

    protected static List<(Character Target, float Weight, Vector2 Impact)> Hits(ProjectileComponent projectile) =>
        ((RecordingSkill)projectile.ParentSkill).Hits;

    /// <summary>A box that reaches forward from the caster's feet.</summary>
    protected static MeleeProjectile Melee(float reach, params CastProjectileAction.Lifetime[] lifetimes) =>
        new() { hitBoxes = [new BoxShape { pivotRelativePosition = new(0, 0.2f), size = new(reach, 1.6f) }], lifetimes = [.. lifetimes] };

    /// <summary>A circle that starts one unit above the caster's feet.</summary>
    protected static RangerProjectile Ranged(TrajectoryConfig trajectory, params CastProjectileAction.Lifetime[] lifetimes) =>
        new()
        {
            templatePath = Spark,
            trajectoryConfig = trajectory,
            hitBox = new CircleShape { relativePositionOfCenter = new(0, 1), radius = 0.25f },
            lifetimes = [.. lifetimes],
        };

    protected static BulletTrajectoryConfig Bullet(float speed, float degrees = 0) =>
        new() { initialSpeed = speed, direction = Angle(degrees) };

    protected static AngleDirectionRepresentation Angle(float degrees) => new() { angle = degrees };

    /// <summary>
    /// Compares by distance, so both axes share one tolerance of 0.01.
    /// </summary>
    protected static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"Expected {expected}, got {actual}");

    /// <summary>
    /// Returns null when the spawner declines the configuration, which lets a test assert a
    /// refusal.
    /// </summary>
    protected Entity? TryLaunch(Character caster, BaseProjectile projectile, TemplateArgs? args = null) =>
        new ProjectileSpawner(World, Map)
            .Spawn(At(0, new CastProjectileAction { projectile = projectile }), caster, new RecordingSkill(this, caster), args)
            .Entity;

    /// <summary>
    /// For launches that must succeed: a refused one fails here on the null entity.
    /// </summary>
    protected ProjectileComponent Launch(Character caster, BaseProjectile projectile, TemplateArgs? args = null) =>
        TryLaunch(caster, projectile, args)!.GetComponent<ProjectileComponent>()!;
}
