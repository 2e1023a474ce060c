/*
 * Measures where the target lies relative to the combatant and tests that against an interval or
 * its outside. A subclass changes the axis by overriding Axis and GetDistance together, while the
 * title and the bounds test stay shared.
 */
namespace Vitrail.Battle.AI;

/// <summary>Tests the horizontal distance to the target, which is positive when the target is ahead. Bounds are inclusive.</summary>
[AddNodeMenu("Condition/DistanceToTargetAxis X Condition")]
public class DistanceToTargetAxisXCondition : Condition
{
    public float min;
    public float max;

    /// <summary>Passes outside the bounds.</summary>
    public bool reverse;
    /// <summary>
    /// Drops the sign of the distance, so a target 3 behind counts like one 3 ahead.
    /// </summary>
    public bool usingAbs;

    public override string Title
    {
        get
        {
            var (from, to) = usingAbs ? (MathF.Abs(min), MathF.Abs(max)) : (min, max);
            return $"{(usingAbs ? "Abs " : "")}Distance {Axis}: {(reverse ? $"[--:{from}, {to}:++]" : $"[{from}, {to}]")}";
        }
    }

    protected virtual char Axis => 'X';

    public override bool Evaluate(AIAgent agent, float dt)
    {
        // Without a target the condition fails, even when reversed.
        if (agent.TargetMovement is not { } target)
            return false;
        var distance = GetDistance(agent.Movement, target);
        if (usingAbs)
            distance = MathF.Abs(distance);
        // Both forms include the bounds: with 1 and 4, a distance of 4 passes either way.
        return reverse ? distance <= min || distance >= max : distance >= min && distance <= max;
    }

    /// <summary>
    /// Facing left flips the sign: from 5 to a target at 2 is -3, times -1 gives 3, so it is ahead.
    /// </summary>
    protected virtual float GetDistance(MovementComponent own, MovementComponent target) =>
        (target.Position.X - own.Position.X) * (own.FacingDirection == Direction.Right ? 1 : -1);
}
