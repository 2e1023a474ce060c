namespace Vitrail.Battle;

/// <summary>Gives the creature another way at the next step and ends.</summary>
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
