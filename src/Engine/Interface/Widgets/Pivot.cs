namespace Vitrail.Engine;

/// <summary>The point of a widget that is at its object's position. Data names pivots by these numbers.</summary>
public enum Pivot
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

public static class PivotExtensions
{
    /// <summary>Where the pivot is, 0 to 1 from the lower left corner.</summary>
    public static Vector2 ToFraction(this Pivot pivot) => new((int)pivot % 3 / 2f, 1 - (int)pivot / 3 / 2f);
}
