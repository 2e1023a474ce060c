namespace Vitrail.Engine;

/// <summary>A box of the ground. Figures may jump up through a platform.</summary>
/// <param name="Rise">How much higher the box is at its right end than at its left, which the box describes.</param>
public readonly record struct Solid(Rect Box, bool IsPlatform, float Rise = 0)
{
    /// <summary>The height of the upper edge at a place.</summary>
    public float TopAt(float x) => Rise == 0 ? Box.Top : Box.Top + (x - Box.Left) / Box.Width * Rise;
}

/// <summary>A built place: its extent and its walkable ground.</summary>
public sealed class Place(float left, float right, Solid[] solids) : Component
{
    private static readonly RunState<List<Place>> Open = new(() => []);

    private readonly Solid[] solids = solids;

    /// <summary>Ends of the walkable part, in units.</summary>
    public float Left { get; } = left;

    public float Right { get; } = right;

    /// <summary>What the ground and the platforms cover, for colliders to be made of.</summary>
    public IReadOnlyList<Solid> Solids => solids;

    public IReadOnlyDictionary<string, Vector2> Positions { get; init; } = new Dictionary<string, Vector2>();

    /// <summary>The height of the highest ground at or below a point; null where there is none.</summary>
    public static float? GroundBelow(Vector3 point)
    {
        const float tolerance = 0.1f;
        float? highest = null;
        foreach (var place in Open.Value)
        {
            foreach (var solid in place.solids)
            {
                var top = solid.TopAt(point.X);
                if (point.X < solid.Box.Left || point.X > solid.Box.Right || top > point.Y + tolerance)
                    continue;
                if (highest == null || top > highest)
                    highest = top;
            }
        }
        return highest;
    }

    protected internal override void OnActivated() => Open.Value.Add(this);

    protected internal override void OnDeactivated() => Open.Value.Remove(this);
}
