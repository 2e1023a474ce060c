using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// Builds the things of a place out of panes, one thing after another, in the colours and the haze of its layer.
/// Corners are x and y in turn, from the thing's foot.
/// </summary>
internal sealed class Brush(Palette palette, RandomSource random)
{
    private readonly List<Pane> panes = [];
    private readonly List<SceneryLight> lights = [];
    private readonly DrawList list = new();

    public RandomSource Random => random;

    /// <summary>Colour of the air between the thing and the viewer, its share in alpha.</summary>
    public Color Air { get; set; }

    /// <summary>Width of the dark lines.</summary>
    public float Lead { get; set; }

    /// <summary>Where the thing's foot stands.</summary>
    public Vector2 Foot { get; set; }

    public Color Find(string color) => palette.Find(color);

    /// <summary>A colour a little lighter or darker, so that no two stones are alike.</summary>
    public Color Vary(Color color, float by) => Glass.Shade(color, random.Range(-by, by));

    public bool Happens(float chance) => random.NextDouble() < chance;

    /// <summary>Cut glass.</summary>
    public void Gem(Color color, float[] corners, float bevel = 0.6f, float light = 0.28f, float lead = 1) =>
        panes.Add(new() { Points = Placed(corners), Color = color.ToString(), Bevel = bevel, Light = light, Lead = Lead * lead });

    /// <summary>One plain colour.</summary>
    public void Flat(Color color, float[] corners, float lead = 1) =>
        panes.Add(new() { Points = Placed(corners), Color = color.ToString(), IsFlat = true, Lead = Lead * lead });

    public void Box(Color color, float left, float bottom, float right, float top, float bevel = 0.6f, float light = 0.28f, float lead = 1) =>
        Gem(color, [left, bottom, left, top, right, top, right, bottom], bevel, light, lead);

    /// <summary>Light around a place; it comes and goes by the share of its flicker.</summary>
    public void Glow(Color color, float x, float y, float radius, float strength = 0.5f, float flicker = 0.25f) =>
        lights.Add(new(Foot + new Vector2(x, y), radius, Hazed(color, strength), flicker));

    /// <summary>A pointed window, lit or dark.</summary>
    public void Window(Color lit, bool isLit, float x, float bottom, float width, float height)
    {
        var half = width / 2;
        float[] outline = [x - half, bottom, x - half, bottom + height * 0.62f, x, bottom + height, x + half, bottom + height * 0.62f, x + half, bottom];
        if (!isLit)
        {
            Flat(Glass.Shade(Find("wall"), -0.62f), outline, 0.8f);
            return;
        }
        Gem(Vary(lit, 0.08f), outline, 0.7f, 0.14f);
        Glow(lit, x, bottom + height * 0.45f, height * 1.5f, 0.34f);
    }

    /// <summary>A straight beam between two points, thinner at its end.</summary>
    public void Beam(Color color, Vector2 from, Vector2 to, float width, float endWidth, float light = 0.4f, float lead = 1)
    {
        var side = new Vector2((to - from).Y, -(to - from).X).Normalized;
        var (a, b) = (side * width / 2, side * endWidth / 2);
        Gem(color, [from.X - a.X, from.Y - a.Y, to.X - b.X, to.Y - b.Y, to.X + b.X, to.Y + b.Y, from.X + a.X, from.Y + a.Y], 0.45f, light, lead);
    }

    /// <summary>Takes what was built since the last call as one thing.</summary>
    public SceneryItem Finish()
    {
        list.Clear();
        new PaneMesh(panes, palette).Draw(list, Matrix3x2.Identity, PaneLook.Plain with { Flash = Air });
        var corners = list.CornersSince(0).ToArray();
        var bounds = Rect.Nothing;
        foreach (var corner in corners) bounds = bounds.Including(new Vector2(corner.X, corner.Y));
        var item = new SceneryItem(corners, bounds, [.. lights]) { Phase = (float)random.NextDouble() };
        panes.Clear();
        lights.Clear();
        return item;
    }

    private float[] Placed(float[] corners)
    {
        var placed = new float[corners.Length];
        for (var i = 0; i < corners.Length; i++) placed[i] = corners[i] + (i % 2 == 0 ? Foot.X : Foot.Y);
        return placed;
    }

    private uint Hazed(Color color, float strength) => color.WithAlpha(strength * (1 - Air.A * 0.7f)).Packed;
}
