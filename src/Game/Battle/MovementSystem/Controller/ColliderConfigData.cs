using Vitrail.Foundation.Gizmos;

namespace Vitrail.Battle;

/// <summary>How a body meets the map: a column of spheres from the feet to the head.</summary>
public sealed class ColliderConfigData : Component
{
    public CollisionSphere[] spheres { get; init; } =
    [new() { offset = new(0, 0.5f), isFeet = true }, new() { offset = new(0, 1) }, new() { offset = new(0, 1.5f), isHead = true }];

    /// <summary>Where the body itself is hit; it never gets in its own way.</summary>
    public Collider? ownCollider { get; set; }

    /// <summary>The same for all spheres.</summary>
    public float radius { get; set; } = 0.5f;

    /// <summary>Outlines the spheres while gizmos are shown.</summary>
    public bool debugSpheres { get; set; }

    public CollisionSphere? head { get; private set; }
    public CollisionSphere? body { get; private set; }
    public CollisionSphere? feet { get; private set; }

    public CollisionSphere? GetHeadSphere() => head;

    public CollisionSphere? GetBodySphere() => body;

    public CollisionSphere? GetFeetSphere() => feet;

    /// <summary>Puts spheres around a body, a little larger than it; one that is wider than high gets a single ball.</summary>
    /// <param name="size">Width and height in units.</param>
    public static ColliderConfigData Around(Vector2 size, Collider ownCollider)
    {
        const float margin = 0.1f;

        var height = size.Y + margin;
        var radius = MathF.Min(size.X / 2 + margin, height / 2);
        return new()
        {
            ownCollider = ownCollider,
            radius = radius,
            spheres =
            [
                new() { offset = new(0, radius), isFeet = true },
                new() { offset = new(0, height / 2) },
                new() { offset = new(0, height - radius), isHead = true },
            ],
        };
    }

    protected override void OnCreated()
    {
        debugSpheres = false;
        foreach (var sphere in spheres)
        {
            if (sphere.isFeet)
                feet = sphere;
            if (sphere.isHead)
                head = sphere;
            if (sphere is { isFeet: false, isHead: false })
                body = sphere;
        }
    }

    protected override void OnLateFrame()
    {
        if (!debugSpheres)
            return;
        foreach (var sphere in spheres)
        {
            Color color =
                sphere.isFeet ? new(0, 1, 0)
                : sphere.isHead ? new(1, 235 / 255f, 4 / 255f)
                : new(0, 1, 1);
            GizmosDrawer.Instance.AddRequest(new(new SphereShape(radius, BattleUtils.SpherePosition(Transform, sphere), color, 0), 0));
        }
    }
}
