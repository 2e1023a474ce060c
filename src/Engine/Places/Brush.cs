using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// Builds the things of a place out of panes, one thing after another, in the colours and the haze of its layer.
/// Corners are x and y in turn, from the thing's foot.
/// </summary>
public sealed class Brush(Palette palette, RandomSource random)
{
    /// <summary>In units. From this width and height on, filling a pane twice costs more than the triangles of an outline.</summary>
    private const float MinOutlinedSize = 0.5f;

    private readonly List<Pane> panes = [];
    private readonly List<SceneryLight> lights = [];
    private readonly DrawList list = new();

    public RandomSource Random => random;

    /// <summary>Colour of the air between the thing and the viewer, its share in alpha.</summary>
    public Color Air { get; set; }

    /// <summary>Width of the dark lines.</summary>
    public float Lead { get; set; }

    /// <summary>The position of the object's base.</summary>
    public Vector2 Foot { get; set; }

    /// <summary>How much higher everything gets with each unit to the right.</summary>
    public float Slope { get; set; }

    /// <summary>Builds upside down, with the light still from above.</summary>
    public bool Hung { get; set; }

    public Color Find(string color) => palette.Find(color);

    /// <summary>A colour a little lighter or darker, so that no two stones are alike.</summary>
    public Color Vary(Color color, float by) => Glass.Shade(color, random.Range(-by, by));

    public bool Chance(float chance) => random.NextDouble() < chance;

    /// <summary>Cut glass.</summary>
    public void Gem(Color color, float[] corners, float bevel = 0.6f, float light = 0.28f, float lead = 1) =>
        Put(color, Placed(corners), bevel, light, lead);

    /// <summary>One plain colour.</summary>
    public void Flat(Color color, float[] corners, float lead = 1) => Put(color, Placed(corners), 0, 0, lead);

    /// <summary>
    /// A small pane folded along the line between its first and its third corner; the cheapest thing that still looks cut.
    /// </summary>
    public void Fold(Color color, Vector2 tip, Vector2 left, Vector2 root, Vector2 right, float lead = 1)
    {
        if (Lead * lead > 0)
            Put(
                Glass.Lead,
                Polygons.Inflated(Placed([tip.X, tip.Y, left.X, left.Y, root.X, root.Y, right.X, right.Y]), Lead * lead / 2),
                0,
                0,
                0
            );
        Flat(Glass.Shade(color, 0.13f), [tip.X, tip.Y, left.X, left.Y, root.X, root.Y], 0);
        Flat(Glass.Shade(color, -0.15f), [tip.X, tip.Y, root.X, root.Y, right.X, right.Y], 0);
    }

    public void Box(
        Color color,
        float left,
        float bottom,
        float right,
        float top,
        float bevel = 0.6f,
        float light = 0.28f,
        float lead = 1
    ) => Gem(color, [left, bottom, left, top, right, top, right, bottom], bevel, light, lead);

    /// <summary>Light around a point, varying by its flicker fraction.</summary>
    public void Glow(Color color, float x, float y, float radius, float strength = 0.5f, float flicker = 0.25f) =>
        lights.Add(new(Placed(x, y), radius, Hazed(color, strength), flicker));

    /// <summary>A pointed window, lit or dark.</summary>
    public void Window(Color lit, bool isLit, float x, float bottom, float width, float height)
    {
        var half = width / 2;
        float[] outline =
        [
            x - half,
            bottom,
            x - half,
            bottom + height * 0.62f,
            x,
            bottom + height,
            x + half,
            bottom + height * 0.62f,
            x + half,
            bottom,
        ];
        if (!isLit)
        {
            Flat(Glass.Shade(Find("wall"), -0.62f), outline, 0.8f);
            return;
        }
        Gem(Vary(lit, 0.08f), outline, 0.7f, 0.14f);
        Glow(lit, x, bottom + height * 0.45f, height * 1.5f, 0.34f);
    }

    /// <summary>A straight beam between two points, thinner at its end: a half in the light and a half in the shade.</summary>
    public void Beam(Color color, Vector2 from, Vector2 to, float width, float endWidth, float light = 0.4f, float lead = 1)
    {
        var side = new Vector2((to - from).Y, -(to - from).X).Normalized;
        if (Vector2.Dot(side, Glass.Light) < 0)
            side = -side;
        var (a, b) = (side * width / 2, side * endWidth / 2);
        var half = Lead * lead / 2;
        if (half > 0)
            Flat(Glass.Lead, Strip(from + a + side * half, to + b + side * half, to - b - side * half, from - a - side * half), 0);
        (a, b) = (a - side * half, b - side * half);
        var shine = Vector2.Dot(side, Glass.Light) * light;
        Flat(Glass.Shade(color, shine * 0.7f), Strip(from + a, to + b, to, from), 0);
        Flat(Glass.Shade(color, -shine * 0.6f), Strip(from, to, to - b, from - a), 0);

        static float[] Strip(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => [a.X, a.Y, b.X, b.Y, c.X, c.Y, d.X, d.Y];
    }

    /// <summary>Takes what was built since the last call as one thing.</summary>
    internal SceneryItem Finish()
    {
        list.Clear();
        var mesh = new PaneMesh(panes, palette);
        mesh.Draw(list, Matrix3x2.Identity, PaneLook.Plain with { Flash = Air });
        var item = new SceneryItem(list.CornersSince(0).ToArray(), mesh.Bounds, [.. lights]) { Phase = (float)random.NextDouble() };
        panes.Clear();
        lights.Clear();
        return item;
    }

    /// <summary>
    /// A small pane lies on a slightly larger dark one: the same line as an outline, for a fraction of the triangles.
    /// A place has thousands of them.
    /// </summary>
    private void Put(Color color, Vector2[] outline, float bevel, float light, float lead)
    {
        var half = Lead * lead / 2;
        var bounds = Rect.Enclosing(outline);
        var isOutlined = color.A >= 1 && MathF.Min(bounds.Width, bounds.Height) >= MinOutlinedSize;
        if (half > 0 && !isOutlined)
        {
            panes.Add(
                new()
                {
                    Outline = Polygons.Inflated(outline, half),
                    Color = Glass.Lead.ToString(),
                    IsFlat = true,
                    Lead = 0,
                }
            );
            outline = Polygons.Inflated(outline, -half);
        }
        panes.Add(
            new()
            {
                Outline = outline,
                Color = color.ToString(),
                IsFlat = bevel <= 0,
                Bevel = bevel,
                Light = light,
                Lead = isOutlined ? half * 2 : 0,
            }
        );
    }

    private Vector2[] Placed(float[] corners)
    {
        var placed = new Vector2[corners.Length / 2];
        for (var i = 0; i < placed.Length; i++)
            placed[i] = Placed(corners[i * 2], corners[i * 2 + 1]);
        // An outline keeps its direction.
        if (Hung)
            Array.Reverse(placed);
        return placed;
    }

    private Vector2 Placed(float x, float y) => Foot + new Vector2(x, (Hung ? -y : y) + x * Slope);

    private uint Hazed(Color color, float strength) => color.WithAlpha(strength * (1 - Air.A * 0.7f)).Packed;
}
