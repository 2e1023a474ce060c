namespace Vitrail.Battle;

/// <summary>
/// Where a creature is, which way it looks and moves, and what drives it. Others add requests; the movement system
/// carries them out.
/// </summary>
public sealed class MovementComponent : PromiseComponent
{
    private const float MinDirectionLength = 0.00001f;

    /// <summary>A body that could not fall for so many moves rests on something, even if no probe finds ground to stand on.</summary>
    private const int MovesUntilRest = 30;

    private readonly Promise p;
    private readonly List<SceneObject> walls;
    private readonly RotationMode rotationMode;
    private Vector2 movingDirection = Vector2.Right;
    private Direction facingDirection = Direction.Right;
    private float scaleOnX;
    private bool isGroundAfterLastMove = true;
    private int pauseCount;

    /// <summary>The moves in a row that should have led down, but hardly did.</summary>
    private int blockedFalls;

    /// <param name="esc">Its jump settings determine the fall speed.</param>
    /// <param name="debugable">Currently unused.</param>
    public MovementComponent(
        StatsComponent statsComp,
        EntitySceneObjectComponent goc,
        EquippedSkillsComponent esc,
        Debugable debugable,
        MapColliderBoundariesConfig mapColliderBoundariesConfig
    )
        : this(statsComp.CharacterStats, statsComp.BasicStatsFromConfig.ShowRotationMode(), goc, mapColliderBoundariesConfig, esc) { }

    /// <summary>For creatures without skills too.</summary>
    public MovementComponent(
        BakedStatsContainer stats,
        RotationMode rotationMode,
        EntitySceneObjectComponent goc,
        MapColliderBoundariesConfig mapColliderBoundariesConfig,
        EquippedSkillsComponent? esc = null
    )
    {
        this.rotationMode = rotationMode;
        walls = mapColliderBoundariesConfig.ShowWalls();
        ConfigData = new(stats, mapColliderBoundariesConfig);
        p = Promise
            .All(goc.GetCreationPromise(), esc?.GetCreationPromise() ?? Promise.Resolved())
            .Then(() =>
            {
                OnSceneObjectInstantiated(goc.SceneObject!);
                if (esc != null)
                    ConfigGravity(esc);
            });
    }

    /// <summary>A dash was finished or aborted.</summary>
    public EventHandler<DashEndEventArgs>? DashEndHandler { get; set; }

    /// <summary>A jump, a fall or a blast came to the ground.</summary>
    public EventHandler<FallEndEventArgs>? FallEndHandler { get; set; }

    /// <summary>The first move on the ground after one in the air.</summary>
    public EventHandler? OnGroundHandler { get; set; }

    /// <summary>A move met an end of the map before anything else.</summary>
    public EventHandler<WallCollisionEventArgs>? WallCollisionHandler { get; set; }

    public Config ConfigData { get; }

    /// <summary>In the order in which they were added.</summary>
    public List<Request> MovementRequests { get; } = [];

    public GavethCharacterController GavethCharacterController { get; private set; } = null!;
    public SceneObject SceneObject { get; private set; } = null!;
    public Transform Transform => SceneObject.Transform;

    /// <summary>Units per second in the last step.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>For falls that were not requested; the sign is ignored.</summary>
    public float Gravity { get; set; } = Config.defaultGravity;

    /// <summary>It stands, or it is stuck, for example against a ledge at the foot of a gate.</summary>
    public bool IsGrounded => GavethCharacterController.IsGrounded || blockedFalls >= MovesUntilRest;

    public bool IsFallable => ConfigData.IsFallable;
    public bool IsPaused => pauseCount > 0;

    /// <summary>A run is in progress or has just finished.</summary>
    public bool IsRunning
    {
        get
        {
            foreach (var request in MovementRequests)
                if (request.ShowRequestType() == RequestType.Run && !(request.IsCompleted() && request.CompleteReason() == Reason.Abort))
                    return true;
            return false;
        }
    }

    /// <summary>Setting it moves the creature there, as far as the map allows.</summary>
    public Vector2 Position
    {
        get => Transform.Position;
        set => Move(value - Position);
    }

    /// <summary>The size of the body, without the mirroring that shows its facing.</summary>
    public Vector3 Scale
    {
        get => Transform.LocalScale with { X = scaleOnX };
        set
        {
            var isMirrored = Transform.LocalScale.X * scaleOnX < 0;
            scaleOnX = value.X;
            Transform.LocalScale = isMirrored ? value with { X = -value.X } : value;
        }
    }

    public Vector3 PositionV3 => Transform.Position;
    public Quaternion Orientation => Transform.Rotation;

    /// <summary>Of length 1, or zero.</summary>
    public Vector2 MovingDirection
    {
        get => movingDirection;
        set => movingDirection = value.Length > MinDirectionLength ? value / value.Length : Vector2.Zero;
    }

    public Direction FacingDirection
    {
        get => facingDirection;
        set
        {
            if (value != facingDirection)
                ShowFacing(value);
            facingDirection = value;
        }
    }

    public Promise GetCreationPromise() => p;

    public void AddMovementRequest(Request? request)
    {
        if (request == null)
            return;
        MovementRequests.Add(request);
        request.OnAddToMovementComponent(this);
    }

    public void AbortMovementRequest(RequestType type)
    {
        foreach (var request in MovementRequests)
            if (request.ShowRequestType() == type)
                request.Abort();
    }

    public void AbortAllRequests()
    {
        foreach (var request in MovementRequests)
            request.Abort();
    }

    /// <summary>Sets the position without raising events.</summary>
    public void ForceSetPosition(Vector3 position) => Transform.Position = position;

    public void Move(Vector2 delta)
    {
        if (ConfigData.IsImmovable)
            return;
        var height = Position.Y;
        MoveBody(delta);
        var isBlocked = delta.Y < 0 && height - Position.Y < -delta.Y / 10;
        blockedFalls = isBlocked ? blockedFalls + 1 : 0;
        DetectLanding();
    }

    /// <summary>Moves to the side and stays on the ground while it rises or falls away; over an edge the height stays.</summary>
    public void MoveOnGround(float distance)
    {
        if (ConfigData.IsImmovable)
            return;
        blockedFalls = 0;
        FollowGround(distance);
        // Only now: on a hilltop the body is in the air between the two moves.
        DetectLanding();
    }

    public void ClampPositionToGround()
    {
        var position = Transform.Position;
        var height = ConfigData.mapColliderBoundariesConfig.ClampPositionToGround(position).Y - position.Y;
        if (height != 0)
            Move(new(0, height));
    }

    /// <summary>Probes the ground again; horizontal moves alone do not.</summary>
    public void UpdateGround()
    {
        blockedFalls = 0;
        GavethCharacterController.ProbeGround(3);
    }

    /// <summary>Keeps everything as it is until as many calls of <see cref="Unpause"/>.</summary>
    public void Pause() => pauseCount++;

    public void Unpause() => pauseCount = Math.Max(0, pauseCount - 1);

    /// <summary>Shows the direction even when it is the present one.</summary>
    public void ForceFacingDirection(Direction value)
    {
        facingDirection = value.Opposite();
        FacingDirection = value;
    }

    public void SetFacingDirectionWithoutRotation(Direction value) => facingDirection = value;

    public void FaceTowardPoint(Vector2 point) => FacingDirection = point.X >= Position.X ? Direction.Right : Direction.Left;

    public void SetOrientation(Quaternion rotation) => Transform.Rotation = rotation;

    private void MoveBody(Vector2 delta)
    {
        var contacts = GavethCharacterController.Move(delta);
        if (contacts.Count > 0 && walls.Contains(contacts[0].sceneObject))
            WallCollisionHandler?.Invoke(this, new(contacts[0]));
    }

    private void DetectLanding()
    {
        var hasLanded = IsGrounded && !isGroundAfterLastMove;
        isGroundAfterLastMove = IsGrounded;
        if (hasLanded)
            OnGroundHandler?.Invoke(this, EventArgs.Empty);
    }

    private void FollowGround(float distance)
    {
        const float bump = 0.02f;

        var ground = GavethCharacterController.currentGround;
        var wasGrounded = ground.IsGrounded(GavethCharacterController.GroundDistance, out var normal);
        var rise = Rise(distance, normal);
        MoveBody(new(distance, rise));
        if (!wasGrounded)
            return;
        UpdateGround();
        var drop = ground.Distance - GavethCharacterController.RestingDistance;
        if (IsGrounded || drop > MathF.Abs(rise) + MathF.Abs(Rise(distance, ground.PrimaryNormal)) + bump)
            return;
        var edge = Transform.Position;
        MoveBody(new(0, -drop));
        if (!IsGrounded)
            ForceSetPosition(edge);

        static float Rise(float distance, Vector3 normal) => normal.Y > 0 ? -distance * normal.X / normal.Y : 0;
    }

    private void OnSceneObjectInstantiated(SceneObject body)
    {
        SceneObject = body;
        scaleOnX = body.Transform.LocalScale.X;
        var collider =
            body.Get<ColliderConfigData>() ?? throw new InvalidOperationException($"\"{body}\" has no {nameof(ColliderConfigData)}");
        GavethCharacterController = new(body, collider, body.Get<WeightColliders>(), ConfigData.mapColliderBoundariesConfig);
        UpdateGround();
    }

    /// <summary>Derives gravity from the creature's jump; creatures that cannot jump fall more slowly.</summary>
    private void ConfigGravity(EquippedSkillsComponent esc)
    {
        if (!esc.EquippedSkills.IsJumpEquipped())
            return;
        if (
            esc.EquippedSkills.GetJump().SkillConfig.eventCollection is [var phase, ..]
            && phase.FindEvents(ActionType.Jump) is [{ action: JumpAction jump }, ..]
        )
            Gravity = BetterJump.GravityForGrounding(jump.height, jump.timeToGround);
    }

    private void ShowFacing(Direction value)
    {
        var side = value.ToNormalizedVector2();
        if (!IsFallable)
            side = side.ToLeftOrRightDirection();
        // Looking up or down keeps the facing; a zero width would make the body invisible.
        if (rotationMode == RotationMode.ScaleX && side.X != 0)
            Transform.LocalScale = new(side.X * scaleOnX, Transform.LocalScale.Y, Transform.LocalScale.Z);
        else if (rotationMode == RotationMode.Rotation)
            Transform.Right = side;
    }

    /// <summary>The creature and map data that movement needs.</summary>
    public sealed class Config
    {
        public const float defaultGravity = 9.8f;

        private readonly Stats speedStats;
        private readonly Stats immovableStats;

        internal Config(BakedStatsContainer stats, MapColliderBoundariesConfig mapColliderBoundariesConfig)
        {
            this.mapColliderBoundariesConfig = mapColliderBoundariesConfig;
            speedStats = Find(StatsType.MoveSpeed);
            IsFallable = Find(StatsType.Fallable).BoolValue;
            immovableStats = Find(StatsType.Immovable);

            Stats Find(StatsType type) => stats.FindStats(type) ?? throw new InvalidOperationException($"Cannot find stats of type {type}");
        }

        public MapColliderBoundariesConfig mapColliderBoundariesConfig { get; }
        public bool IsFallable { get; set; }
        public float mass { get; set; }
        public bool IsImmovable => immovableStats.BoolValue;

        /// <summary>Units per second, with all that speeds up or slows down now.</summary>
        public float MoveSpeed => speedStats.BakedFloatValue;

        public float BakedMoveSpeedToBaseSpeedRatio => speedStats.BakedFloatValueToBaseFloatValueRatio;
    }
}
