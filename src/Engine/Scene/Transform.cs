using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// Position, rotation and scale of a scene object relative to its parent. Rotation is stored as angles, because gameplay reads the yaw on
/// its own as a figure's facing.
/// </summary>
public sealed class Transform
{
    private Vector3 localPosition;
    private Vector3 localEuler;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 world;
    private Matrix3x2 plane;
    private Quaternion rotation;
    private bool isStale = true;

    internal Transform(SceneObject owner) => Owner = owner;

    /// <summary>The world matrix changed; not raised again until it has been read.</summary>
    internal event Action? Moved;

    public SceneObject Owner { get; }
    public Transform? Parent => Owner.Parent?.Transform;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            localPosition = value;
            Changed();
        }
    }

    /// <summary>Degrees about x, y and z; about z first, then x, then y.</summary>
    public Vector3 LocalEuler
    {
        get => localEuler;
        set
        {
            localEuler = new(Angles.Wrap(value.X), Angles.Wrap(value.Y), Angles.Wrap(value.Z));
            Changed();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            Changed();
        }
    }

    public Quaternion LocalRotation
    {
        get => Quaternion.FromEuler(localEuler);
        set => LocalEuler = value.Euler;
    }

    public Vector3 Position
    {
        get
        {
            Refresh();
            return new(world.M41, world.M42, world.M43);
        }
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return rotation;
        }
        set => LocalRotation = Parent == null ? value : Parent.Rotation.Inverse * value;
    }

    /// <summary>Degrees in the world, each in [0, 360). Exact as long as no parent is turned.</summary>
    public Vector3 Euler
    {
        get
        {
            for (var parent = Parent; parent != null; parent = parent.Parent)
                if (!parent.localEuler.Equals(Vector3.Zero))
                    return Rotation.Euler;
            return localEuler;
        }
        set
        {
            if (Parent == null || Parent.Rotation.Equals(Quaternion.Identity))
                LocalEuler = value;
            else
                Rotation = Quaternion.FromEuler(value);
        }
    }

    /// <summary>The product of all scales up to the root.</summary>
    public Vector3 Scale => Parent == null ? localScale : Parent.Scale * localScale;

    /// <summary>The local right axis. Facing left is a half turn about the vertical axis, so objects stay upright.</summary>
    public Vector3 Right
    {
        get => Rotation * Vector3.Right;
        set => Euler = value.Normalized.Equals(Vector3.Left) ? new(0, 180, 0) : Quaternion.FromTo(Vector3.Right, value).Euler;
    }

    public Vector3 Up
    {
        get => Rotation * Vector3.Up;
        set => Rotation = Quaternion.FromTo(Vector3.Up, value);
    }
    public Vector3 Forward
    {
        get => Rotation * Vector3.Forward;
        set => Rotation = Quaternion.FromTo(Vector3.Forward, value);
    }

    /// <summary>
    /// The world matrix for drawing: flat objects keep their full width at any yaw, and are mirrored past a quarter turn.
    /// </summary>
    public Matrix3x2 Plane
    {
        get
        {
            Refresh();
            return plane;
        }
    }

    public Vector3 ToWorld(Vector3 local)
    {
        Refresh();
        var point = System.Numerics.Vector3.Transform(new(local.X, local.Y, local.Z), world);
        return new(point.X, point.Y, point.Z);
    }

    /// <summary>Converts a world point to local space; returns the own position if a zero scale makes that impossible.</summary>
    public Vector3 ToLocal(Vector3 point)
    {
        Refresh();
        if (!Matrix4x4.Invert(world, out var inverse))
            return ToLocalFlat(point);
        var local = System.Numerics.Vector3.Transform(new(point.X, point.Y, point.Z), inverse);
        return new(local.X, local.Y, local.Z);
    }

    public Vector3 DirectionToWorld(Vector3 local) => Rotation * local;

    /// <summary>Turns about an axis of its own.</summary>
    public void Rotate(float degrees, Vector3 axis)
    {
        if (axis.Equals(Vector3.Forward))
            LocalEuler = localEuler + new Vector3(0, 0, degrees);
        else
            LocalRotation *= Quaternion.AngleAxis(degrees, axis);
    }

    public void RotateAround(Vector3 point, float degrees, Vector3 axis)
    {
        var turn = Quaternion.AngleAxis(degrees, axis);
        Position = point + turn * (Position - point);
        Rotation = turn * Rotation;
    }

    internal void Set(Vector3 position, float degrees, Vector3 scale)
    {
        localPosition = position;
        localEuler.Z = degrees;
        localScale = scale;
        Changed();
    }

    internal void CopyFrom(Transform other)
    {
        localPosition = other.localPosition;
        localEuler = other.localEuler;
        localScale = other.localScale;
        Changed();
    }

    internal void Changed()
    {
        if (isStale)
            return;
        isStale = true;
        Moved?.Invoke();
        foreach (var child in Owner.ChildList)
            child.Transform.Changed();
    }

    private Vector3 ToLocalFlat(Vector3 point)
    {
        // A zero scale in z is common on highlights; x and y can still be converted.
        if (!Matrix3x2.Invert(plane, out var inverse))
            return localPosition;
        return ((Vector2)point).PlacedBy(inverse);
    }

    private void Refresh()
    {
        if (!isStale)
            return;
        var parent = Parent;
        parent?.Refresh();

        var own = LocalRotation;
        var (sin, cos) = Angles.SinCos(localEuler.Z);
        var facing = localEuler.Y is > 90 and < 270 ? -1 : 1;
        var standing = localEuler.X is > 90 and < 270 ? -1 : 1;
        plane = new(
            localScale.X * cos * facing,
            localScale.X * sin * standing,
            -localScale.Y * sin * facing,
            localScale.Y * cos * standing,
            localPosition.X,
            localPosition.Y
        );
        world = Matrix4x4.CreateScale(localScale.X, localScale.Y, localScale.Z) * Matrix4x4.CreateFromQuaternion(own);
        world.M41 = localPosition.X;
        world.M42 = localPosition.Y;
        world.M43 = localPosition.Z;
        rotation = own;
        if (parent != null)
        {
            plane *= parent.plane;
            world *= parent.world;
            rotation = parent.rotation * own;
        }
        isStale = false;
    }
}
