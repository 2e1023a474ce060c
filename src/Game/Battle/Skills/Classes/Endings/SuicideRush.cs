/*
 * Update first moves along a fixed direction for the time that the distance needs at the given
 * speed, then switches to the curve and sets positions relative to where the straight part
 * stopped.
 */
namespace Vitrail.Battle;

/// <summary>Flies straight at a point, then swings up and away along a quadratic Bézier curve.</summary>
public sealed class SuicideRush(MovementComponent movement, Vector2 aimPosition, SuicideSkill.Info info) : Loopable
{
    private readonly Vector2 direction = (aimPosition - movement.Position).Normalized;
    /// <summary>
    /// A distance of 10 at speed 20 takes 0.5 seconds. A speed of zero gives 0, so the curve starts
    /// at once.
    /// </summary>
    private readonly float timeToReachAimPosition = info.moveSpeed > 0 ? (aimPosition - movement.Position).Length / info.moveSpeed : 0;
    private Vector2? curveStart;
    private float elapsed;
    private float elapsedOnCurve;

    public bool IsFinished { get; private set; }

    public void Update(float dt)
    {
        elapsed += dt;
        if (elapsed < timeToReachAimPosition)
        {
            movement.Move(direction * (info.moveSpeed * dt));
            return;
        }
        curveStart ??= movement.Position;
        elapsedOnCurve += dt;
        IsFinished = elapsedOnCurve >= info.upwardFlightDuration;
        // Passing 1 at the end lands exactly on the curve's end and avoids dividing by a duration
        // of zero.
        movement.Position = curveStart.Value + OffsetOnCurve(IsFinished ? 1 : elapsedOnCurve / info.upwardFlightDuration);
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => IsFinished = true;

    private Vector2 OffsetOnCurve(float t)
    {
        // Picks the perpendicular that does not point down: both (1, 0) and (-1, 0) give (0, 1).
        var upward = direction.X >= 0 ? new Vector2(-direction.Y, direction.X) : new Vector2(direction.Y, -direction.X);
        var control = direction * info.extraDistance;
        var end = control + upward * info.upwardFlightDistance;
        return control * (2 * (1 - t) * t) + end * (t * t);
    }
}
