namespace Vitrail.Engine;

/// <summary>
/// A 2D shape that queries find while the component is active. It follows its object's position, rotation, scale and mirroring; depth is
/// ignored.
/// </summary>
public abstract class Collider : Component
{
    private Vector3 center;

    /// <summary>Queries find a trigger like any other collider; it just isn't meant to block.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>In the object's local space.</summary>
    public Vector3 Center
    {
        get => center;
        set
        {
            center = value;
            Changed();
        }
    }

    /// <summary>The axis-aligned rectangle around the shape in the world.</summary>
    public Rect Bounds => Shape().Bounds;

    /// <summary>Where the table of all colliders keeps this one.</summary>
    internal int Slot { get; set; }

    internal bool IsDirty { get; set; }

    /// <summary>Returns whether a point is inside the shape, excluding the boundary.</summary>
    public bool Contains(Vector2 point) => Shape().Gap(point) < -CollisionShape.Touch;

    /// <summary>The nearest point on the boundary, for a point inside or outside.</summary>
    public Vector2 ClosestPoint(Vector2 point) => Shape().ClosestPoint(point);

    /// <summary>Casts against this collider alone, active or not. See <see cref="Collisions.CastRay"/>.</summary>
    public bool CastRay(Vector2 origin, Vector2 direction, float reach, out CollisionHit hit) =>
        CastCircle(origin, 0, direction, reach, out hit);

    /// <summary>Casts against this collider alone, active or not. See <see cref="Collisions.CastCircle"/>.</summary>
    public bool CastCircle(Vector2 origin, float radius, Vector2 direction, float reach, out CollisionHit hit)
    {
        direction = direction.Normalized;
        var isHit = Shape().Cast(origin, radius, direction, reach, out var distance, out var normal);
        hit = isHit ? new(this, distance, origin + direction * distance - normal * radius, normal) : default;
        return isHit;
    }

    /// <summary>The shape in the world as it is now.</summary>
    internal abstract CollisionShape Shape();

    protected internal override void OnCreated()
    {
        Collisions.Add(this);
        Transform.Moved += Changed;
    }

    protected internal override void OnActivated() => Changed();

    protected internal override void OnDeactivated() => Changed();

    protected internal override void OnDestroyed()
    {
        Transform.Moved -= Changed;
        Collisions.Remove(this);
    }

    private protected void Changed()
    {
        if (IsCreated && !IsDirty)
            Collisions.Invalidate(this);
    }
}

public sealed class BoxCollider : Collider
{
    private Vector3 size = Vector3.One;

    public Vector3 Size
    {
        get => size;
        set
        {
            size = value;
            Changed();
        }
    }

    internal override CollisionShape Shape() => CollisionShape.Of(Transform.Plane, Center, size, 0);
}

public sealed class SphereCollider : Collider
{
    private float radius = 0.5f;

    /// <summary>Grows with the larger side of the object's scale.</summary>
    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Changed();
        }
    }

    internal override CollisionShape Shape()
    {
        var plane = Transform.Plane;
        var (across, up) = CollisionShape.Scale(plane);
        return CollisionShape.Of(plane, Center, Vector2.Zero, radius * MathF.Max(across, up));
    }
}

/// <summary>Upright in its object's local space.</summary>
public sealed class CapsuleCollider : Collider
{
    private float radius = 0.5f;
    private float height = 2;

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Changed();
        }
    }

    /// <summary>From end to end, the round caps included.</summary>
    public float Height
    {
        get => height;
        set
        {
            height = value;
            Changed();
        }
    }

    internal override CollisionShape Shape()
    {
        var plane = Transform.Plane;
        var (across, up) = CollisionShape.Scale(plane);
        var straight = up == 0 ? 0 : MathF.Max(0, height - 2 * radius * across / up);
        return CollisionShape.Of(plane, Center, new(0, straight), radius * across);
    }
}
