/*
 * Stands in as the parent skill of a projectile and turns its callbacks into data that tests can
 * compare. Hits are kept as values, while other events become short texts in one list, so that
 * tests can check their order as well as their content. Since tests compare these texts literally,
 * changing a format here breaks them.
 */
using Vitrail.Game.Tests.Battle.Skills;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests;

/// <summary>A skill that records what the projectile system reports to it.</summary>
public sealed class RecordingSkill(IScript script, Character caster, string id = "1100_Skill90_1") : ScriptedSkill(script, caster, new(id))
{
    public List<(Character Target, float Weight, Vector2 Impact)> Hits { get; } = [];
    public List<string> Calls { get; } = [];

    /// <summary>
    /// Joins the three parallel lists by index, one entry per target; the shortest list sets the
    /// length.
    /// </summary>
    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    ) => Hits.AddRange(hitTargets.Zip(weights, impactPositions));

    public override void OnDamageThroughShield(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        float shieldDamageReduction
    ) => Calls.Add($"through {shieldDamageReduction}");

    public override void OnSuccessulShieldBlock(ProjectileComponent shield) => Calls.Add("block");

    public override void OnMyProjectileBeHitByEnemyProjectile(ProjectileComponent mine, ProjectileComponent enemy) => Calls.Add("struck");

    public override void OnProjectileContactTargets(ProjectileComponent projectile, IReadOnlyList<Character> hitTargets) =>
        Calls.Add($"contact {hitTargets.Count}");

    /// <summary>
    /// Names just the first obstacle, so the list must not be empty.
    /// </summary>
    public override void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles) =>
        Calls.Add(obstacles[0].Name);

    /// <summary>
    /// Needs the lifetime that ended the projectile to be set before this call; a used-up hit count
    /// gives "end HitCount".
    /// </summary>
    public override void OnProjectileDestroy(ProjectileComponent projectile) =>
        Calls.Add($"end {projectile.LifetimeConfigAtEndOfLifetime!.lifetimeType}");
}
