namespace Vitrail.Engine;

/// <summary>
/// Queries over all active colliders; they see every earlier change. A mask has one bit per layer, see <see cref="Layers"/>. Colliders are
/// returned in creation order.
/// </summary>
public static class Collisions
{
    /// <summary>Longer casts end here.</summary>
    private const float MaxDistance = 100_000;

    private static readonly RunState<Table> Current = new(() => new());

    /// <summary>The nearest collider on a ray's way, except those in which the ray starts.</summary>
    public static bool CastRay(
        Vector2 origin,
        Vector2 direction,
        float reach,
        int mask,
        out CollisionHit hit,
        List<Collider>? ignored = null
    ) => CastCircle(origin, 0, direction, reach, mask, out hit, ignored);

    /// <summary>The first collider that a moving circle touches, except those in which it starts.</summary>
    public static bool CastCircle(
        Vector2 origin,
        float radius,
        Vector2 direction,
        float reach,
        int mask,
        out CollisionHit hit,
        List<Collider>? ignored = null
    )
    {
        hit = default;
        direction = direction.Normalized;
        reach = MathF.Min(reach, MaxDistance);
        var table = Current.Value;
        table.Refresh();
        Collider? nearest = null;
        var normal = Vector2.Zero;
        var area = Area(reach);
        for (var i = 0; i < table.Count; i++)
        {
            if (!table.Meets(i, area, mask, ignored))
                continue;
            if (!table.Shapes[i].Cast(origin, radius, direction, reach, out var distance, out var met))
                continue;
            if (nearest != null && distance >= reach)
                continue;
            (nearest, reach, normal) = (table.Colliders[i], distance, met);
            area = Area(reach);
        }
        if (nearest == null)
            return false;
        hit = new(nearest, reach, origin + direction * reach - normal * radius, normal);
        return true;

        Rect Area(float distance) =>
            new Rect(origin.X, origin.Y, origin.X, origin.Y)
                .Including(origin + direction * distance)
                .Inflated(radius + CollisionShape.Touch);
    }

    /// <summary>Adds the colliders that a box overlaps to a list, each once.</summary>
    public static void FindInBox(
        Vector2 center,
        Vector2 halfSize,
        float degrees,
        int mask,
        List<Collider> found,
        List<Collider>? ignored = null
    ) => Find(CollisionShape.Box(center, halfSize, degrees), mask, found, ignored);

    /// <summary>Adds the colliders that a circle overlaps to a list, each once.</summary>
    public static void FindInCircle(Vector2 center, float radius, int mask, List<Collider> found, List<Collider>? ignored = null) =>
        Find(CollisionShape.Circle(center, radius), mask, found, ignored);

    /// <summary>Adds the colliders that a capsule overlaps to a list, each once. The ends are the centres of its caps.</summary>
    public static void FindInCapsule(
        Vector2 from,
        Vector2 to,
        float radius,
        int mask,
        List<Collider> found,
        List<Collider>? ignored = null
    ) => Find(CollisionShape.Capsule(from, to, radius), mask, found, ignored);

    internal static void Add(Collider collider) => Current.Value.Add(collider);

    internal static void Remove(Collider collider) => Current.Value.Remove(collider);

    internal static void Invalidate(Collider collider) => Current.Value.Invalidate(collider);

    private static void Find(in CollisionShape shape, int mask, List<Collider> found, List<Collider>? ignored)
    {
        var table = Current.Value;
        table.Refresh();
        var area = shape.Bounds;
        for (var i = 0; i < table.Count; i++)
            if (table.Meets(i, area, mask, ignored) && table.Shapes[i].Overlaps(shape) && !found.Contains(table.Colliders[i]))
                found.Add(table.Colliders[i]);
    }

    /// <summary>Shapes and rectangles of all colliders side by side, so that a query runs over them quickly.</summary>
    private sealed class Table
    {
        private readonly List<Collider> outdated = [];
        private Rect[] areas = new Rect[64];

        public Collider[] Colliders = new Collider[64];
        public CollisionShape[] Shapes = new CollisionShape[64];

        public int Count { get; private set; }

        public bool Meets(int index, in Rect area, int mask, List<Collider>? ignored)
        {
            ref var own = ref areas[index];
            if (own.Left > area.Right || own.Right < area.Left || own.Bottom > area.Top || own.Top < area.Bottom)
                return false;
            var collider = Colliders[index];
            return Layers.Contains(mask, collider.Owner.Layer) && ignored?.Contains(collider) != true;
        }

        public void Add(Collider collider)
        {
            if (Count == Colliders.Length)
            {
                Array.Resize(ref Colliders, Count * 2);
                Array.Resize(ref Shapes, Count * 2);
                Array.Resize(ref areas, Count * 2);
            }
            collider.IsDirty = false;
            collider.Slot = Count;
            Colliders[Count] = collider;
            areas[Count] = Rect.Empty;
            Count++;
        }

        public void Remove(Collider collider)
        {
            if (collider.Slot < 0)
                return;
            Count--;
            for (var i = collider.Slot; i < Count; i++)
            {
                Colliders[i] = Colliders[i + 1];
                Colliders[i].Slot = i;
                Shapes[i] = Shapes[i + 1];
                areas[i] = areas[i + 1];
            }
            Colliders[Count] = null!;
            collider.Slot = -1;
        }

        public void Invalidate(Collider collider)
        {
            collider.IsDirty = true;
            outdated.Add(collider);
        }

        public void Refresh()
        {
            if (outdated.Count == 0)
                return;
            foreach (var collider in outdated)
            {
                collider.IsDirty = false;
                if (collider.Slot < 0)
                    continue;
                if (collider.IsActivated)
                    areas[collider.Slot] = (Shapes[collider.Slot] = collider.Shape()).Bounds;
                else
                    areas[collider.Slot] = Rect.Empty;
            }
            outdated.Clear();
        }
    }
}
