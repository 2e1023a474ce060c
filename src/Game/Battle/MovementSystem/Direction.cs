namespace Vitrail.Battle;

/// <summary>The sign is the horizontal side.</summary>
public enum Direction
{
    Left = -1,
    Right = 1,
    Up = 2,
    Down = -2,
}

/// <summary>How a body shows which way it looks.</summary>
public enum RotationMode
{
    ScaleX = 0,
    Rotation = 1,
    None = 2,
}

public static class DirectionMethods
{
    public static Vector2 ToNormalizedVector2(this Direction direction) =>
        direction switch
        {
            Direction.Left => Vector2.Left,
            Direction.Right => Vector2.Right,
            Direction.Up => Vector2.Up,
            Direction.Down => Vector2.Down,
            _ => Vector2.Zero,
        };

    /// <summary>The other side; left for what has no side.</summary>
    public static Direction Opposite(this Direction direction) => direction == Direction.Left ? Direction.Right : Direction.Left;

    /// <summary>Adapts a vector authored for a character that faces right.</summary>
    public static Vector2 MirroredBy(this Vector2 vector, Direction facing) =>
        facing == Direction.Right ? vector : new(-vector.X, vector.Y);
}
