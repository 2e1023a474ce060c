namespace Vitrail.Battle;

/// <summary>Jumps up and to the side at an even speed, which would take it over a distance by the time it is back at its height.</summary>
/// <param name="stopHorizontalMovementWhenMeet">Goes no further than the distance, however long it falls.</param>
public sealed class MovingJumpRequest(
    float height,
    float timeToPeak,
    float timeToGround,
    float timeToFloat,
    float distance,
    bool stopHorizontalMovementWhenMeet,
    bool preciseHeight
) : StationaryJumpRequest(height, timeToPeak, timeToGround, timeToFloat, preciseHeight)
{
    private readonly float horizontalSpeed = distance / (timeToPeak + timeToGround);
    private float totalHorizontalDisplacement;

    public override RequestType ShowRequestType() => RequestType.MovingJump;

    protected override float HorizontalDeltaDisplacement(State state, MovementComponent movementComponent, float dt)
    {
        var step = state == State.Floating ? 0 : horizontalSpeed * dt;
        var before = totalHorizontalDisplacement;
        totalHorizontalDisplacement += step;
        return stopHorizontalMovementWhenMeet && totalHorizontalDisplacement >= distance ? MathF.Max(0, distance - before) : step;
    }
}
