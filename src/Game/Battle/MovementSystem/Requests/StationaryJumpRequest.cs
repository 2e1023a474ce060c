namespace Vitrail.Battle;

/// <summary>
/// Jumps straight up: rises to a height, may float there, and falls until there is ground. Rise and fall are parabolas
/// of their own.
/// </summary>
/// <param name="preciseHeight">Reaches the exact height before it floats, however the steps fall.</param>
public class StationaryJumpRequest(float height, float timeToPeak, float timeToGround, float timeToFloat, bool preciseHeight)
    : MovementRequest
{
    public enum State
    {
        Peaking = 0,
        Floating = 1,
        Grounding = 2,
    }

    private readonly Curve peaking = new(height, timeToPeak);

    // The fall is the second half of a parabola: it starts at the top.
    private readonly Curve grounding = new(height, timeToGround) { Time = timeToGround, PreviousHeight = height };
    private float elapsed;
    private float floatingElapsed;
    private State state;
    private bool isOver;

    public float GroundingGravity => grounding.Gravity;
    public float TimeToPeak => timeToPeak;
    public float totalDuration { get; } = timeToPeak + timeToFloat + timeToGround;

    protected override bool IsOver => isOver;

    public override void Update(float dt) => elapsed += dt;

    public override Vector2 Displacement(MovementComponent movementComponent, float dt)
    {
        var rise = Rise(dt);
        var side = movementComponent.MovingDirection.ToLeftOrRightDirection();
        return new Vector2(0, rise) + side * HorizontalDeltaDisplacement(state, movementComponent, dt);
    }

    public override void LateUpdate()
    {
        if (!IsCompleted() && elapsed >= timeToPeak && Component.IsGrounded)
            isOver = true;
    }

    public override RequestType ShowRequestType() => RequestType.StationaryJump;

    protected virtual float HorizontalDeltaDisplacement(State state, MovementComponent movementComponent, float dt) => 0;

    private float Rise(float dt)
    {
        if (elapsed <= timeToPeak)
        {
            state = State.Peaking;
            return peaking.Advance(dt);
        }
        if (timeToFloat > 0 && floatingElapsed <= timeToFloat)
        {
            var isFirst = state == State.Peaking;
            state = State.Floating;
            floatingElapsed += dt;
            return preciseHeight && isFirst ? peaking.Finish(height) : 0;
        }
        state = State.Grounding;
        return grounding.Advance(dt);
    }

    /// <summary>The parabola that reaches a height after some time.</summary>
    private sealed class Curve(float height, float duration)
    {
        private readonly float initialSpeed = BetterJump.InitialVerticalSpeed(height, duration);

        public float Gravity { get; } = BetterJump.GravityForPeaking(height, duration);
        public float Time { get; set; }
        public float PreviousHeight { get; set; }

        /// <summary>How much higher the curve is after a step.</summary>
        public float Advance(float dt)
        {
            Time += dt;
            return Finish(BetterJump.Height(Gravity, Time, initialSpeed, 0));
        }

        public float Finish(float reached)
        {
            var rise = reached - PreviousHeight;
            PreviousHeight = reached;
            return rise;
        }
    }
}
