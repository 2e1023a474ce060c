/*
 * Runs a dash in one of two ways, chosen in the constructor by the action's ignoreObstacles and
 * collision flags. With both off, the caster's own Dash makes the request and this class only
 * watches the time and the request's state. Otherwise an ExternallyDrivenDash is registered with
 * the movement component, and each Update takes a step from it and moves the caster. With
 * collision on, Update then sweeps the hitbox over that step, and a hit places the caster,
 * triggers the action's event and aborts the request.
 */
namespace Vitrail.Battle.Skills;

/// <summary>
/// One dash of the caster. Usually the movement system carries it out. Otherwise the element moves the caster itself:
/// through obstacles, or only up to the first thing that is hit.
/// </summary>
public sealed class Dash : Loopable
{
    private static readonly string[] Obstacles = ["Gate", "HardBlock", "SoftBlock"];

    private readonly DashAction action;
    private readonly Character caster;
    private readonly Skill skill;
    private readonly Environment environment;
    private readonly MovementComponent movement;
    private readonly Request request;
    /// <summary>
    /// Null when the movement system drives the dash.
    /// </summary>
    private readonly ExternallyDrivenDash? own;
    private readonly float duration;
    /// <summary>
    /// Set only when collision is on; the hit tests depend on it.
    /// </summary>
    private readonly BoxCollider? body;
    /// <summary>
    /// Reused by the queries, so a result must be read before the next call to Cleared.
    /// </summary>
    private readonly List<Collider> found = [];
    private Vector2 previousHitbox,
        previousPosition;
    private double elapsed;

    public Dash(DashAction action, float scaleTime, Character caster, Skill skill, Environment environment)
    {
        this.action = action;
        this.caster = caster;
        this.skill = skill;
        this.environment = environment;
        movement = caster.Entity.GetComponent<MovementComponent>()!;
        duration = action.ShowEndFrameInSeconds(scaleTime);
        // The sign of the distance is relative to the facing: facing left with distance -3 gives
        // false == false, so the caster moves right.
        if (caster.FacingDirection == Direction.Right == action.distance >= 0)
            caster.SetMovingDirectionToRight();
        else
            caster.SetMovingDirectionToLeft();

        var distance = MathF.Abs(action.distance);
        if (!action.ignoreObstacles && !action.collision)
        {
            request = caster.Dash(distance, duration, action.blendTime, action.uniform);
            return;
        }
        request = own = new(distance, duration, action.blendTime, action.uniform);
        movement.AddMovementRequest(own);
        if (!action.collision)
            return;
        body = caster.SceneObject.Get<BoxCollider>();
        // Gives the first sweep its starting point.
        Remember();
    }

    public Request Request => request;
    public bool IsFinished => elapsed >= duration || request.IsCompleted();

    private Vector2 Hitbox => (Vector2)caster.Position + (Vector2)body!.Center + caster.Mirrored(action.offset);

    public void Update(float dt)
    {
        // Must be read before dt is added.
        var isFirstStep = elapsed == 0;
        elapsed += dt;
        if (own == null)
            return;
        var step = own.Step(movement, dt);
        if (action.ignoreObstacles)
            movement.ForceSetPosition((Vector2)caster.Position + step);
        else
            movement.MoveOnGround(step.X);
        if (body == null)
            return;
        if (FindHit() is { } hit)
            StopAt(hit, isFirstStep);
        Remember();
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => request.Abort();

    private void Remember() => (previousHitbox, previousPosition) = (Hitbox, caster.Position);

    /// <summary>The first hit along the last step; a wall or a gate takes precedence over an enemy.</summary>
    private Collider? FindHit()
    {
        var hitbox = Hitbox;
        // The box spans the way between the two hitbox centres, not the body's width: from X 2 to
        // 5 it is centred on 3.5 with a half-width of 1.5.
        var halfSize = new Vector2(MathF.Abs(hitbox.X - previousHitbox.X) / 2, body!.Size.Y / 2);
        Collisions.FindInBox((hitbox + previousHitbox) / 2, halfSize, 0, Layers.Mask(Obstacles), Cleared());
        foreach (var obstacle in found)
            if (!IsEndOfMap(obstacle.Owner))
                return obstacle;

        Collisions.FindInBox((hitbox + previousHitbox) / 2, halfSize, 0, Layers.Mask(nameof(EntityLayerName.CreatureEntity)), Cleared());
        Collider? nearest = null;
        foreach (var creature in found)
            if (IsEnemy(creature) && (nearest == null || Distance(creature) < Distance(nearest)))
                nearest = creature;
        return nearest;
    }

    /// <summary>
    /// On the first step, a creature that already overlapped the hitbox leaves the caster where it
    /// was, and other hits put it at their near edge.
    /// </summary>
    private void StopAt(Collider hit, bool isFirstStep)
    {
        var position = caster.Position;
        var offset = caster.Mirrored(action.offset).X;
        var (from, to) = (previousHitbox.X - offset, Hitbox.X - offset);
        // After the first step the caster stops at the hit's centre, kept within the step: with
        // from 2, to 5 and no offset, a centre at 4 gives 4 and one at 7 gives 5.
        if (!isFirstStep)
            position.X = Math.Clamp(hit.Bounds.Center.X - offset, MathF.Min(from, to), MathF.Max(from, to));
        else if (WasInside(hit))
            position = previousPosition;
        else
            position.X = (caster.FacingDirection == Direction.Right ? hit.Bounds.Left : hit.Bounds.Right) - offset;
        movement.ForceSetPosition(position);
        skill.TriggerEventWithId(action.eventId);
        request.Abort();
    }

    private bool WasInside(Collider hit)
    {
        Collisions.FindInBox(previousHitbox, (Vector2)body!.Size / 2, 0, Layers.Mask(nameof(EntityLayerName.CreatureEntity)), Cleared());
        return found.Contains(hit);
    }

    private bool IsEnemy(Collider creature) =>
        creature.Owner.GetInParents<EntityReference>() is { Entity: { } entity }
        && entity != caster.Entity
        && entity.Group != caster.Group
        && BattleUtils.CanBeHit(entity);

    private bool IsEndOfMap(SceneObject obstacle)
    {
        var map = environment.MapColliders;
        return IsPartOf(map.left) || IsPartOf(map.right) || IsPartOf(map.top) || IsPartOf(map.bottom);

        // A collider may sit on a child of the map's edge, so the direct parent is checked too.
        bool IsPartOf(SceneObject end) => obstacle == end || obstacle.Parent == end;
    }

    private float Distance(Collider creature) => ((Vector2)creature.Transform.Position - previousPosition).Length;

    private List<Collider> Cleared()
    {
        found.Clear();
        return found;
    }

    /// <summary>Marks the caster as dashing for the movement system, but leaves timing and motion to the element.</summary>
    private sealed class ExternallyDrivenDash(float distance, float duration, float blendTime, bool constantSpeed)
        : DashRequest(distance, duration, blendTime, constantSpeed)
    {
        /// <summary>
        /// Does nothing, so that only Step advances the base request's time.
        /// </summary>
        public override void Update(float dt) { }

        public override Vector2 Displacement(MovementComponent movementComponent, float dt) => Vector2.Zero;

        public Vector2 Step(MovementComponent component, float dt)
        {
            base.Update(dt);
            return base.Displacement(component, dt);
        }
    }
}
