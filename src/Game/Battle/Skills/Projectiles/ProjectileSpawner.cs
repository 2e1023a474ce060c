/*
 * Builds a projectile entity from a skill event in stages. PlanLaunch reduces melee and ranger
 * configs to one common Launch, CreateArgs writes it into template arguments together with the
 * caster's data, and ApplyPreferredArgs lets the caller override some of them. The promise world
 * then creates the entity from these arguments. Loading goes on after Spawn returns, so failures
 * are reported through the entity's creation promise.
 */
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Turns the cast-projectile events of skills into projectile entities.</summary>
public sealed class ProjectileSpawner(PromiseWorld promiseWorld, MapColliderBoundariesConfig mapColliders)
{
    /// <summary>
    /// The arguments a caller may override as they are; Position is handled apart because the
    /// offset has to be added.
    /// </summary>
    private static readonly TemplateArgsName[] ShieldArgs =
    [
        TemplateArgsName.Projectile_BlockDirection,
        TemplateArgsName.Projectile_BlockSource,
        TemplateArgsName.Projectile_BlockCount,
    ];

    /// <summary>The entity exists at once and takes part in the battle when it is ready. Both are null if nothing is spawned.</summary>
    /// <param name="preferredArgs">May replace the base position and the shield settings.</param>
    public (Entity? Entity, Promise<Entity>? Ready) Spawn(
        BaseEvent skillEvent,
        Character caster,
        Skill parentSkill,
        TemplateArgs? preferredArgs = null
    )
    {
        var config = ((CastProjectileAction)skillEvent.action).projectile;
        // The pattern rejects a missing plan as well as a null or empty template path, and the
        // default result is a pair of nulls.
        if (PlanLaunch(config, caster) is not { TemplatePath.Length: > 0 } launch)
            return default;

        var args = CreateArgs(config, launch, caster, parentSkill);
        // Comes after the defaults so that the caller's values win, and before the entity is
        // created from the arguments.
        if (preferredArgs != null)
            ApplyPreferredArgs(args, preferredArgs, launch.Offset);
        var entity = promiseWorld.CreateEntity(null, TemplateName.Projectile, args);
        var ready = entity.GetComponent<EntityCreationPromiseComponent>()!.Promise;
        ReportLoadFailure(entity.GetComponent<ProjectileComponent>()!, ready);
        return (entity, ready);
    }

    /// <summary>
    /// Null only for an unknown type, which is logged. Bad melee data throws instead.
    /// </summary>
    private static Launch? PlanLaunch(BaseProjectile config, Character caster)
    {
        var type = config.ShowProjectileType();
        switch (type)
        {
            case ProjectileType.Melee:
                return PlanMelee((MeleeProjectile)config, caster);
            case ProjectileType.Ranger:
                return PlanRanger((RangerProjectile)config, caster);
            default:
                DLog.LogError($"Cannot create projectile of type '{type}'");
                return null;
        }
    }

    private static Launch PlanMelee(MeleeProjectile melee, Character caster)
    {
        // The first hit box sets the launch offset below, so an empty list can't be launched.
        if (melee.hitBoxes.Count == 0)
            throw new InvalidOperationException("A melee projectile needs at least one hit box");
        var offset = melee.hitBoxes[0].ShowRelativePositionOfCenterPivot().MirroredBy(caster.FacingDirection);
        return new(MeleeProjectile.TemplatePath, caster.Position, offset, melee.hitBoxes, TrajectoryOf(melee.anchor));
    }

    private static Launch PlanRanger(RangerProjectile ranger, Character caster)
    {
        // A pivot position of its own replaces the caster's position altogether and isn't added to
        // it.
        var origin = ranger.useOwnPivotPosition ? ranger.pivotPosition : (Vector2)caster.Position;
        var offset = ranger.hitBox.ShowRelativePositionOfCenterPivot();
        // Without the flag the offset stays as configured, whichever way the caster faces.
        if (ranger.flipRelativePositionTowardCasterFacingDirection)
            offset = offset.MirroredBy(caster.FacingDirection);
        return new(ranger.templatePath, origin, offset, [ranger.hitBox], ranger.trajectoryConfig);
    }

    /// <summary>
    /// Expresses a melee anchor as a trajectory config, so that melee and ranger projectiles are
    /// moved by the same trajectory component. A new anchor type needs a case here, or the spawn
    /// throws.
    /// </summary>
    private static TrajectoryConfig TrajectoryOf(AnchorFollower anchor) =>
        anchor switch
        {
            NoneAnchorFollower none => new StationaryTrajectoryConfig
            {
                updatePosition = none.updatePosition,
                directionReverse = none.directionReverse,
            },
            CasterAnchorFollower => new StationaryTrajectoryConfig { followCaster = true },
            JointAnchorFollower joint => new JointFollowerTrajectoryConfig
            {
                joint = joint.joint,
                rotation = joint.rotation,
                rotationDirection = joint.rotationDirection,
                axis = joint.axis,
            },
            _ => throw new InvalidOperationException($"Missing logic to create config of FollowerMode '{anchor.mode}'"),
        };

    private TemplateArgs CreateArgs(BaseProjectile config, Launch launch, Character caster, Skill parentSkill)
    {
        var args = new TemplateArgs();
        // The projectile starts at the centre of its hit box: origin (10, 0) and offset (2, 1)
        // give (12, 1).
        args.SetEntry(TemplateArgsName.Position, launch.Origin + launch.Offset);
        args.SetEntry(TemplateArgsName.EntityType, EntityType.Projectile);
        args.SetEntry(TemplateArgsName.Group, caster.Group);
        args.SetEntry(TemplateArgsName.MapColliderBoundaries, mapColliders);
        args.SetEntry(TemplateArgsName.Projectile_Config, config);
        args.SetEntry(TemplateArgsName.Projectile_TemplatePath, launch.TemplatePath);
        args.SetEntry(TemplateArgsName.Projectile_ParentCharacter, caster);
        args.SetEntry(TemplateArgsName.Projectile_ParentSkill, parentSkill);
        args.SetEntry(TemplateArgsName.Projectile_ParentEntity_TimeScaleComponent, caster.Entity.GetComponent<TimeScaleComponent>());
        args.SetEntry(TemplateArgsName.Projectile_HitBoxes, launch.HitBoxes);
        args.SetEntry(TemplateArgsName.Projectile_Lifetime, config.lifetimes);
        args.SetEntry(TemplateArgsName.Projectile_Trajectory, launch.Trajectory);
        args.SetEntry(TemplateArgsName.Projectile_DamageTicker, config.damageTickerConfig);
        // Default shield settings with a block count of 0, which stand unless the preferred
        // arguments replace them.
        args.SetEntry(TemplateArgsName.Projectile_BlockDirection, ProjectileComponent.BlockDirection.Front);
        args.SetEntry(TemplateArgsName.Projectile_BlockSource, ProjectileComponent.Source.PlainValue);
        args.SetEntry(TemplateArgsName.Projectile_BlockCount, 0);
        return args;
    }

    private static void ApplyPreferredArgs(TemplateArgs args, TemplateArgs preferred, Vector2 offset)
    {
        if (preferred.Contains(TemplateArgsName.Position))
        {
            // Projectiles pass on a 2D position, elements that follow a character a 3D one.
            var position = preferred.GetEntry<object>(TemplateArgsName.Position);
            // Only the origin is replaced, so the offset is added again: a preferred (5, 0) with
            // offset (2, 1) gives (7, 1). The value is boxed and can only be unboxed as its exact
            // type, hence the test before the cast; a type other than these two vectors throws.
            args.SetEntry(TemplateArgsName.Position, (position is Vector3 spatial ? (Vector2)spatial : (Vector2)position) + offset);
        }
        // Each setting is copied on its own, so a caller can pass just the block count and keep
        // the other defaults.
        foreach (var name in ShieldArgs)
            if (preferred.Contains(name))
                args.SetEntry(name, preferred.GetEntry<object>(name));
    }

    /// <summary>A projectile that its skill destroys while it is still loading is not a failure.</summary>
    private static void ReportLoadFailure(ProjectileComponent projectile, Promise ready) =>
        ready.Then(
            () =>
            {
                // A failed load is caught and logged by the body component and doesn't fail this
                // promise, so a missing object has to be looked for on the success path.
                if (!projectile.IsDestroyed && projectile.Body.SceneObject == null)
                    DLog.LogError(
                        $"A projectile of skill {projectile.IdOfParentSkill} has no scene object. Check the template path in the skill's configuration"
                    );
            },
            error =>
            {
                if (!projectile.IsDestroyed)
                    DLog.LogException(error);
            }
        );

    /// <summary>
    /// Origin and Offset stay separate because a preferred position replaces the first but keeps
    /// the second.
    /// </summary>
    private readonly record struct Launch(
        string TemplatePath,
        Vector2 Origin,
        Vector2 Offset,
        List<HitBoxShape> HitBoxes,
        TrajectoryConfig Trajectory
    );
}
