namespace Vitrail.Battle;

/// <summary>
/// Makes the colliders of a map from its place's solids: "Maps/Map4/TerrainCollider/KilnStreet" belongs to "Maps/Map4/Terrain/KilnStreet".
/// </summary>
public static class MapColliders
{
    private const string Folder = "/TerrainCollider/";
    private const float WallWidth = 4,
        Lowest = -20,
        Highest = 40;

    /// <summary>Above everything that a camera shows.</summary>
    private const float Ceiling = 20;

    public static SceneObject? Build(string path)
    {
        if (!path.Contains(Folder, StringComparison.OrdinalIgnoreCase))
            return null;
        return Templates.Find(path.Replace(Folder, "/Terrain/", StringComparison.OrdinalIgnoreCase))?.Get<Place>() is { } place
            ? Build(place)
            : null;
    }

    private static SceneObject Build(Place place)
    {
        var (bottom, blocks) = (new SceneObject("Bottom"), new SceneObject("Blocks"));
        var ground = new List<Rect>();
        // The ground extends beyond the map; objects on or above it do not.
        foreach (var solid in place.Solids.OrderByDescending(solid => solid.Box.Width))
        {
            var isGround = !solid.IsPlatform && !ground.Exists(other => other.Left < solid.Box.Right && solid.Box.Left < other.Right);
            if (isGround)
                ground.Add(solid.Box);
            Block(solid).SetParent(isGround ? bottom : blocks);
        }
        var top = new SceneObject("Top").With(
            Box("top", EntityLayerName.HardBlock, new(place.Left - WallWidth, Ceiling, place.Right + WallWidth, Ceiling + 1))
        );
        var left = Box("left", EntityLayerName.HardBlock, new(place.Left - WallWidth, Lowest, place.Left, Highest));
        var right = Box("right", EntityLayerName.HardBlock, new(place.Right, Lowest, place.Right + WallWidth, Highest));
        return new SceneObject(
            "TerrainCollider",
            new MapColliderBoundariesConfig
            {
                left = left,
                right = right,
                top = top,
                bottom = bottom,
                Positions = place.Positions,
            }
        ).With(left, right, top, bottom, blocks);
    }

    private static SceneObject Block(Solid solid)
    {
        var layer = solid.IsPlatform ? EntityLayerName.SoftBlock : EntityLayerName.HardBlock;
        if (solid.Rise == 0)
            return Box("bottom", layer, solid.Box);

        // The upper edge keeps its ends; the part that protrudes below is inside the ground.
        var way = new Vector2(solid.Box.Width, solid.Rise);
        var depth = MathF.Min(solid.Box.Height, 1);
        var slope = Box("bottom", layer, Rect.Around(Vector2.Zero, way.Length, depth));
        slope.Transform.LocalPosition =
            new Vector2(solid.Box.Left, solid.Box.Top) + way / 2 + new Vector2(way.Y, -way.X).Normalized * (depth / 2);
        slope.Transform.LocalEuler = new(0, 0, Vector2.SignedAngle(Vector2.Right, way));
        return slope;
    }

    /// <param name="name">Matched by the obstacle filter of projectiles: "left", "right", "top" or "bottom".</param>
    private static SceneObject Box(string name, EntityLayerName layer, Rect area)
    {
        var box = new SceneObject(name, new BoxCollider { Size = new(area.Width, area.Height, 1) }) { Layer = layer.ToLayerIndex() };
        box.Transform.LocalPosition = area.Center;
        return box;
    }
}
