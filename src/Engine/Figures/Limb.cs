namespace Vitrail.Engine;

/// <summary>An arm or leg: two bones that bend so that the end matches a goal's position and rotation.</summary>
public sealed class Limb(Transform upper, Transform lower, Transform end, Transform goal, float bend)
{
    /// <summary>Blends the limb from its current pose towards the goal by a weight.</summary>
    public void Reach(float share = 1)
    {
        if (upper.Parent is not { } body)
            return;
        Vector2 place = body.ToLocal(goal.Position);
        var target = place - (Vector2)upper.LocalPosition;
        Vector2 first = lower.LocalPosition,
            second = end.LocalPosition;
        var a = first.Length;
        var b = second.Length;
        var distance = Math.Clamp(target.Length, MathF.Abs(a - b) + 0.0001f, (a + b) * 0.9999f);
        if (a <= 0 || b <= 0)
            return;

        var atUpper = MathF.Acos(Math.Clamp((a * a + distance * distance - b * b) / (2 * a * distance), -1, 1)) * Angles.ToDegrees;
        var atLower = 180 - MathF.Acos(Math.Clamp((a * a + b * b - distance * distance) / (2 * a * b), -1, 1)) * Angles.ToDegrees;
        var side = MathF.Sign(bend);
        var upperAngle = Direction(target) - side * atUpper - Direction(first);
        var lowerAngle = Direction(first) + side * atLower - Direction(second);
        Turn(upper, upperAngle, share);
        Turn(lower, lowerAngle, share);

        // Seen from the body, which also holds when the figure looks left or turns on its heel.
        var ahead = (Vector2)body.ToLocal(goal.ToWorld(Vector3.Right)) - place;
        Turn(end, Direction(ahead) - upper.LocalEuler.Z - lower.LocalEuler.Z, share);
    }

    private static float Direction(Vector2 way) => MathF.Atan2(way.Y, way.X) * Angles.ToDegrees;

    private static void Turn(Transform joint, float angle, float share) =>
        joint.Set(joint.LocalPosition, Angles.Lerp(joint.LocalEuler.Z, angle, share), joint.LocalScale);
}
