/*
 * Stores a rotation as four floats and converts it from and to Euler angles, axis turns and pairs
 * of directions. Products, interpolation and vector turns go through System.Numerics by way of the
 * implicit conversions at the end. FromEuler and the Euler getter must agree on the order of
 * turns, so change them together. Angles are in degrees on the public side.
 */
using System.Text.Json.Serialization;
using Numerics = System.Numerics;

namespace Vitrail.Engine;

/// <summary>A rotation in space. Euler angles turn about z first, then x, then y; a positive turn about z takes x to y.</summary>
public struct Quaternion(float x, float y, float z, float w) : IEquatable<Quaternion>
{
    [JsonPropertyName("x")]
    public float X = x;

    [JsonPropertyName("y")]
    public float Y = y;

    [JsonPropertyName("z")]
    public float Z = z;

    [JsonPropertyName("w")]
    public float W = w;

    /// <summary>
    /// The default value has W = 0 and is not a rotation; start from this instead.
    /// </summary>
    public static Quaternion Identity => new(0, 0, 0, 1);

    /// <summary>Degrees about x, y and z, each in [0, 360); quarter turns come out exact.</summary>
    [JsonIgnore]
    public readonly Vector3 Euler
    {
        get
        {
            var (x, y, z, w) = (X, Y, Z, W);
            // Rounding can push the sine just past 1, for which Asin would give NaN.
            var sinX = Math.Clamp(2 * (w * x - y * z), -1, 1);
            var pitch = MathF.Asin(sinX);
            float yaw,
                roll;
            // With x near a quarter turn up or down, the y and z turns share one axis and cannot
            // be told apart. The whole turn is given to y, and z is 0.
            if (MathF.Abs(sinX) > 0.99999f)
            {
                yaw = MathF.Atan2(-2 * (x * z - w * y), 1 - 2 * (y * y + z * z));
                roll = 0;
            }
            else
            {
                yaw = MathF.Atan2(2 * (x * z + w * y), 1 - 2 * (x * x + y * y));
                roll = MathF.Atan2(2 * (x * y + w * z), 1 - 2 * (x * x + z * z));
            }
            return new(Clean(pitch), Clean(yaw), Clean(roll));
        }
    }

    /// <summary>
    /// The rightmost factor acts first, hence z, x, y.
    /// </summary>
    public static Quaternion FromEuler(Vector3 degrees) =>
        AngleAxis(degrees.Y, Vector3.Up) * AngleAxis(degrees.X, Vector3.Right) * AngleAxis(degrees.Z, Vector3.Forward);

    public static Quaternion FromEuler(float x, float y, float z) => FromEuler(new Vector3(x, y, z));

    public static Quaternion AngleAxis(float degrees, Vector3 axis)
    {
        if (degrees == 0)
            return Identity;
        // The axis may have any length; one too short to normalize gives no turn.
        var direction = axis.Normalized;
        if (direction.LengthSquared == 0)
            return Identity;
        // A quaternion holds the half angle: 90 degrees about z gives (0, 0, 0.707, 0.707).
        var (sin, cos) = Angles.SinCos(degrees / 2);
        return new(direction.X * sin, direction.Y * sin, direction.Z * sin, cos);
    }

    /// <summary>The shortest turn that takes one direction to another; opposite directions turn about the vertical axis.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        var a = from.Normalized;
        var b = to.Normalized;
        var dot = Vector3.Dot(a, b);
        if (dot > 0.999999f)
            return Identity;
        if (dot < -0.999999f)
        {
            // Opposite directions have no cross product to turn about. This takes the part of up
            // perpendicular to a; when a is itself vertical nothing is left, and Forward serves.
            var axis = Vector3.Up - a * a.Y;
            return AngleAxis(180, axis.LengthSquared > 1e-6f ? axis : Vector3.Forward);
        }
        var cross = Vector3.Cross(a, b);
        // The cross product has length sin and W is 1 + cos, which normalizes to the sine and
        // cosine of half the angle. A zero input gives the identity.
        return new Quaternion(cross.X, cross.Y, cross.Z, 1 + dot).Normalized;
    }

    [JsonIgnore]
    public readonly Quaternion Normalized => Numerics.Quaternion.Normalize(this);

    [JsonIgnore]
    public readonly Quaternion Inverse => Numerics.Quaternion.Inverse(this);

    public static Quaternion Slerp(Quaternion a, Quaternion b, float t) => Numerics.Quaternion.Slerp(a, b, Math.Clamp(t, 0, 1));

    /// <summary>Degrees between two rotations.</summary>
    public static float Angle(Quaternion a, Quaternion b)
    {
        // A quaternion and its negative are the same rotation, so the sign is dropped; the cap
        // keeps Acos in range.
        var dot = MathF.Min(MathF.Abs(Numerics.Quaternion.Dot(a, b)), 1);
        return dot > 0.999999f ? 0 : MathF.Acos(dot) * 2 * Angles.ToDegrees;
    }

    /// <summary>
    /// The casts select the library's operator; without them this one would call itself endlessly.
    /// </summary>
    public static Quaternion operator *(Quaternion a, Quaternion b) => (Numerics.Quaternion)a * (Numerics.Quaternion)b;

    public static Vector3 operator *(Quaternion q, Vector3 v)
    {
        var turned = Numerics.Vector3.Transform(new(v.X, v.Y, v.Z), q);
        return new(turned.X, turned.Y, turned.Z);
    }

    public static implicit operator Numerics.Quaternion(Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    public static implicit operator Quaternion(Numerics.Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    /// <summary>
    /// For unit quaternions this tolerates about 0.16 degrees; Equals compares exactly, in line
    /// with GetHashCode.
    /// </summary>
    public static bool operator ==(Quaternion a, Quaternion b) => Numerics.Quaternion.Dot(a, b) > 0.999999f;

    public static bool operator !=(Quaternion a, Quaternion b) => !(a == b);

    public readonly bool Equals(Quaternion other) => X.Equals(other.X) && Y.Equals(other.Y) && Z.Equals(other.Z) && W.Equals(other.W);

    public override readonly bool Equals(object? obj) => obj is Quaternion other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z, W);

    /// <summary>Callers test angles against exact quarter turns, which float arithmetic misses slightly.</summary>
    private static float Clean(float radians)
    {
        var degrees = Angles.Wrap(radians * Angles.ToDegrees);
        var quarter = MathF.Round(degrees / 90) * 90;
        // 89.9999 becomes 90, and 359.9999 rounds to 360, which the remainder turns into 0.
        return MathF.Abs(degrees - quarter) < 0.001f ? quarter % 360 : degrees;
    }
}
