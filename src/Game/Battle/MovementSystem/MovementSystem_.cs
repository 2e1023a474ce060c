using static Vitrail.Battle.MovementSystem_.Action;
using static Vitrail.Battle.RequestType;

namespace Vitrail.Battle;

/// <summary>
/// Moves every creature once per step: resolves conflicts between its requests, sums their displacements, and reports when a dash or a fall
/// has ended.
/// </summary>
public sealed class MovementSystem_ : EntityProcessingSystemWithLocalTimeScale
{
    /// <summary>What happens when a later request meets an earlier one, the current.</summary>
    public enum Action
    {
        AllowCurrent = 0,
        AllowNew = 1,
        AbortCurrent = 2,
        AbortNew = 3,
        AbortCurrentIfDifferentDirectionOtherwiseAbortNew = 4,
    }

    /// <summary>For each earlier request type, the action for each later type. Unlisted types run together.</summary>
    private static readonly Dictionary<RequestType, (RequestType Type, Action Action)[]> mixingRules = new()
    {
        [Run] =
        [
            (Run, AbortCurrent),
            (Dash, AbortCurrent),
            (StationaryJump, AllowNew),
            (MovingJump, AbortCurrent),
            (Blast, AbortCurrent),
            (Move, AbortCurrent),
        ],
        [Dash] =
        [
            (Run, AbortCurrentIfDifferentDirectionOtherwiseAbortNew),
            (Dash, AbortCurrent),
            (StationaryJump, AbortCurrent),
            (MovingJump, AbortCurrent),
            (RequestType.ChangeMovingDirection, AllowNew),
            (Blast, AbortCurrent),
            (Move, AbortNew),
            (Teleport, AbortNew),
        ],
        [StationaryJump] =
        [
            (Run, AllowNew),
            (Dash, AbortCurrent),
            (StationaryJump, AbortCurrent),
            (MovingJump, AbortCurrent),
            (Blast, AbortCurrent),
            (Move, AllowNew),
            (Teleport, AbortCurrent),
        ],
        [MovingJump] =
        [
            (Run, AbortNew),
            (Dash, AbortCurrent),
            (StationaryJump, AbortCurrent),
            (MovingJump, AbortCurrent),
            (Blast, AbortCurrent),
            (Move, AbortNew),
            (Teleport, AbortCurrent),
        ],
        [Fall] =
        [
            (Run, AllowNew),
            (Dash, AbortCurrent),
            (StationaryJump, AbortCurrent),
            (MovingJump, AbortCurrent),
            (Blast, AbortCurrent),
            (Teleport, AbortCurrent),
        ],
        [RequestType.ChangeMovingDirection] = [(Blast, AbortCurrent)],
        [Blast] = [(Blast, AbortCurrent)],
        [Move] = [(Run, AbortCurrent), (Dash, AbortCurrent), (StationaryJump, AllowNew), (MovingJump, AbortCurrent), (Blast, AbortCurrent)],
        [Teleport] =
        [
            (Run, AbortNew),
            (Dash, AbortNew),
            (StationaryJump, AbortNew),
            (MovingJump, AbortNew),
            (RequestType.ChangeMovingDirection, AbortNew),
            (Blast, AbortNew),
            (Move, AbortNew),
            (Teleport, AbortCurrent),
        ],
        [RequestType.Vibration] = [],
    };

    /// <summary>In units; a longer step does not count as walking.</summary>
    private const float MaxStride = 1;

    /// <summary>Requests that have ended in this step.</summary>
    private readonly List<Request> completed = [];

    public MovementSystem_()
        : base(Aspect.All(typeof(MovementComponent), typeof(EntitySceneObjectComponent)), subscribeSimTime: true) { }

    /// <summary>The row for a request type; null for an unknown type.</summary>
    public static (RequestType Type, Action Action)[]? RuleOf(RequestType type) => mixingRules.GetValueOrDefault(type);

    /// <summary>Compares each request with all later ones. One that was just aborted still takes part.</summary>
    public static void MixRequests(List<Request> requests)
    {
        for (var i = 0; i < requests.Count - 1; i++)
        {
            var current = requests[i];
            if (current.IsCompleted())
                continue;
            var rule =
                current.GetRule()
                ?? throw new InvalidOperationException(
                    $"MovementSystem_: mixing configuration not found for request of type {current.GetType().Name}"
                );
            for (var j = i + 1; j < requests.Count; j++)
                if (!current.CorunningRequests().Contains(requests[j]))
                    Mix(current, requests[j], rule);
        }
    }

    protected override void OnProcess(Entity entity, float dt)
    {
        var movement = entity.GetComponent<MovementComponent>()!;
        if (movement.IsPaused)
            return;
        var requests = movement.MovementRequests;
        MixRequests(requests);
        var total = Request(requests, movement, dt);
        if (total == Vector2.Zero)
        {
            if (requests.Count == 0 && movement is { IsGrounded: false, IsFallable: true })
                ApplyGravity(movement);
        }
        else if (total.Y == 0 && movement.IsFallable)
        {
            Walk(movement, total.X);
        }
        else
        {
            movement.Move(total);
        }
        EndRequests(movement);
        movement.Velocity = dt > 0 ? total / dt : Vector2.Zero;
    }

    /// <summary>Moves sideways along the ground, and falls where it ends unless something supports the creature.</summary>
    private static void Walk(MovementComponent movement, float distance)
    {
        // A request also carries the creature through the step in which it runs out.
        var isCarried = movement.MovementRequests.Exists(static request =>
            !(request.IsCompleted() && request.CompleteReason() == Reason.Abort)
            && request.ShowRequestType() is not (Run or Move or RequestType.ChangeMovingDirection)
        );
        if (MathF.Abs(distance) < MaxStride)
            movement.MoveOnGround(distance);
        else
            movement.Move(new(distance, 0));
        movement.UpdateGround();
        if (!isCarried && !movement.IsGrounded)
            ApplyGravity(movement);
    }

    private static void ApplyGravity(MovementComponent movement) => movement.AddMovementRequest(new AutomaticFall(movement.Gravity));

    private static void Mix(Request current, Request other, (RequestType Type, Action Action)[] rule)
    {
        var type = other.ShowRequestType();
        foreach (var (against, action) in rule)
        {
            if (against == type)
                Apply(action, current, other);
        }
    }

    private static void Apply(Action action, Request current, Request other)
    {
        switch (action)
        {
            case AbortCurrent:
                current.Abort();
                break;
            case AbortNew:
                other.Abort();
                current.OnOtherRequestAction(other, AbortNew);
                break;
            case AbortCurrentIfDifferentDirectionOtherwiseAbortNew
                when current is DirectionalRequest one && other is DirectionalRequest two:
                (one.ShowDirection() == two.ShowDirection() ? other : current).Abort();
                break;
        }
    }

    /// <summary>The requests' total displacement in this step.</summary>
    private static Vector2 Request(List<Request> requests, MovementComponent movement, float dt)
    {
        Vector2 velocity = default,
            displacement = default;
        for (var i = 0; i < requests.Count; i++)
        {
            var request = requests[i];
            if (request.IsCompleted())
                continue;
            request.Update(dt);
            velocity += request.VelocityModifier(movement, dt);
            displacement += request.Displacement(movement, dt);
        }
        return velocity * dt + displacement;
    }

    private void EndRequests(MovementComponent movement)
    {
        var requests = movement.MovementRequests;
        var sourceType = RequestType.Fall;
        var isFallOver = false;
        completed.Clear();
        try
        {
            // Requests that handlers add meanwhile run in the next step.
            for (int i = 0, count = requests.Count; i < count; i++)
            {
                var request = requests[i];
                request.LateUpdate();
                if (!request.IsCompleted())
                    continue;
                completed.Add(request);
                sourceType = request.ShowRequestType();
                if (sourceType == Dash)
                    movement.DashEndHandler?.Invoke(this, new(request.CompleteReason()));
                else if (sourceType is StationaryJump or MovingJump or RequestType.Fall or Blast)
                    isFallOver |= request.CompleteReason() == Reason.EndOfLifeCycle;
            }
            if (isFallOver)
                movement.FallEndHandler?.Invoke(this, new(sourceType));
        }
        finally
        {
            foreach (var request in completed)
                requests.Remove(request);
        }
    }

    /// <summary>
    /// The fall that the system starts by itself. Falls add up, so it yields to one that a caller asks for. It is not
    /// aborted then, because a skill may have adopted it and be waiting for its landing.
    /// </summary>
    private sealed class AutomaticFall(float gravity) : FallRequest(gravity)
    {
        public override Vector2 VelocityModifier(MovementComponent movementComponent, float dt)
        {
            foreach (var other in movementComponent.MovementRequests)
                if (other != this && other.ShowRequestType() == RequestType.Fall && !other.IsCompleted())
                    return Vector2.Zero;
            return base.VelocityModifier(movementComponent, dt);
        }
    }
}
