namespace Vitrail.Battle;

/// <summary>Changes the creature's moving direction in the next step and ends.</summary>
public sealed class ChangeMovingDirection(Vector2 direction) : MovementRequest
{
    private bool isOver;

    public ChangeMovingDirection(Direction direction)
        : this(direction.ToNormalizedVector2()) { }

    protected override bool IsOver => isOver;

    public override void Update(float dt)
    {
        isOver = true;
        Component.MovingDirection = direction;
    }

    public override RequestType ShowRequestType() => RequestType.ChangeMovingDirection;
}
