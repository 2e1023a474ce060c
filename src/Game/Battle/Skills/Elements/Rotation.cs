using Side = Vitrail.Battle.FacingDirectionAction.FacingDirection;

namespace Vitrail.Battle;

/// <summary>Turns the caster's body, and then sends the caster to a side.</summary>
public sealed class Rotation : Loopable
{
    private readonly RotationAction action;
    private readonly Skills.Character caster;
    private readonly Skills.Environment environment;
    private readonly MovementComponent movement;
    private readonly Easing easing;
    private readonly float duration;
    private double elapsed;
    private (Vector3 Axis, float Angle)? turn;
    private float turned;

    public Rotation(RotationAction action, float scaleTime, Skills.Character caster, Skills.Environment environment)
    {
        this.action = action;
        this.caster = caster;
        this.environment = environment;
        movement = caster.Entity.GetComponent<MovementComponent>()!;
        easing = action.ShowInterpolation();
        duration = action.ShowDurationInSeconds(scaleTime);
    }

    public bool IsFinished => elapsed >= duration;

    public void Update(float dt)
    {
        elapsed += dt;
        var (axis, angle) = turn ??= FindTurn();
        var next = angle * easing.Evaluate((float)(elapsed / duration));
        movement.SetOrientation(movement.Orientation * Quaternion.AngleAxis(next - turned, axis));
        turned = next;
        if (!IsFinished)
            return;
        if (IsToTheRight(action.ShowMovingDirection()))
            caster.SetMovingDirectionToRight();
        else
            caster.SetMovingDirectionToLeft();
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() { }

    /// <summary>Degrees about an axis of the body.</summary>
    private (Vector3 Axis, float Angle) FindTurn()
    {
        if (action.mode is RotationAction.DeltaRotationMode delta)
            return (delta.axis, delta.angle);
        var destination = (RotationAction.DestinationRotationMode)action.mode;
        var from = movement.Orientation * Vector3.Right;
        var to = IsToTheRight(destination.ShowFacingDirection()) ? Vector3.Right : Vector3.Left;
        var axis = Vector3.Cross(from, to);
        var angle = MathF.Atan2(axis.Length, Vector3.Dot(from, to)) * Angles.ToDegrees;
        return (axis.Length > 0.001f ? axis : Vector3.Up, MathF.Min(angle, destination.maxAngle));
    }

    private bool IsToTheRight(Side side) =>
        side switch
        {
            Side.Left => false,
            Side.Enemy when environment.FindEnemy(caster) is { } enemy => enemy.Position.X >= caster.Position.X,
            Side.Enemy => caster.FacingDirection == Direction.Right,
            _ => true,
        };
}
