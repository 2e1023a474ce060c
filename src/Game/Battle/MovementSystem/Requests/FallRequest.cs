namespace Vitrail.Battle;

/// <summary>Falls faster and faster until there is ground.</summary>
/// <param name="gravity">Units per second more in each second; the sign doesn't matter.</param>
/// <param name="initSpeed">Units per second downwards at the start.</param>
public class FallRequest(float gravity, float initSpeed = 0) : MovementRequest
{
    private readonly float gravity = MathF.Abs(gravity);
    private float elapsed;

    protected override bool IsOver => Component.IsGrounded;

    public override void Update(float dt) => elapsed += dt;

    public override RequestType ShowRequestType() => RequestType.Fall;

    public override Vector2 VelocityModifier(MovementComponent movementComponent, float dt) => new(0, -(initSpeed + gravity * elapsed));
}
