/*
 * Calculates with quaternions as four plain numbers, without assuming a length of 1. Pow scales
 * the half angle along the axis, lets Exp turn that back into a quaternion and applies the power
 * to the magnitude separately. Interpolate uses neither and only weights and adds.
 */
namespace Vitrail.Foundation;

/// <summary>Powers of rotations, and the blend that turning effects use.</summary>
public static class QuaternionExtension
{
    private const float MinAxisLength = 0.00001f;

    public static float Magnitude(this Quaternion q) => MathF.Sqrt(Dot(q, q));

    public static Quaternion ScalarMultiply(this Quaternion q, float scalar) => new(q.X * scalar, q.Y * scalar, q.Z * scalar, q.W * scalar);

    public static Quaternion Exp(this Quaternion q)
    {
        var (axis, length) = Axis(q);
        return From(axis * MathF.Sin(length), MathF.Cos(length)).ScalarMultiply(MathF.Exp(q.W));
    }

    /// <summary>
    /// For a unit quaternion of a 90° turn, W is cos 45°; power 0.5 makes the angle 22.5°, which is
    /// a 45° turn. The magnitude divides W, so it must not be zero.
    /// </summary>
    public static Quaternion Pow(this Quaternion q, float power)
    {
        var magnitude = q.Magnitude();
        var angle = MathF.Acos(q.W / magnitude) * power;
        return From(Axis(q).Direction * angle, 0).Exp().ScalarMultiply(MathF.Pow(magnitude, power));
    }

    /// <summary>Blends the four numbers one by one; the result keeps no length of 1.</summary>
    public static Quaternion Interpolate(this Quaternion from, Quaternion to, Easing easing, float t, bool shortWay)
    {
        // A quaternion and its negative are the same rotation, so flipping one end avoids the
        // longer way round.
        if (shortWay && Dot(from, to) < 0)
            from = from.ScalarMultiply(-1);
        var share = easing.Evaluate(t);
        var (a, b) = (from.ScalarMultiply(1 - share), to.ScalarMultiply(share));
        return new(a.X + b.X, a.Y + b.Y, a.Z + b.Z, a.W + b.W);
    }

    private static float Dot(Quaternion a, Quaternion b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z + a.W * b.W;

    private static (Vector3 Direction, float Length) Axis(Quaternion q)
    {
        var vector = new Vector3(q.X, q.Y, q.Z);
        var length = vector.Length;
        return (length > MinAxisLength ? vector / length : Vector3.Zero, length);
    }

    private static Quaternion From(Vector3 vector, float w) => new(vector.X, vector.Y, vector.Z, w);
}
