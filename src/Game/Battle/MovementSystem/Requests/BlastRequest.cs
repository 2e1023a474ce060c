/*
 * Combines a jump and a dash into a flight and lets a second dash follow as a roll. Update
 * advances only the requests of the current stage, and Displacement adds up their movement and
 * decides when the flight turns into the roll. The stage never goes back, and the request is over
 * when the roll is complete.
 */
namespace Vitrail.Battle;

/// <summary>Knocks a creature up and away; where it lands it rolls on.</summary>
/// <param name="flightMinSpeed">Units per second to the side that the flight never falls below.</param>
public sealed class BlastRequest(
    float height,
    float timeToPeak,
    float timeToGround,
    float flightDistance,
    float flightMinSpeed,
    float rollDistance,
    float timeToRoll
) : MovementRequest
{
    public enum Stage
    {
        Flight = 0,
        Roll = 1,
    }

    private readonly StationaryJumpRequest jumpForFlightStage = new(height, timeToPeak, timeToGround, timeToFloat: 0, preciseHeight: false);
    private readonly DashRequest dashForFlightStage = new(flightDistance, timeToPeak + timeToGround, blendTime: 0, constantSpeed: false);
    private readonly DashRequest dashForRollStage = new(rollDistance, timeToRoll, blendTime: 0, constantSpeed: false);
    private Stage stage;
    private float elapsed;

    protected override bool IsOver => stage == Stage.Roll && dashForRollStage.IsCompleted();

    public Stage ShowStage() => stage;

    /// <summary>
    /// All three are attached at the start, the roll included, though it isn't updated until its
    /// stage comes.
    /// </summary>
    public override void OnAddToMovementComponent(MovementComponent movementComponent)
    {
        base.OnAddToMovementComponent(movementComponent);
        jumpForFlightStage.OnAddToMovementComponent(movementComponent);
        dashForFlightStage.OnAddToMovementComponent(movementComponent);
        dashForRollStage.OnAddToMovementComponent(movementComponent);
    }

    public override void Update(float dt)
    {
        elapsed += dt;
        if (stage == Stage.Roll)
        {
            dashForRollStage.Update(dt);
            return;
        }
        dashForFlightStage.Update(dt);
        jumpForFlightStage.Update(dt);
    }

    public override Vector2 Displacement(MovementComponent movementComponent, float dt)
    {
        var step = stage == Stage.Roll ? dashForRollStage.Displacement(movementComponent, dt) : Fly(movementComponent, dt);
        // At the start the creature still stands on the ground, so touching it counts only once
        // the time to the peak has passed. The step was computed before, so the roll moves it from
        // the next call on.
        if (elapsed >= timeToPeak && movementComponent.IsGrounded)
            stage = Stage.Roll;
        return step;
    }

    public override RequestType ShowRequestType() => RequestType.Blast;

    private Vector2 Fly(MovementComponent movementComponent, float dt)
    {
        var step = dashForFlightStage.Displacement(movementComponent, dt) + jumpForFlightStage.Displacement(movementComponent, dt);
        // At a minimum of 2 and a step of 1/60 s, a sideways step shorter than 0.033 is replaced
        // by one of that length along MovingDirection; the vertical part stays.
        if (flightMinSpeed * dt > MathF.Abs(step.X))
            step.X = flightMinSpeed * movementComponent.MovingDirection.X * dt;
        return step;
    }
}
