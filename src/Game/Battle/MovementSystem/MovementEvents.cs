namespace Vitrail.Battle;

public sealed class DashEndEventArgs(Reason reason) : EventArgs
{
    public Reason Reason { get; } = reason;
}

/// <param name="sourceRequestType">The last request that ended in the same step.</param>
public sealed class FallEndEventArgs(RequestType sourceRequestType) : EventArgs
{
    public RequestType SourceRequestType { get; } = sourceRequestType;
}

/// <param name="collision">What the move met first.</param>
public sealed class WallCollisionEventArgs(GavethCollision collision) : EventArgs
{
    public GavethCollision Collision { get; } = collision;
}
