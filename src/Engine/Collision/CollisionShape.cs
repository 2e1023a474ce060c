using System.Numerics;

namespace Vitrail.Engine;

/// <summary>A box with rounded corners, turned any way: a circle is one without size, a capsule one without width.</summary>
internal readonly struct CollisionShape
{
    /// <summary>Shapes that overlap by less than this only touch.</summary>
    public const float Touch = 0.0001f;

    /// <summary>How far a touching mover is advanced to see whether it enters or slides along.</summary>
    private const float ProbeStep = 100 * Touch;

    private readonly Vector2 center;
    private readonly Vector2 right;
    private readonly Vector2 half;
    private readonly float radius;

    private CollisionShape(Vector2 center, Vector2 right, Vector2 half, float radius) =>
        (this.center, this.right, this.half, this.radius) = (center, right, half, radius);

    public Rect Bounds
    {
        get
        {
            var x = MathF.Abs(right.X) * half.X + MathF.Abs(right.Y) * half.Y + radius;
            var y = MathF.Abs(right.Y) * half.X + MathF.Abs(right.X) * half.Y + radius;
            return new(center.X - x, center.Y - y, center.X + x, center.Y + y);
        }
    }

    private bool IsRound => half is { X: 0, Y: 0 };
    private Vector2 Up => new(-right.Y, right.X);

    public static CollisionShape Circle(Vector2 center, float radius) => new(center, Vector2.Right, Vector2.Zero, radius);

    public static CollisionShape Box(Vector2 center, Vector2 halfSize, float degrees)
    {
        var (sin, cos) = Angles.SinCos(degrees);
        return new(center, new(cos, sin), halfSize, 0);
    }

    public static CollisionShape Capsule(Vector2 from, Vector2 to, float radius)
    {
        var way = to - from;
        var along = way.Normalized;
        return new((from + to) / 2, along == Vector2.Zero ? Vector2.Right : along, new(way.Length / 2, 0), radius);
    }

    /// <summary>A shape in an object's local space, but with a radius in world units.</summary>
    public static CollisionShape Of(Matrix3x2 plane, Vector2 center, Vector2 size, float radius)
    {
        var (across, up) = Scale(plane);
        var right =
            across > 0 ? new Vector2(plane.M11, plane.M12) / across
            : up > 0 ? new Vector2(plane.M22, -plane.M21) / up
            : Vector2.Right;
        return new(center.PlacedBy(plane), right, new(MathF.Abs(size.X) * across / 2, MathF.Abs(size.Y) * up / 2), MathF.Abs(radius));
    }

    /// <summary>How much the plane stretches what is one unit wide and one unit high.</summary>
    public static (float Across, float Up) Scale(Matrix3x2 plane) =>
        (new Vector2(plane.M11, plane.M12).Length, new Vector2(plane.M21, plane.M22).Length);

    /// <summary>The signed distance from a point to the boundary; negative inside.</summary>
    public float Gap(Vector2 point) => GapHere(ToHere(point - center));

    public Vector2 ClosestPoint(Vector2 point)
    {
        var here = ToHere(point - center);
        var inside = Vector2.Max(-half, Vector2.Min(half, here));
        var away = here - inside;
        if (away.Equals(Vector2.Zero))
        {
            var isSide = half.X - MathF.Abs(here.X) < half.Y - MathF.Abs(here.Y);
            away = isSide ? new(here.X < 0 ? -1 : 1, 0) : new(0, here.Y < 0 ? -1 : 1);
            inside = isSide ? new(half.X * away.X, here.Y) : new(here.X, half.Y * away.Y);
        }
        var rim = inside + away.Normalized * radius;
        return center + right * rim.X + Up * rim.Y;
    }

    public bool Overlaps(in CollisionShape other)
    {
        if (other.IsRound)
            return Gap(other.center) < other.radius - Touch;
        if (IsRound)
            return other.Gap(center) < radius - Touch;

        var reach = radius + other.radius;
        var between = other.center - center;
        var gap = MathF.Max(
            MathF.Max(GapAlong(right, between, other), GapAlong(Up, between, other)),
            MathF.Max(GapAlong(other.right, between, other), GapAlong(other.Up, between, other))
        );
        if (gap >= reach - Touch)
            return false;
        return gap <= 0 || MathF.Min(NearestCorner(other), other.NearestCorner(this)) < reach - Touch;
    }

    /// <summary>Sweeps a circle towards the shape. There is no hit if it starts inside the shape or only slides along it.</summary>
    public bool Cast(Vector2 origin, float circle, Vector2 direction, float reach, out float distance, out Vector2 normal)
    {
        distance = 0;
        normal = default;
        var from = ToHere(origin - center);
        var way = ToHere(direction);
        var gap = GapHere(from) - circle;
        if (gap < -Touch || direction.Equals(Vector2.Zero))
            return false;
        if (gap > Touch)
            distance = Entry(from, way, radius + circle);
        else if (GapHere(from + way * ProbeStep) - circle > -Touch)
            return false;
        if (distance > reach)
            return false;
        var here = Normal(from + way * distance, way);
        normal = right * here.X + Up * here.Y;
        return true;
    }

    private Vector2 ToHere(Vector2 way) => new(Vector2.Dot(way, right), Vector2.Dot(way, Up));

    private float GapHere(Vector2 point)
    {
        var x = MathF.Abs(point.X) - half.X;
        var y = MathF.Abs(point.Y) - half.Y;
        if (x <= 0 || y <= 0)
            return MathF.Max(x, y) - radius;
        return MathF.Sqrt(x * x + y * y) - radius;
    }

    private float GapAlong(Vector2 axis, Vector2 between, in CollisionShape other) =>
        MathF.Abs(Vector2.Dot(between, axis)) - HalfAlong(axis) - other.HalfAlong(axis);

    private float HalfAlong(Vector2 axis) => MathF.Abs(Vector2.Dot(right, axis)) * half.X + MathF.Abs(Vector2.Dot(Up, axis)) * half.Y;

    /// <summary>The offset from this box to the nearest corner of another, ignoring rounding.</summary>
    private float NearestCorner(in CollisionShape other)
    {
        var (x, y) = (other.right * other.half.X, other.Up * other.half.Y);
        return radius
            + MathF.Min(
                MathF.Min(Gap(other.center + x + y), Gap(other.center + x - y)),
                MathF.Min(Gap(other.center - x + y), Gap(other.center - x - y))
            );
    }

    /// <summary>When a point moving in from outside reaches the boundary, which is the union of two boxes and four circles.</summary>
    private float Entry(Vector2 from, Vector2 way, float rounding)
    {
        var entry = EntryOfBox(from, way, new(half.X + rounding, half.Y));
        if (rounding == 0)
            return entry;
        entry = MathF.Min(entry, EntryOfBox(from, way, new(half.X, half.Y + rounding)));
        entry = MathF.Min(entry, EntryOfCircle(half - from, way, rounding));
        if (IsRound)
            return entry;
        entry = MathF.Min(entry, EntryOfCircle(-half - from, way, rounding));
        entry = MathF.Min(entry, EntryOfCircle(new Vector2(half.X, -half.Y) - from, way, rounding));
        return MathF.Min(entry, EntryOfCircle(new Vector2(-half.X, half.Y) - from, way, rounding));
    }

    private static float EntryOfBox(Vector2 from, Vector2 way, Vector2 half)
    {
        var (inX, outX) = Crossing(from.X, way.X, half.X);
        var (inY, outY) = Crossing(from.Y, way.Y, half.Y);
        var entry = MathF.Max(inX, inY);
        return entry >= 0 && entry <= MathF.Min(outX, outY) ? entry : float.PositiveInfinity;

        static (float In, float Out) Crossing(float from, float way, float half)
        {
            if (MathF.Abs(way) > 1e-7f)
                return ((-half * MathF.Sign(way) - from) / way, (half * MathF.Sign(way) - from) / way);
            return MathF.Abs(from) < half
                ? (float.NegativeInfinity, float.PositiveInfinity)
                : (float.PositiveInfinity, float.NegativeInfinity);
        }
    }

    private static float EntryOfCircle(Vector2 toCenter, Vector2 way, float radius)
    {
        var along = Vector2.Dot(toCenter, way);
        var aside = (toCenter - way * along).LengthSquared;
        return along > 0 && aside < radius * radius ? MathF.Max(0, along - MathF.Sqrt(radius * radius - aside)) : float.PositiveInfinity;
    }

    /// <summary>Out of the box towards a point on the rim; on a sharp corner the side that faces the mover counts.</summary>
    private Vector2 Normal(Vector2 point, Vector2 way)
    {
        var away = point - Vector2.Max(-half, Vector2.Min(half, point));
        if (away.LengthSquared > Touch * Touch)
            return away.Normalized;
        var side = new Vector2(point.X < 0 ? -1 : 1, 0);
        var top = new Vector2(0, point.Y < 0 ? -1 : 1);
        var isSide = half.X - MathF.Abs(point.X) < half.Y - MathF.Abs(point.Y);
        if (Vector2.Dot(isSide ? side : top, way) >= 0)
            isSide = !isSide;
        return isSide ? side : top;
    }
}
