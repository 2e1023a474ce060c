/*
 * Composes pictures as JSON, with a palette of named colours and a list of panes. Icon sets two
 * goods and the container on an empty picture; Banner lays rays, sill, goods and container over
 * the glass from PackPictures. Both go through Add, which copies an icon's colours and panes into
 * the picture, so palette and panes must exist before it is called.
 */
using System.Text.Json.Nodes;

namespace Vitrail.Tables;

/// <summary>The picture of a bundle, a vigil or an announcement: goods around a container, on a sill before a sunlit window.</summary>
/// <param name="Goods">Common icons, from the middle outwards; "name:colour" replaces the accent.</param>
public sealed record BundleArt(string Glass, string Light, string Container, params string[] Goods)
{
    private const int Rays = 9;
    private const float SillTop = -128;

    public static readonly Dictionary<string, BundleArt> Of = new()
    {
        ["BUNDLE_LAMPLIGHTER"] = new("6b4a1f", "f7c948", "bag", "lantern", "sword:5fc47e", "potion:e2485a", "sapphire", "sapphire", "potion:e2485a"),
        ["BUNDLE_GLAZIER"] = new("27506e", "5fc9e8", "chest", "hammer", "sword:4f9bf0", "ticket", "essence:5fc47e", "sapphire", "sapphire"),
        ["BUNDLE_PILGRIM"] = new("5b4a78", "e4d2f4", "bag", "feather", "golden-card", "potion:f2c14e", "golden-card", "sapphire", "sapphire"),
        ["BUNDLE_EMBER"] = new("7c2d1c", "ff8f3a", "chest", "flame", "sword:5fc47e", "ruby-dust", "ruby-dust", "essence:b9c2cc", "ruby"),
        ["BUNDLE_TIDE"] = new("17525a", "7fe3d4", "chest", "shield:4f9bf0", "sword:4f9bf0", "ruby-dust", "essence:5fc47e", "essence:5fc47e", "ruby"),
        ["BUNDLE_LEAD"] = new("2c4a35", "9fd08a", "bag", "bow", "helmet:4f9bf0", "shard:5fc47e", "ruby-dust", "ruby", "shard:5fc47e"),
        ["BUNDLE_ROSE"] = new("8a4a6e", "ffc2dc", "gift:d8437f", "amulet:4f9bf0", "sword:4f9bf0", "flux", "ruby-dust", "ruby", "flux"),
    };

    /// <summary>
    /// Left and right in turn, smaller towards the edges. Banner pairs them with Goods in order, so
    /// a seventh good would be left out silently.
    /// </summary>
    private static readonly (float X, float Y, float Scale)[] Places = [(-132, 38, 2.7f), (136, 42, 2.8f), (-168, -78, 2), (170, -78, 2), (-256, -96, 1.3f), (258, -96, 1.3f)];

    public JsonNode Icon()
    {
        var picture = new JsonObject { ["width"] = 64, ["height"] = 64, ["palette"] = new JsonObject(), ["panes"] = new JsonArray() };
        Add(picture, Goods[0], -14, 11, 0.6f);
        Add(picture, Goods[1], 14, 11, 0.6f);
        Add(picture, Container, 0, -8, 0.75f);
        return picture;
    }

    public JsonNode Banner()
    {
        var picture = JsonNode.Parse(TableText.Of(PackPictures.Glass(Glass)))!;
        picture["palette"]!["sun"] = Light;
        // Each ray is a pane of 20 degrees from the middle of the sill, and its tip, halfway,
        // reaches 13% further. Neighbours compute their shared corner from the same step, so no
        // gap opens between them.
        for (var ray = 0; ray < Rays; ray++)
            AddPane(picture, ray % 2 == 0 ? "sun-0.15" : "sun-0.35", [0, SillTop, .. OnArc(ray, 1), .. OnArc(ray + 0.5, 1.13), .. OnArc(ray + 1, 1)]);
        AddPane(picture, "glass-0.45", [-320, SillTop + 14, 320, SillTop + 14, 320, -180, -320, -180]);
        foreach (var (good, (x, y, scale)) in Goods.Zip(Places))
            Add(picture, good, x, y, scale);
        Add(picture, Container, 0, -30, 3.9f);
        return picture;
    }

    private static double[] OnArc(double step, double reach)
    {
        // Step 0 is the right end of the sill, at (272, -128), and step 9 the left end, at (-272,
        // -128). The tip of the middle ray, step 4.5 with a reach of 1.13, is at (0, 168).
        var angle = Math.PI * step / Rays;
        return [Math.Round(272 * reach * Math.Cos(angle)), Math.Round(SillTop + 262 * reach * Math.Sin(angle))];
    }

    private static void AddPane(JsonNode picture, string color, double[] points) =>
        picture["panes"]!.AsArray().Add(JsonNode.Parse(TableText.Of(new { points, color, bevel = 0.8, light = 0.3, lead = 4 })));

    /// <summary>Icons share colour names, so each one's get a prefix of their own.</summary>
    private static void Add(JsonNode picture, string thing, float x, float y, float scale)
    {
        var icon = thing.Split(':') is [var name, var accent] ? EquipmentIcons.Recoloured(name, (Picture.AccentName, accent)) : EquipmentIcons.Recoloured(thing);
        // The count is taken before this icon's panes are added, so the prefix differs from the
        // previous icon's, provided that one had panes.
        var (palette, prefix) = (icon["palette"]!.AsObject(), $"p{picture["panes"]!.AsArray().Count}_");
        // A JSON node can have only one parent, so the colour is cloned before it goes into the
        // picture's palette.
        foreach (var (key, color) in palette) picture["palette"]![prefix + key] = color!.DeepClone();
        foreach (var pane in EquipmentIcons.Panes(icon, x, y, scale))
        {
            var color = (string)pane["color"]!;
            // A colour may carry a shade after + or -, so only the part before it is looked up.
            // Colours that the icon's palette doesn't name stay as they are.
            if (palette.ContainsKey(color.Split('+', '-')[0])) pane["color"] = prefix + color;
            // Lead grows with the root of the scale: at 3.9 a width of 4 becomes 7.9, not 15.6.
            if (pane["lead"] is { } lead) pane["lead"] = MathF.Round((float)lead * MathF.Sqrt(scale), 1);
            picture["panes"]!.AsArray().Add(pane);
        }
    }
}
