namespace Vitrail.Battle;

/// <summary>
/// Moves a body without penetrating the map: stops it at walls, keeps it between ground and ceiling, and pushes its spheres out of
/// remaining overlaps.
/// </summary>
public sealed class GavethCharacterController
{
    /// <summary>How far a probe may look for the ground that the body stands on.</summary>
    public const float GroundDistance = 0.06f;

    /// <summary>How far it looks when the body rests on flat ground.</summary>
    public const float RestingDistance = GavethGround.Lift + GavethGround.Slack;

    private const float TinyTolerance = 0.01f;
    private const int MaxPushbackIterations = 2;

    private static readonly string[] walkableLayersOfCreatureEntity =
    [
        nameof(EntityLayerName.HardBlock),
        nameof(EntityLayerName.SoftBlock),
        nameof(EntityLayerName.Gate),
    ];

    private static readonly string[] walkableLayersOfPetCreatureEntity =
    [
        nameof(EntityLayerName.HardBlock),
        nameof(EntityLayerName.SoftBlock),
    ];

    private static readonly RunState<GavethCollisionType> defaultCollisionType = new(() =>
        new SceneObject("DefaultGavethCollisionType").Add<GavethCollisionType>()
    );

    private readonly Transform transform;
    private readonly ColliderConfigData colliderConfigData;
    private readonly MapColliderBoundariesConfig mapCollider;
    private readonly List<Collider> ignoredColliders = [];
    private readonly List<GavethCollision> firstCollisionData = [];
    private readonly List<Collider> touched = [];

    public GavethCharacterController(
        SceneObject sceneObject,
        ColliderConfigData config,
        WeightColliders? weightColliders,
        MapColliderBoundariesConfig mapCollider
    )
    {
        transform = sceneObject.Transform;
        colliderConfigData = config;
        this.mapCollider = mapCollider;
        if (config.ownCollider != null)
            IgnoreCollider(config.ownCollider);
        foreach (var part in weightColliders?.colliders ?? [])
            if (part.collider != null && !ignoredColliders.Contains(part.collider))
                IgnoreCollider(part.collider);
        if (config.feet == null)
            DLog.LogError("[GavethCharacterController] Feet not found on controller");
        if (config.head == null)
            DLog.LogError("[GavethCharacterController] Head not found on controller");
        feet = config.feet ?? new() { isFeet = true };
        body = config.body ?? new();
        head = config.head ?? new() { isHead = true };
        UpdateLayer(walkableLayersOfCreatureEntity, default(EntityLayerName).FromIndex(sceneObject.Layer));
    }

    /// <summary>The layers that the body collides with and stands on.</summary>
    public int Walkable { get; private set; }

    public GavethGround currentGround { get; private set; } = null!;
    public CollisionSphere feet { get; }
    public CollisionSphere body { get; }
    public CollisionSphere head { get; }

    /// <summary>The collisions of the last pushback.</summary>
    public List<GavethCollision> collisionData { get; } = [];

    /// <summary>Bodies on surfaces without a kind of their own go by this one.</summary>
    public GavethCollisionType DefaultCollisionType => defaultCollisionType.Value;

    /// <summary>What no query of the body may see.</summary>
    public List<Collider> IgnoredColliders => ignoredColliders;

    public Vector3 groundOffset { get; set; }
    public Vector3 lastGroundPosition { get; set; }
    public bool cachedIsGrounded { get; set; }

    public bool IsGrounded => currentGround.IsGrounded(GroundDistance);

    /// <summary>The head touches something above it.</summary>
    public bool IsCeiling => Collisions.CastRay(SpherePosition(head), Vector2.Up, radius + TinyTolerance, Walkable, out _);

    public float radius => colliderConfigData.radius;
    public float height => Vector3.Distance(SpherePosition(head), SpherePosition(feet)) + 2 * radius;
    public Vector3 up => Vector3.Up;

    /// <summary>Of the body, which may be turned.</summary>
    public Vector3 down => -transform.Up;

    public Vector3 Position => transform.Position;

    /// <summary>Chooses what the body collides with. Only creatures collide with anything.</summary>
    public void UpdateLayer(string[] layers, EntityLayerName entityLayer)
    {
        if (entityLayer != EntityLayerName.CreatureEntity)
            throw new ArgumentException($"Walkable layers config not found for entity of layer {entityLayer}");
        Walkable = Layers.Mask(layers);
        currentGround = new(Walkable, this);
    }

    /// <summary>Pets pass gates.</summary>
    public void UpdateLayerForPet(EntityLayerName entityLayer) => UpdateLayer(walkableLayersOfPetCreatureEntity, entityLayer);

    public void IgnoreCollider(Collider collider) => ignoredColliders.Add(collider);

    public void RemoveIgnoredCollider(Collider collider) => ignoredColliders.Remove(collider);

    public void ClearIgnoredColliders() => ignoredColliders.Clear();

    /// <summary>The middle of a sphere in the world.</summary>
    public Vector3 SpherePosition(CollisionSphere sphere) => BattleUtils.SpherePosition(transform, sphere);

    public bool PointBelowHead(Vector3 point) => Vector3.Angle(point - SpherePosition(head), up) > 89;

    public bool PointAboveFeet(Vector3 point) => Vector3.Angle(point - SpherePosition(feet), down) > 89;

    /// <summary>Moves as far as the map allows.</summary>
    /// <returns>What the body met, the first contact first. The next move uses the same list.</returns>
    public List<GavethCollision> Move(Vector3 delta)
    {
        firstCollisionData.Clear();
        if (delta.X != 0)
            delta.X = CheckAndValidateMaxX(delta.X);
        transform.Position += delta;
        if (delta.Y != 0)
            CheckAndValidateMaxY(delta.Y);
        for (var i = 0; i <= MaxPushbackIterations && Pushback(); i++) { }
        if (delta.Y != 0)
            ProbeGround(MaxPushbackIterations);
        return firstCollisionData;
    }

    /// <param name="iterations">Ground is found in one go, however many are allowed.</param>
    public void ProbeGround(int iterations) => currentGround.ProbeGround(SpherePosition(feet), iterations);

    /// <summary>
    /// Shortens a way to the side, so that a fast body doesn't jump through a wall. The last sphere that meets one decides.
    /// </summary>
    private float CheckAndValidateMaxX(float way)
    {
        var side = MathF.Sign(way);
        // A body that entered the wall would be lifted onto the ground in there, and on a slope never land on its own.
        var reach = MathF.Abs(way) + radius;
        var allowed = way;
        foreach (var sphere in colliderConfigData.spheres)
        {
            if (!Collisions.CastRay((Vector2)transform.Position + sphere.offset, new(side, 0), reach, Walkable, out var hit))
                continue;
            allowed = MathF.Max(0, hit.Distance - radius) * side;
            firstCollisionData.Add(new(sphere, hit.Collider.Get<GavethCollisionType>(), hit.Collider.Owner, hit.Point, hit.Normal));
        }
        return allowed;
    }

    /// <summary>Keeps the feet above the ground of the map and the head below its ceiling.</summary>
    private void CheckAndValidateMaxY(float way)
    {
        var position = transform.Position;
        var edge = (way < 0 ? feet : head).offset.Y - radius;
        var limit = (way < 0 ? mapCollider.ClampPositionToGround(position) : mapCollider.ClampPositionToCeil(position)).Y - edge;
        if (way < 0 ? position.Y < limit : position.Y > limit)
            transform.Position = new(position.X, limit, position.Z);
    }

    /// <summary>Pushes every sphere out of its overlaps; returns false if there were none.</summary>
    private bool Pushback()
    {
        collisionData.Clear();
        foreach (var sphere in colliderConfigData.spheres)
        {
            touched.Clear();
            Collisions.FindInCircle(SpherePosition(sphere), radius, Walkable, touched, ignoredColliders);
            foreach (var collider in touched)
                if (!collider.IsTrigger)
                    PushOut(sphere, collider);
        }
        return collisionData.Count > 0;
    }

    private void PushOut(CollisionSphere sphere, Collider collider)
    {
        // Earlier pushes have moved the sphere.
        Vector2 middle = SpherePosition(sphere);
        var surface = collider.ClosestPoint(middle);
        var way = surface - middle;
        if (way == Vector2.Zero)
            return;
        var isOutside = !collider.Contains(middle);
        if (isOutside && way.Length >= radius)
            return;
        var push = way.Normalized * (isOutside ? way.Length - radius : way.Length + radius);
        transform.Position += (Vector3)push;

        collider.CastCircle(middle + push, TinyTolerance, surface - (middle + push), float.PositiveInfinity, out var hit);
        var contact = new GavethCollision(
            sphere,
            collider.Get<GavethCollisionType>() ?? DefaultCollisionType,
            collider.Owner,
            surface,
            hit.Normal
        );
        collisionData.Add(contact);
        if (firstCollisionData.Count == 0)
            firstCollisionData.Add(contact);
    }
}
