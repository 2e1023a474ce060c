/*
 * Turns the state of the world into one Sight per call to Look, which BattleBot queues and acts on
 * only after its reaction time. SeeCreature and SeeShot return null for what should not be
 * noticed, and Look drops those. Speeds are not read from the game but derived in Track from the
 * positions of the previous call, so Look has to run once per frame.
 */
namespace Vitrail.Bot;

/// <summary>
/// Reads what a player can see: bodies, health bars, visible projectiles and the two warning effects. It never looks at
/// skills, behaviour trees or invisible hit boxes.
/// </summary>
internal sealed class Eyes(PromiseWorld world)
{
    private const string Glint = "Warning";

    /// <summary>Anything faster has teleported.</summary>
    private const float MaxSpeed = 60;

    private static readonly int[] PickUpGroups = [100, 101];

    private Dictionary<long, Vector2> lastPositions = [],
        positions = [];

    /// <summary>
    /// Without a collider, a box of one by one unit around a point half a unit above the creature's
    /// position stands in.
    /// </summary>
    public static Rect BodyOf(Entity creature) =>
        creature.GetComponent<EntitySceneObjectComponent>()?.SceneObject?.Get<Collider>()?.Bounds
        ?? Rect.Around(creature.GetComponent<MovementComponent>()!.Position + Vector2.Up / 2, 1, 1);

    /// <summary>
    /// The sign serves as a factor: Defence multiplies it by distances and speeds.
    /// </summary>
    public static int FacingOf(Entity creature) => creature.GetComponent<MovementComponent>()!.FacingDirection == Direction.Right ? 1 : -1;

    public Sight Look(Entity hero)
    {
        (lastPositions, positions) = (positions, lastPositions);
        // After the swap this map holds the positions from two calls ago. Emptying it also forgets
        // entities that have gone, so one that returns starts without a speed.
        positions.Clear();
        var teams = BattleUtils.ConvertTargetGroup(hero, Battle.AI.TargetGroup.OPPONENT_TEAM);
        // The spreads build the lists at once, so a queued Sight keeps the moment it was taken.
        // Effects that are switched off are skipped, as they warn of nothing.
        return new(
            [.. teams.SelectMany(team => world.GetEntitiesByGroup(team, EntityType.Creature)).Select(SeeCreature).OfType<SeenCreature>()],
            [.. teams.SelectMany(team => world.GetEntitiesByGroup(team, EntityType.Projectile)).Select(SeeShot).OfType<SeenShot>()],
            [
                .. from effect in SimplePoolVfx.Instance.Owner.Children
                where effect is { Active: true, Name: Glint or MarkedGround.Mark }
                select new SeenWarning(effect.Transform.Position, effect.Name == MarkedGround.Mark),
            ],
            hero.GetComponent<HealthComponent>()!.Percent
        );
    }

    /// <summary>
    /// SeeCreature has already checked the health, so a creature that fails the first test here may
    /// still count, as a pick-up or hazard of the environment. Missing stats give null.
    /// </summary>
    private static CreatureKind? KindOf(Entity creature)
    {
        if (BattleUtils.IsAlive(creature))
            return CreatureKind.Foe;
        var stats = creature.GetComponent<StatsComponent>()?.BasicStatsFromConfig;
        if (stats?.ShowRole() != EntityRole.Environment || BattleUtils.IsPet(creature))
            return null;
        return PickUpGroups.Contains(stats.groupId) ? CreatureKind.PickUp : CreatureKind.Hazard;
    }

    private SeenCreature? SeeCreature(Entity creature)
    {
        if (creature.GetComponent<HealthComponent>() is not { IsAlive: true } health || KindOf(creature) is not { } kind)
            return null;
        var velocity = Track(creature, creature.GetComponent<MovementComponent>()!.Position);
        var tag = creature.GetComponent<EntityTagComponent>();
        var isDuellist = tag is { IsPlayer2: true };
        // Only a second player is judged by its state; Defence expects blows from others by their
        // glints.
        var isStriking =
            isDuellist
            && creature.GetComponent<HeroStateMachineComponent>()?.HeroStateMachine?.GetCurrentStateName() is { } state
            && (state.Contains("Attack") || state == StateName.SKILL);
        return new(
            creature.UniqueId,
            kind,
            BodyOf(creature),
            velocity,
            FacingOf(creature),
            health.Percent,
            isDuellist || tag is { IsBoss: true },
            isStriking
        );
    }

    private SeenShot? SeeShot(Entity shot)
    {
        if (shot.GetComponent<ProjectileComponent>() is not { Body.SceneObject: { } looks } projectile)
            return null;
        // A projectile that draws nothing cannot be seen by a player, so the bot must not react to
        // it.
        if (looks.GetInChildren<Renderer>() == null)
            return null;
        var position = projectile.Movement.Position;
        var size = projectile.Collider.CurrentHitBox switch
        {
            CastProjectileAction.BoxShape box => box.size,
            CastProjectileAction.CircleShape circle => Vector2.One * (2 * circle.radius),
            _ => Vector2.One,
        };
        return new(Rect.Around(position, size.X, size.Y), Track(shot, position));
    }

    /// <summary>
    /// An entity seen for the first time is compared with its own position and gets speed 0. Moving
    /// 0.5 units in a frame gives 30 a second; more than 1 unit exceeds MaxSpeed and counts as
    /// standing still. Defence treats shots without speed as pools on the ground, not as incoming.
    /// </summary>
    private Vector2 Track(Entity entity, Vector2 position)
    {
        positions[entity.UniqueId] = position;
        var velocity = (position - lastPositions.GetValueOrDefault(entity.UniqueId, position)) * BattleBot.FramesPerSecond;
        return velocity.Length > MaxSpeed ? Vector2.Zero : velocity;
    }
}
