/*
 * Writes its direction to the component on joining, then reads it back for the velocity, and is
 * over after the first update.
 */
namespace Vitrail.Battle;

/// <summary>Turns the creature any way and moves it for one step.</summary>
public sealed class MoveRequest(Vector2 direction) : MovementRequest
{
    private bool isOver;

    protected override bool IsOver => isOver;

    public override void OnAddToMovementComponent(MovementComponent movementComponent)
    {
        base.OnAddToMovementComponent(movementComponent);
        movementComponent.MovingDirection = direction;
    }

    public override void Update(float dt) => isOver = true;

    public override RequestType ShowRequestType() => RequestType.Move;

    /// <summary>
    /// Uses the component's current direction, so a change made after joining steers this step too.
    /// </summary>
    public override Vector2 VelocityModifier(MovementComponent movementComponent, float dt) =>
        movementComponent.MovingDirection * movementComponent.ConfigData.MoveSpeed;
}
