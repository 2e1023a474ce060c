/*
 * Grows a beam from one joint along the axis of another, holds it against what it hits and shrinks
 * it away. Each LateUpdate casts a ray from the joint's current position, lets Resize advance the
 * state and length, and then draws the result. The skill polls IsGroundOrWallReached and reads
 * HitPosition and HitObstacle to place its strikes. The effect comes from a pool and must go back
 * exactly once, which Interrupt sees to.
 */
using Axis = Vitrail.Battle.Character50020Skill2.Info.Axis;

namespace Vitrail.Battle;

/// <summary>The beam of a <see cref="Character50020Skill2"/>. One that never meets a hard block keeps growing.</summary>
internal sealed class LightningBeam : Loopable
{
    /// <summary>
    /// Limits the ray and is the length of an active beam that loses its hit; the growth itself is
    /// not capped by it.
    /// </summary>
    private const float MaxLength = 40;

    private readonly Character50020Skill2.Info info;
    private readonly Transform positionJoint;
    private readonly Transform rotationJoint;
    private readonly Vector2 axis;
    private readonly string[] walls;
    private readonly List<Collider> passableWalls;
    private readonly int hardBlocks = EntityLayerName.HardBlock.ToLayerMask();
    private readonly SceneObject effect;
    private State state;
    private Collider? hitCollider;
    private float elapsed;
    private float length;

    public LightningBeam(Character50020Skill2.Info info, SceneObject template, SceneObject body, MapColliderBoundariesConfig map)
    {
        this.info = info;
        (positionJoint, rotationJoint) = (FindJoint(body, info.joint), FindJoint(body, info.jointRotation));
        axis = info.ShowAxisOfRotationJoint() switch
        {
            Axis.Up => Vector3.Up,
            Axis.Right => Vector3.Right,
            Axis.Forward => Vector3.Forward,
            _ => info.axis,
        };
        walls = info.wall.Replace(" ", "").Split(',');
        // Walls not named in the info are left out of the ray cast, so the beam passes through
        // them.
        passableWalls =
        [
            .. map.ShowWalls().Where(wall => !walls.Contains(wall.Name)).SelectMany(wall => wall.GetAllInChildren<Collider>()),
        ];
        effect = SimplePoolVfx.Instance.InstantiateObject(template);
        // A zero direction shrinks the effect to a point at the joint until the first LateUpdate.
        Show(positionJoint.Position, Vector2.Zero);
    }

    public enum Obstacle
    {
        Undefined,
        Ground,
        Wall,
    }

    private enum State
    {
        Expand,
        Active,
        Colapse,
    }

    public bool IsFinished { get; private set; }
    public bool EndsWithSkill => true;
    /// <summary>
    /// Turns false again when an active beam loses its hit, so strikes pause until it meets
    /// something.
    /// </summary>
    public bool IsGroundOrWallReached => !IsFinished && state == State.Active && hitCollider != null;
    public Vector2 HitPosition { get; private set; }

    public Obstacle HitObstacle =>
        hitCollider?.Owner.Name switch
        {
            "top" or "bottom" => Obstacle.Ground,
            { } name when walls.Contains(name) => Obstacle.Wall,
            _ => Obstacle.Undefined,
        };

    public void Update(float dt) { }

    public void LateUpdate(float dt)
    {
        if (IsFinished)
            return;
        elapsed += dt;
        Vector2 origin = positionJoint.Position;
        var direction = axis.TurnedBy(rotationJoint.Plane).Normalized;
        hitCollider = Collisions.CastRay(origin, direction, MaxLength, hardBlocks, out var hit, passableWalls) ? hit.Collider : null;
        Resize(hitCollider == null ? null : hit.Distance, dt);
        Show(origin, direction);
        if (state == State.Colapse && length <= 0)
            Interrupt();
    }

    /// <summary>
    /// May be called again after the beam has shrunk away; the check keeps the effect from being
    /// returned twice.
    /// </summary>
    public void Interrupt()
    {
        if (!IsFinished)
            SimplePoolVfx.Instance.ReturnPool(effect);
        IsFinished = true;
    }

    private static Transform FindJoint(SceneObject body, string name) =>
        body.FindDeepChild(name)?.Transform ?? throw new InvalidOperationException($"{body} has no joint \"{name}\"");

    private void Resize(float? hitDistance, float dt)
    {
        // A null distance compares as false, so a beam without a hit goes on expanding. With a hit
        // at 5 and a length of 5.3, the beam becomes active and is cut back to 5.
        if (state == State.Expand && hitDistance <= length)
            state = State.Active;
        // The time counts from the beam's start, growth included. If it is already over on
        // contact, the beam goes from Expand to Colapse within this call and is never seen as
        // active.
        if (state == State.Active && elapsed >= info.duration)
            (state, length) = (State.Colapse, hitDistance ?? length);
        length = state switch
        {
            State.Expand => length + info.expandSpeed * dt,
            State.Active => hitDistance ?? MaxLength,
            _ => length - info.colapseSpeed * dt,
        };
    }

    private void Show(Vector2 origin, Vector2 direction)
    {
        HitPosition = origin + direction * length;
        effect.GetInChildren<LightningBolt>()?.Span(origin, HitPosition);
    }
}
