/*
 * Gives the dash as a velocity that falls in a straight line to zero, and cuts it short once a run
 * request is reported and the run speed is higher.
 */
namespace Vitrail.Battle;

/// <summary>A dash that slows down evenly, and gives way to a run as soon as running would be faster.</summary>
public sealed class DashWithRespectToMinSpeed(float dashDistance, float dashDuration) : MovementRequest
{
    /// <summary>
    /// The speed falls evenly to zero, so its mean is half the initial speed: 6 units in 0.5 s
    /// start at 24 and average 12.
    /// </summary>
    private readonly float initialSpeed = 2 * dashDistance / dashDuration;
    private Vector2 direction;
    private float elapsed;
    private bool isRunRequestAdded;

    public bool shouldUseMinSpeed { get; init; }

    protected override bool IsOver => elapsed >= dashDuration;

    public override void Update(float dt)
    {
        if (elapsed == 0)
            direction = Component.MovingDirection.ToLeftOrRightDirection();
        elapsed += dt;
    }

    public override Vector2 VelocityModifier(MovementComponent movementComponent, float dt)
    {
        var speed = initialSpeed * (1 - elapsed / dashDuration);
        var runSpeed = movementComponent.ConfigData.MoveSpeed;
        if (isRunRequestAdded && speed < runSpeed)
        {
            speed = runSpeed;
            Abort();
        }
        // Forgets the run after each step, so that one reported long ago can't end the dash later.
        isRunRequestAdded = false;
        return direction * speed;
    }

    public override void OnOtherRequestAction(Request other, MovementSystem_.Action action)
    {
        if (other.ShowRequestType() == RequestType.Run)
            isRunRequestAdded = true;
    }

    public override RequestType ShowRequestType() => RequestType.Dash;
}
