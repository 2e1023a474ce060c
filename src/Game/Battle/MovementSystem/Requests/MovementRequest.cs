namespace Vitrail.Battle;

/// <summary>Base class of requests: no displacement, and it ends only on demand.</summary>
public abstract class MovementRequest : Request
{
    /// <summary>A shared empty list, since most requests never need their own.</summary>
    private static readonly IReadOnlyList<Request> NoRequests = [];

    /// <summary>Null until the request is added.</summary>
    protected MovementComponent Component { get; private set; } = null!;

    protected bool Aborted { get; private set; }

    /// <summary>The request has run its course.</summary>
    protected virtual bool IsOver => false;

    public (RequestType Type, MovementSystem_.Action Action)[]? GetRule() => MovementSystem_.RuleOf(ShowRequestType());

    public virtual void OnAddToMovementComponent(MovementComponent movementComponent) => Component = movementComponent;

    public virtual void Update(float dt) { }

    public virtual void LateUpdate() { }

    public abstract RequestType ShowRequestType();

    public virtual bool IsCompleted() => Aborted || IsOver;

    public virtual Vector2 VelocityModifier(MovementComponent movementComponent, float dt) => Vector2.Zero;

    public virtual Vector2 Displacement(MovementComponent movementComponent, float dt) => Vector2.Zero;

    public void Abort() => Aborted = true;

    public virtual void OnOtherRequestAction(Request other, MovementSystem_.Action action) { }

    public virtual Reason CompleteReason() => Aborted ? Reason.Abort : Reason.EndOfLifeCycle;

    public virtual IReadOnlyList<Request> CorunningRequests() => NoRequests;
}
