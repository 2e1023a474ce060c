namespace Vitrail.Battle;

/// <summary>Runs for one step in the creature's moving direction; holding a direction adds one each step.</summary>
public sealed class RunRequest : MovementRequest, DirectionalRequest
{
    private readonly Direction? wanted;
    private Direction runDirection;
    private bool isOver;

    private RunRequest(Direction? wanted) => this.wanted = wanted;

    protected override bool IsOver => isOver;

    public static RunRequest FollowCurrentDirection() => new(null);

    /// <param name="direction">Informational only; the creature's moving direction determines the motion.</param>
    public static RunRequest FollowNewDirection(Direction direction) => new(direction);

    public override void OnAddToMovementComponent(MovementComponent movementComponent)
    {
        base.OnAddToMovementComponent(movementComponent);
        runDirection = wanted ?? (movementComponent.MovingDirection == Vector2.Left ? Direction.Left : Direction.Right);
    }

    public override void Update(float dt) => isOver = true;

    public override RequestType ShowRequestType() => RequestType.Run;

    public Direction ShowDirection() => runDirection;

    public override Vector2 VelocityModifier(MovementComponent movementComponent, float dt) =>
        movementComponent.MovingDirection * movementComponent.ConfigData.MoveSpeed;
}
