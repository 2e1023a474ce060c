/*
 * Provides the space vector and its arithmetic, and holds the tolerances that Vector2 uses too.
 * Length, Normalized and == all build on LengthSquared, so a change there reaches each of them.
 * Quaternion uses these vectors for its axes and Euler angles, which ties the axis constants to
 * the meaning of a turn.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>A point or direction in space: x right, y up, z away from the viewer. <c>==</c> tolerates rounding.</summary>
public struct Vector3(float x, float y, float z = 0) : IEquatable<Vector3>
{
    /// <summary>Squared distance below which two vectors count as equal.</summary>
    internal const float EqualWithin = 9.9999994e-11f;

    /// <summary>A vector of at most this length has no direction.</summary>
    internal const float MinDirectionLength = 0.00001f;

    [JsonPropertyName("x")]
    public float X = x;

    [JsonPropertyName("y")]
    public float Y = y;

    [JsonPropertyName("z")]
    public float Z = z;

    public static Vector3 Zero => default;
    public static Vector3 One => new(1, 1, 1);
    public static Vector3 Right => new(1, 0, 0);
    public static Vector3 Left => new(-1, 0, 0);
    public static Vector3 Up => new(0, 1, 0);
    public static Vector3 Down => new(0, -1, 0);
    public static Vector3 Forward => new(0, 0, 1);

    /// <summary>
    /// Derived from the fields, so it stays out of the JSON.
    /// </summary>
    [JsonIgnore]
    public readonly float Length => MathF.Sqrt(LengthSquared);

    /// <summary>
    /// Enough for comparing lengths, without the cost of a root.
    /// </summary>
    [JsonIgnore]
    public readonly float LengthSquared => X * X + Y * Y + Z * Z;

    /// <summary>Length 1, or zero for a vector too short to have a direction.</summary>
    [JsonIgnore]
    public readonly Vector3 Normalized
    {
        get
        {
            var length = Length;
            // The check comes before the division, so a zero vector gives Zero instead of NaN.
            return length > MinDirectionLength ? this / length : Zero;
        }
    }

    public static float Dot(Vector3 a, Vector3 b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z;

    /// <summary>
    /// Perpendicular to both inputs, and the order sets the sign: Right with Up gives Forward, Up
    /// with Right gives its negative. Parallel inputs give zero.
    /// </summary>
    public static Vector3 Cross(Vector3 a, Vector3 b) => new(a.Y * b.Z - a.Z * b.Y, a.Z * b.X - a.X * b.Z, a.X * b.Y - a.Y * b.X);

    public static float Distance(Vector3 a, Vector3 b) => (a - b).Length;

    /// <summary>
    /// The share is clamped to 0 to 1, so the result stays between a and b.
    /// </summary>
    public static Vector3 Lerp(Vector3 a, Vector3 b, float t) => a + (b - a) * Math.Clamp(t, 0, 1);

    /// <summary>Degrees between two directions, 0 to 180; 0 when one of them is zero.</summary>
    public static float Angle(Vector3 a, Vector3 b)
    {
        // One root of the product replaces a root for each length.
        var lengths = MathF.Sqrt(a.LengthSquared * b.LengthSquared);
        // The first check avoids dividing by zero. The clamp is needed because rounding can take
        // the cosine of parallel vectors just above 1, where Acos gives NaN.
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Dot(a, b) / lengths, -1, 1)) * Angles.ToDegrees;
    }

    public static Vector3 operator +(Vector3 a, Vector3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);

    public static Vector3 operator -(Vector3 a, Vector3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);

    public static Vector3 operator -(Vector3 a) => new(-a.X, -a.Y, -a.Z);

    public static Vector3 operator *(Vector3 a, float k) => new(a.X * k, a.Y * k, a.Z * k);

    public static Vector3 operator *(float k, Vector3 a) => a * k;

    /// <summary>
    /// Component by component; Dot gives the scalar product.
    /// </summary>
    public static Vector3 operator *(Vector3 a, Vector3 b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);

    public static Vector3 operator /(Vector3 a, float k) => new(a.X / k, a.Y / k, a.Z / k);

    /// <summary>
    /// The limit is on the squared distance, so vectors closer than about 0.00001 are equal.
    /// </summary>
    public static bool operator ==(Vector3 a, Vector3 b) => (a - b).LengthSquared < EqualWithin;

    public static bool operator !=(Vector3 a, Vector3 b) => !(a == b);

    /// <summary>
    /// The plane lies at z = 0; converting a vector to Vector2 and back loses its depth.
    /// </summary>
    public static implicit operator Vector3(Vector2 v) => new(v.X, v.Y);

    /// <summary>
    /// Exact, unlike ==, so that equal vectors have equal hash codes. Float.Equals also treats NaN
    /// as equal to NaN, which keeps such a vector findable as a key.
    /// </summary>
    public readonly bool Equals(Vector3 other) => X.Equals(other.X) && Y.Equals(other.Y) && Z.Equals(other.Z);

    public override readonly bool Equals(object? obj) => obj is Vector3 other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z);

    /// <summary>
    /// For display: two decimals are too few to restore the value.
    /// </summary>
    public override readonly string ToString() => $"({X:0.##}, {Y:0.##}, {Z:0.##})";
}
