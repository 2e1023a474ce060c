/*
 * Sits between the states and the movement component: calls become requests added to the component
 * or aborted there, and queries read its current state. In the other direction, the component's
 * dash and fall endings are raised again as this class's events, with this object as the sender.
 * Running goes through the nested Move, which remembers its latest requests so that they can be
 * aborted.
 */
namespace Vitrail.Battle;

/// <summary>Turns what states ask for into movement requests, and refills the air charges on landing.</summary>
public sealed class DefaultMovement : Movement
{
    private readonly MovementComponent movementComponent;
    private readonly Hero hero;
    private readonly Move move;

    public DefaultMovement(MovementComponent movementComponent, Hero hero)
    {
        this.movementComponent = movementComponent;
        this.hero = hero;
        move = new(movementComponent);
        movementComponent.DashEndHandler += (_, end) => DashEndHandler?.Invoke(this, end);
        movementComponent.FallEndHandler += OnFallEnd;
    }

    public event EventHandler<DashEndEventArgs>? DashEndHandler;
    public event EventHandler<FallEndEventArgs>? FallEndHandler;

    public void Run(Direction direction, bool isBackward) => move.Perform(direction, isBackward);

    public bool IsInTheAir() => !movementComponent.IsGrounded;

    public void Fall(float gravity) => movementComponent.AddMovementRequest(new FallRequest(gravity));

    public void AbortDash() => movementComponent.AbortMovementRequest(RequestType.Dash);

    public Vector2 CurrentVelocity() => movementComponent.Velocity;

    /// <summary>Seconds to the peak of the pending jump; 0 without one.</summary>
    public float JumpDuration() => TimeToPeak(RequestType.StationaryJump) ?? TimeToPeak(RequestType.MovingJump) ?? 0;

    /// <summary>
    /// The cast gives null when no request is found or when it is of another class, so JumpDuration
    /// goes on to its next choice.
    /// </summary>
    private float? TimeToPeak(RequestType type) =>
        (movementComponent.MovementRequests.Find(request => request.ShowRequestType() == type) as StationaryJumpRequest)?.TimeToPeak;

    private void OnFallEnd(object? sender, FallEndEventArgs end)
    {
        // Comes before the event is passed on, so listeners run after the refill.
        hero.RefillAirCharges();
        FallEndHandler?.Invoke(this, end);
    }

    /// <summary>Requests one step of running at a time.</summary>
    public sealed class Move(MovementComponent movementComponent)
    {
        private Request? changeMovingDirection;
        private Request? followCurrentDirection;

        public void Perform(Direction direction, bool isBackward)
        {
            movementComponent.AddMovementRequest(changeMovingDirection = new ChangeMovingDirection(direction));
            movementComponent.AddMovementRequest(followCurrentDirection = RunRequest.FollowCurrentDirection());
            // Facing is set at once, while the moving direction goes through a request. Running
            // right with isBackward set faces left.
            movementComponent.FacingDirection = isBackward ? direction.Opposite() : direction;
        }

        /// <summary>
        /// Reaches only the pair from the latest Perform; before the first one it does nothing.
        /// </summary>
        public void Interrupt()
        {
            changeMovingDirection?.Abort();
            followCurrentDirection?.Abort();
        }
    }
}
