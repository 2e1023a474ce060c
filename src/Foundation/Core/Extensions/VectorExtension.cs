/*
 * Builds changed vectors by replacing one component, reduces a direction to left or right, and
 * writes components out as text, all without stored state.
 */
namespace Vitrail.Foundation;

/// <summary>Modified copies of vectors, and their facing.</summary>
public static class VectorExtension
{
    public static Vector2 Clone(this Vector2 vector) => vector;

    public static Vector2 CloneWithNewX(this Vector2 vector, float x) => new(x, vector.Y);

    public static Vector2 CloneWithNewY(this Vector2 vector, float y) => new(vector.X, y);

    public static Vector3 CloneWithNewX(this Vector3 vector, float x) => new(x, vector.Y, vector.Z);

    public static Vector3 CloneWithNewY(this Vector3 vector, float y) => new(vector.X, y, vector.Z);

    /// <summary>A vector without a horizontal direction counts as right.</summary>
    public static Vector2 ToLeftOrRightDirection(this Vector2 vector) => vector.X < 0 ? Vector2.Left : Vector2.Right;

    /// <summary>
    /// Rounds to at most three decimals and drops trailing zeros: 1.5 stays 1.5 and 2.0004 becomes
    /// 2. The decimal separator is that of the current culture.
    /// </summary>
    public static string ToPreciseString(this Vector2 vector) => $"x: {vector.X:0.###} y: {vector.Y:0.###}";

    public static string ToPreciseString(this Vector3 vector) => $"x: {vector.X:0.###} y: {vector.Y:0.###} z: {vector.Z:0.###}";
}
