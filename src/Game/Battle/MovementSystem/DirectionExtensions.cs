namespace Vitrail.Battle;

public static class DirectionExtensions
{
    public static Direction ToLeftOrRightDirectionEnum(this Vector2 vector) => vector.X < 0 ? Direction.Left : Direction.Right;

    /// <summary>Mirrors what was meant for one facing when the creature has the other.</summary>
    public static Vector2 FlipFollowDirection(this Vector2 vector, Direction newDirection, Direction currentDirection) =>
        newDirection == currentDirection ? vector : vector.CloneWithNewX(-vector.X);

    public static Vector3 FlipFollowDirection(this Vector3 vector, Direction newDirection, Direction currentDirection) =>
        newDirection == currentDirection ? vector : vector.CloneWithNewX(-vector.X);
}
