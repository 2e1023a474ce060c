/*
 * Turns the arguments of a spawn into an entity with all the components that the projectile system
 * works on. BuildEntity checks the required arguments, creates the central ProjectileComponent
 * with its shield, and then hangs body, collider, movement, trajectory, collision and destroy
 * effect on it. The components find each other through the properties of that central object, so
 * each property has to be set before a later constructor reads it.
 */
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Builds a projectile entity. Each component may use those added before it.</summary>
public sealed class ProjectileTemplate : BaseTemplate
{
    /// <summary>
    /// Checked by presence alone; the label only serves the error message. Arguments read below but
    /// not listed here, such as the lifetimes, the damage ticker and the block settings, pass
    /// without this check.
    /// </summary>
    private static readonly (TemplateArgsName Name, string Label)[] RequiredArgs =
    [
        (TemplateArgsName.Position, "Position"),
        (TemplateArgsName.Projectile_TemplatePath, "templatePath"),
        (TemplateArgsName.Projectile_ParentCharacter, "parentCharacter"),
        (TemplateArgsName.Projectile_ParentSkill, "parentSkill"),
        (TemplateArgsName.Projectile_ParentEntity_TimeScaleComponent, "parentEntityTimeScaleComponent"),
        (TemplateArgsName.Projectile_Trajectory, "trajectory"),
        (TemplateArgsName.Projectile_HitBoxes, "hitBoxes"),
        (TemplateArgsName.MapColliderBoundaries, "mapCollider"),
    ];

    protected override void BuildEntity(Entity entity, EntityWorld entityWorld, TemplateArgs args)
    {
        foreach (var (name, label) in RequiredArgs)
            if (!args.Contains(name))
                throw new EntityCreationException($"{label} is null");

        // Runs before the first AddComponent, so an unknown shield source, like a missing
        // argument, throws while this method has added nothing to the entity.
        var projectile = CreateProjectile(entity, args);
        entity.AddComponent(projectile);
        projectile.Body = new(projectile, args.GetEntry<string>(TemplateArgsName.Projectile_TemplatePath));
        entity.AddComponent<EntitySceneObjectComponent>(projectile.Body);
        entity.AddComponent(projectile.Collider = new(projectile, args.GetEntry<List<HitBoxShape>>(TemplateArgsName.Projectile_HitBoxes)));
        entity.AddComponent(projectile.Movement = new(projectile, args.GetEntry<Vector2>(TemplateArgsName.Position)));
        // Must follow the collider and the movement: StationaryTrajectory, for one, reads the
        // current hit box and the spawn position in its constructor. During that constructor
        // projectile.Trajectory itself is not yet assigned.
        entity.AddComponent(
            projectile.Trajectory = new(
                projectile,
                args.GetEntry<TrajectoryConfig>(TemplateArgsName.Projectile_Trajectory),
                args.GetEntry<MapColliderBoundariesConfig>(TemplateArgsName.MapColliderBoundaries)
            )
        );
        entity.AddComponent(
            projectile.Collision = new(projectile.Lifetimes, args.GetEntry<DamageTickerConfig>(TemplateArgsName.Projectile_DamageTicker))
        );
        entity.AddComponent(projectile.DestroyVfx = new(projectile));
        // Comes last, when every component property assigned in this method is in place.
        projectile.CreateLifetimeLogics();
    }

    private static ProjectileComponent CreateProjectile(Entity entity, TemplateArgs args)
    {
        var caster = args.GetEntry<Character>(TemplateArgsName.Projectile_ParentCharacter);
        return new(
            entity,
            args.GetEntry<BaseProjectile>(TemplateArgsName.Projectile_Config),
            caster,
            args.GetEntry<Skill>(TemplateArgsName.Projectile_ParentSkill),
            args.GetEntry<TimeScaleComponent>(TemplateArgsName.Projectile_ParentEntity_TimeScaleComponent),
            args.GetEntry<List<CastProjectileAction.Lifetime>>(TemplateArgsName.Projectile_Lifetime),
            CreateShield(caster, args)
        );
    }

    /// <summary>
    /// The block count argument is read only for a plain value. For Stats both count and percentage
    /// come from the caster, whose entity therefore needs a StatsComponent.
    /// </summary>
    private static ShieldBlock CreateShield(Character caster, TemplateArgs args)
    {
        var direction = args.GetEntry<ProjectileComponent.BlockDirection>(TemplateArgsName.Projectile_BlockDirection);
        return args.GetEntry<ProjectileComponent.Source>(TemplateArgsName.Projectile_BlockSource) switch
        {
            ProjectileComponent.Source.PlainValue => new PlainValueShieldBlock(
                direction,
                args.GetEntry<int>(TemplateArgsName.Projectile_BlockCount)
            ),
            ProjectileComponent.Source.Stats => new StatsBasedShieldBlock(
                direction,
                caster.Entity.GetComponent<StatsComponent>()!.CharacterStats
            ),
            var source => throw new EntityCreationException($"Missing logic to create ShieldBlock from Source: {source}"),
        };
    }
}
