namespace Vitrail.Battle;

/// <summary>How a request ended.</summary>
public enum Reason
{
    EndOfLifeCycle = 0,
    Abort = 1,
}

/// <summary>
/// One kind of motion over time. It does not move the creature itself: each step the movement system queries every request's displacement
/// and applies the sum.
/// </summary>
public interface Request
{
    /// <summary>What this kind does to requests that come after it.</summary>
    (RequestType Type, MovementSystem_.Action Action)[]? GetRule();

    /// <summary>The request has joined the component's list.</summary>
    void OnAddToMovementComponent(MovementComponent movementComponent);

    /// <summary>Moves on by a step. Finished requests are left alone.</summary>
    void Update(float dt);

    /// <summary>Called after the creature has moved, also on finished requests.</summary>
    void LateUpdate();

    RequestType ShowRequestType();

    /// <summary>Finished or aborted.</summary>
    bool IsCompleted();

    /// <summary>Units per second in this step.</summary>
    Vector2 VelocityModifier(MovementComponent movementComponent, float dt);

    /// <summary>Units in this step.</summary>
    Vector2 Displacement(MovementComponent movementComponent, float dt);

    void Abort();

    /// <summary>A later request was aborted because of this one.</summary>
    void OnOtherRequestAction(Request other, MovementSystem_.Action action);

    Reason CompleteReason();

    /// <summary>Requests that may run together with this one, regardless of the rules.</summary>
    IReadOnlyList<Request> CorunningRequests();
}

/// <summary>A request with a horizontal direction.</summary>
public interface DirectionalRequest
{
    Direction ShowDirection();
}
