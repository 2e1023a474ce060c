/*
 * Stores a point as given and limits it only when it is read, so x and y may lie outside the range
 * while GetPoint and the conversion to Vector2 stay inside it.
 */
namespace Vitrail.Battle.AI;

/// <summary>A point of a flight path, in fractions of the path's extent.</summary>
public sealed class MovePoint
{
    public const float MAX_X = 1;
    public const float MAX_Y = 1;

    public float x;
    public float y;

    public MovePoint() { }

    public MovePoint(Vector2 point) => SetPoint(point);

    public MovePoint(float x, float y) => SetPoint(x, y);

    public static implicit operator MovePoint(Vector2 point) => new(point);

    public static implicit operator Vector2(MovePoint point) => point.GetPoint();

    public MovePoint SetPoint(Vector2 point) => SetPoint(point.X, point.Y);

    public MovePoint SetPoint(float newX, float newY)
    {
        (x, y) = (newX, newY);
        return this;
    }

    /// <summary>
    /// Each axis is clamped on its own: a stored (1.5, -0.2) reads as (1, -0.2).
    /// </summary>
    public Vector2 GetPoint() => new(Math.Clamp(x, -MAX_X, MAX_X), Math.Clamp(y, -MAX_Y, MAX_Y));
}
