/*
 * Provides the plane vector and its arithmetic, with y up and angles in degrees. The tolerances
 * for equality and for normalizing come from Vector3, so both types judge small differences alike.
 * Methods return new values and leave the vector itself unchanged, but the fields can be written
 * directly. Vectors convert implicitly to and from Vector3, so mixed expressions compile without a
 * cast.
 */
using System.Numerics;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>A point or direction in the plane. <c>==</c> tolerates rounding; <see cref="Equals(Vector2)"/> does not.</summary>
public struct Vector2(float x, float y) : IEquatable<Vector2>
{
    [JsonPropertyName("x")]
    public float X = x;

    [JsonPropertyName("y")]
    public float Y = y;

    public static Vector2 Zero => default;
    public static Vector2 One => new(1, 1);
    public static Vector2 Right => new(1, 0);
    public static Vector2 Left => new(-1, 0);
    public static Vector2 Up => new(0, 1);
    public static Vector2 Down => new(0, -1);

    /// <summary>
    /// Derived from X and Y, so it stays out of the JSON.
    /// </summary>
    [JsonIgnore]
    public readonly float Length => MathF.Sqrt(X * X + Y * Y);

    [JsonIgnore]
    public readonly float LengthSquared => X * X + Y * Y;

    /// <summary>Length 1, or zero for a vector too short to have a direction.</summary>
    [JsonIgnore]
    public readonly Vector2 Normalized
    {
        get
        {
            // Dividing by a length of 0 would give NaN, which is why short vectors turn into Zero.
            var length = Length;
            return length > Vector3.MinDirectionLength ? new(X / length, Y / length) : Zero;
        }
    }

    public static float Dot(Vector2 a, Vector2 b) => a.X * b.X + a.Y * b.Y;

    /// <summary>
    /// Positive when b lies counter-clockwise of a, and 0 when they are parallel; SignedAngle takes
    /// its sign from this.
    /// </summary>
    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    public static float Distance(Vector2 a, Vector2 b) => (a - b).Length;

    /// <summary>
    /// The share is clamped, so this does not extrapolate beyond a or b.
    /// </summary>
    public static Vector2 Lerp(Vector2 a, Vector2 b, float t) => a + (b - a) * Math.Clamp(t, 0, 1);

    public static Vector2 Min(Vector2 a, Vector2 b) => new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y));

    public static Vector2 Max(Vector2 a, Vector2 b) => new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));

    /// <summary>Degrees from a to b, -180 to 180, counter-clockwise positive.</summary>
    public static float SignedAngle(Vector2 a, Vector2 b) => MathF.Atan2(Cross(a, b), Dot(a, b)) * Angles.ToDegrees;

    /// <summary>
    /// Counter-clockwise for positive degrees: (1, 0) turned by 90 becomes (0, 1).
    /// </summary>
    public readonly Vector2 Rotated(float degrees)
    {
        var (sin, cos) = Angles.SinCos(degrees);
        return new(X * cos - Y * sin, X * sin + Y * cos);
    }

    /// <summary>Transforms the point by a matrix. Loops over all vertices inline this, which halves the time.</summary>
    public readonly Vector2 PlacedBy(in Matrix3x2 place) =>
        new(X * place.M11 + Y * place.M21 + place.M31, X * place.M12 + Y * place.M22 + place.M32);

    /// <summary>The same for a direction, which is only rotated and scaled.</summary>
    public readonly Vector2 TurnedBy(in Matrix3x2 place) => new(X * place.M11 + Y * place.M21, X * place.M12 + Y * place.M22);

    public static Vector2 operator +(Vector2 a, Vector2 b) => new(a.X + b.X, a.Y + b.Y);

    public static Vector2 operator -(Vector2 a, Vector2 b) => new(a.X - b.X, a.Y - b.Y);

    public static Vector2 operator -(Vector2 a) => new(-a.X, -a.Y);

    public static Vector2 operator *(Vector2 a, float k) => new(a.X * k, a.Y * k);

    public static Vector2 operator *(float k, Vector2 a) => new(a.X * k, a.Y * k);

    /// <summary>
    /// Multiplies component by component, as for a scale per axis; use Dot for the scalar product.
    /// </summary>
    public static Vector2 operator *(Vector2 a, Vector2 b) => new(a.X * b.X, a.Y * b.Y);

    /// <summary>
    /// A divisor of 0 does not throw but gives infinite or NaN components.
    /// </summary>
    public static Vector2 operator /(Vector2 a, float k) => new(a.X / k, a.Y / k);

    /// <summary>
    /// Compares the squared distance, which saves a root; the limit is a distance of about 0.00001.
    /// Being a tolerance, it is not transitive: a == b and b == c do not ensure a == c.
    /// </summary>
    public static bool operator ==(Vector2 a, Vector2 b) => (a - b).LengthSquared < Vector3.EqualWithin;

    public static bool operator !=(Vector2 a, Vector2 b) => !(a == b);

    /// <summary>
    /// Z is dropped without a cast in sight.
    /// </summary>
    public static implicit operator Vector2(Vector3 v) => new(v.X, v.Y);

    /// <summary>
    /// Exact, because values that are equal here must share a hash code, which a tolerance could
    /// not ensure. Dictionaries and sets therefore separate vectors that == treats as equal.
    /// </summary>
    public readonly bool Equals(Vector2 other) => X.Equals(other.X) && Y.Equals(other.Y);

    public override readonly bool Equals(object? obj) => obj is Vector2 other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(X, Y);

    /// <summary>
    /// Rounds to two decimals, so different vectors can print alike.
    /// </summary>
    public override readonly string ToString() => $"({X:0.##}, {Y:0.##})";
}
