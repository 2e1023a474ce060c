namespace Vitrail.Battle;

/// <summary>Covers a distance to one side in a given time, fast at first unless the speed is to stay the same.</summary>
/// <param name="blendTime">Seconds in which the dash blends into the next motion; used only for animation.</param>
public class DashRequest(float dashDistance, float dashDuration, float blendTime, bool constantSpeed) : MovementRequest, DirectionalRequest
{
    private List<Request>? corunningRequests;
    private Vector2 direction;
    private float elapsed;
    private float previousTraveledDistance;

    public float BlendTime => blendTime;

    protected override bool IsOver => elapsed >= dashDuration;

    public override void Update(float dt)
    {
        if (elapsed == 0)
            direction = Component.MovingDirection.ToLeftOrRightDirection();
        elapsed += dt;
    }

    public override Vector2 Displacement(MovementComponent movementComponent, float dt)
    {
        var share = MathF.Min(elapsed / dashDuration, 1);
        var traveled = dashDistance * (constantSpeed ? share : share * (2 - share));
        var step = traveled - previousTraveledDistance;
        previousTraveledDistance = traveled;
        return direction * step;
    }

    public override RequestType ShowRequestType() => RequestType.Dash;

    public Direction ShowDirection() => direction == Vector2.Left ? Direction.Left : Direction.Right;

    /// <summary>Lets another request continue beside this one.</summary>
    public void AddCorunningRequest(Request? request)
    {
        if (request != null)
            (corunningRequests ??= []).Add(request);
    }

    public override IReadOnlyList<Request> CorunningRequests() => corunningRequests ?? base.CorunningRequests();

    protected void SetDirection(Vector2 value) => direction = value;
}
