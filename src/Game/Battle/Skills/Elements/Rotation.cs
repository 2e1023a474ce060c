/*
 * Turns the caster's body by an eased angle over a duration, then sets the direction in which it
 * moves. The first Update fixes the axis and angle through FindTurn, and later ones apply further
 * shares of that same turn. VectorOf translates a configured side into a vector for both the
 * facing and the moving direction. If the facing side is an enemy and there is none, the element
 * finishes without turning.
 */
using Side = Vitrail.Battle.FacingDirectionAction.FacingDirection;

namespace Vitrail.Battle;

/// <summary>Turns the caster's body and then sets its moving direction.</summary>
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
    /// <summary>
    /// Degrees applied so far, which Update subtracts to get the step for this frame.
    /// </summary>
    private float turned;
    private bool hasNoGoal;

    public Rotation(RotationAction action, float scaleTime, Skills.Character caster, Skills.Environment environment)
    {
        this.action = action;
        this.caster = caster;
        this.environment = environment;
        movement = caster.Entity.GetComponent<MovementComponent>()!;
        easing = action.ShowInterpolation();
        duration = action.ShowDurationInSeconds(scaleTime);
    }

    public bool IsFinished => hasNoGoal || elapsed >= duration;

    public void Update(float dt)
    {
        elapsed += dt;
        if ((turn ??= FindTurn()) is not var (axis, angle))
        {
            hasNoGoal = true;
            return;
        }
        // Easing gives the share of the whole angle, but the orientation already holds the earlier
        // steps, so only the difference is added. For 90 degrees, shares of 0.5 and then 0.8 turn
        // by 45 and then 27.
        var next = angle * easing.Evaluate((float)(elapsed / duration));
        movement.SetOrientation(movement.Orientation * Quaternion.AngleAxis(next - turned, axis));
        turned = next;
        if (IsFinished && VectorOf(action.ShowMovingDirection()) is { } direction)
            movement.MovingDirection = direction;
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() { }

    /// <summary>Degrees about an axis of the body; null when it should turn toward an enemy and there is none.</summary>
    private (Vector3 Axis, float Angle)? FindTurn()
    {
        if (action.mode is RotationAction.DeltaRotationMode delta)
            return (delta.axis, delta.angle);
        var destination = (RotationAction.DestinationRotationMode)action.mode;
        if (VectorOf(destination.ShowFacingDirection()) is not { } to)
            return null;
        var from = movement.Orientation * Vector3.Right;
        var axis = Vector3.Cross(from, to);
        // Lies between 0 and 180, since the length is never negative; the axis carries the sense
        // of the turn. The cross product vanishes for parallel vectors, so Up stands in and a half
        // turn still has an axis.
        var angle = MathF.Atan2(axis.Length, Vector3.Dot(from, to)) * Angles.ToDegrees;
        return (axis.Length > 0.001f ? axis : Vector3.Up, MathF.Min(angle, destination.maxAngle));
    }

    private Vector3? VectorOf(Side side) =>
        side switch
        {
            Side.Left => Vector3.Left,
            Side.Enemy when environment.FindEnemy(caster) is { } enemy => enemy.Position.X >= caster.Position.X
                ? Vector3.Right
                : Vector3.Left,
            Side.Enemy => null,
            _ => Vector3.Right,
        };
}
