using System.Text.Json.Nodes;

namespace Vitrail.Tables;

/// <summary>The icons of the bundles, and the glass behind those that have a popup of their own.</summary>
public static class PackPictures
{
    public const int LargestHeap = 6;
    private const int Width = 640, Height = 360;

    /// <summary>The common icon of which the shop shows a heap, and the colour of one of its parts, where it isn't the icon's own.</summary>
    private static readonly Dictionary<string, (string Icon, (string Part, string Color)? Paint)> Things = new()
    {
        ["SOUL"] = ("sapphire", null),
        ["BLOOD"] = ("ruby-dust", null),
        ["SMALL_HEALING_POTION"] = ("potion", (Picture.AccentName, "e2485a")),
        ["HEALING_POTION"] = ("potion", (Picture.AccentName, "d8437f")),
        ["GREAT_HEALING_POTION"] = ("potion", (Picture.AccentName, "b03fd0")),
        ["WAKING_POTION"] = ("potion", (Picture.AccentName, "f2c14e")),
        ["VANTLE_TICKET"] = ("ticket", null),
        ["GOLDEN_CARD"] = ("golden-card", null),
        ["WING_TOKEN"] = ("feather", null),
        ["NECTAR"] = ("honey-jar", null),
        ["AEON_OCULUS"] = ("oculus", null),
        ["UNCOMMON_PET"] = ("companion", ("amber", "5fc47e")),
        ["MAGIC_PET"] = ("companion", ("amber", "4f9bf0")),
        ["RARE_PET"] = ("companion", ("amber", "b070f5")),
        ["COMMON_ESSENCE"] = ("essence", (Picture.AccentName, "b9c2cc")),
    };

    private static readonly Dictionary<string, string> RarityColors = new() { ["COMMON"] = "b9c2cc", ["UNCOMMON"] = "5fc47e", ["MAGIC"] = "4f9bf0", ["RARE"] = "b070f5" };

    /// <summary>The places in heaps of one to six, from back to front.</summary>
    private static readonly (float X, float Y, float Scale)[][] Heaps =
    [
        [(0, 3, 0.72f)],
        [(12, 7, 0.6f), (-9, 1, 0.7f)],
        [(-19, 7, 0.56f), (19, 7, 0.56f), (0, 1, 0.72f)],
        [(0, 14, 0.5f), (-22, 3, 0.52f), (22, 3, 0.52f), (0, -2, 0.62f)],
        [(-13, 14, 0.48f), (13, 14, 0.48f), (-25, -1, 0.5f), (25, -1, 0.5f), (0, 0, 0.66f)],
        [(0, 17, 0.46f), (-18, 11, 0.48f), (18, 11, 0.48f), (-27, -4, 0.5f), (27, -4, 0.5f), (0, -1, 0.7f)],
    ];

    public static IEnumerable<(string Path, object Picture)> Of(IEnumerable<Bundle> bundles)
    {
        foreach (var bundle in bundles.DistinctBy(bundle => bundle.Icon))
        {
            if (bundle.From == null)
            {
                yield return ($"Pictures/ShopIcon/{bundle.Icon}", Heap(bundle));
                continue;
            }
            var art = BundleArt.Of[bundle.Name];
            yield return ($"Pictures/CostumeIcon/{bundle.Icon}", art.Icon());
            yield return ($"Pictures/UI/Pack/{bundle.Icon}", art.Icon());
            yield return ($"Pictures/UI/Pack/{bundle.Background}", art.Banner());
        }
        foreach (var bundle in bundles.Where(bundle => bundle is { From: null, Way: ShopItemType.Money }).DistinctBy(bundle => bundle.Icon))
        {
            yield return ($"Pictures/UI/Pack/{bundle.Icon}", Heap(bundle));
            yield return ($"Pictures/UI/Pack/{bundle.Background}", Glass("2b3f78"));
        }
    }

    private static JsonNode Heap(Bundle bundle)
    {
        if (bundle.Category == PackCategory.Equipment) return Armoury(bundle.Name.Split('_')[0]);
        var (icon, paint) = Things[bundle.Name];
        var picture = paint is { } colored ? EquipmentIcons.Recoloured(icon, colored) : EquipmentIcons.Recoloured(icon);
        picture["width"] = 80;
        picture["panes"] = new JsonArray([.. Heaps[bundle.Heap - 1].SelectMany(place => EquipmentIcons.Panes(picture, place.X, place.Y, place.Scale))]);
        return picture;
    }

    /// <summary>A helmet and armour in the colour of a rarity, behind a sword.</summary>
    private static JsonNode Armoury(string rarity)
    {
        var picture = EquipmentIcons.Recoloured("armour");
        var panes = new JsonArray();
        foreach (var (icon, x, scale) in new[] { ("helmet", -20, 0.6f), ("armour", 20, 0.62f), ("sword", 0, 0.8f) })
        {
            var piece = EquipmentIcons.Recoloured(icon, (Picture.AccentName, RarityColors[rarity]));
            foreach (var (name, color) in piece["palette"]!.AsObject()) picture["palette"]![name] = color!.DeepClone();
            foreach (var pane in EquipmentIcons.Panes(piece, x, 2, scale)) panes.Add(pane);
        }
        (picture["width"], picture["panes"]) = (80, panes);
        return picture;
    }

    /// <summary>Leaded panes, none quite square.</summary>
    public static object Glass(string color)
    {
        const int Columns = 8, Rows = 5;
        return new
        {
            width = Width,
            height = Height,
            palette = new { glass = color },
            panes = from row in Enumerable.Range(0, Rows)
                    from column in Enumerable.Range(0, Columns)
                    select new
                    {
                        points = new[] { (column, row), (column, row + 1), (column + 1, row + 1), (column + 1, row) }.SelectMany(corner => Corner(corner.Item1, corner.Item2)),
                        color = ((column * 3 + row * 5) % 4) switch { 0 => "glass", 1 => "glass+0.12", 2 => "glass-0.12", _ => "glass-0.25" },
                        bevel = 0.8,
                        light = 0.25,
                        lead = 4,
                    },
        };

        static double[] Corner(int column, int row)
        {
            var x = column is 0 or Columns ? 0 : 22 * Math.Sin(column * 7 + row * 3);
            var y = row is 0 or Rows ? 0 : 16 * Math.Sin(column * 5 + row * 11);
            return [Math.Round(column * Width / (double)Columns - Width / 2.0 + x), Math.Round(row * Height / (double)Rows - Height / 2.0 + y)];
        }
    }
}
