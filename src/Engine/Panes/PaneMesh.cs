using System.Numerics;

namespace Vitrail.Engine;

/// <summary>How a mesh is coloured where it is drawn.</summary>
/// <param name="Tint">Multiplied in.</param>
/// <param name="Flash">A colour to mix in, by the fraction in its alpha.</param>
public readonly record struct PaneLook(Color Tint, Color Flash)
{
    /// <summary>Without hue, as switched off things are shown.</summary>
    public bool IsGrey { get; init; }

    public static PaneLook Plain => new(Color.White, Color.Clear);

    /// <summary>Both looks together; the stronger flash wins.</summary>
    public PaneLook Over(in PaneLook below) => new(Tint * below.Tint, Flash.A >= below.Flash.A ? Flash : below.Flash);
}

/// <summary>
/// Panes cut into triangles once. Each facet remembers which way it looks and its colours from deep shade to full
/// light, so that light comes from the upper left however the pane is turned or mirrored.
/// </summary>
public sealed class PaneMesh
{
    private const int Steps = 16;

    private readonly record struct Facet(Vector2 A, Vector2 B, Vector2 C, Vector2 Facing, uint[] Ramp);

    private readonly List<Facet> facets = [];

    public PaneMesh(IEnumerable<Pane> panes, Palette palette)
    {
        foreach (var pane in panes)
            Cut(pane, palette);
    }

    /// <summary>What the panes cover, lead lines included.</summary>
    public Rect Bounds { get; private set; } = Rect.Empty;

    public void Draw(DrawList list, in Matrix3x2 place, in PaneLook look) => Draw(list, place, place, default, look);

    /// <summary>
    /// Draws between two places, as cloth between two joints: points at the origin keep to the first place, those from
    /// one length of the axis on to the far one.
    /// </summary>
    /// <param name="far">Where the far place brings the same points.</param>
    /// <param name="axis">From the origin towards the far place, as long as 1 / distance; zero for stiff panes.</param>
    public void Draw(DrawList list, in Matrix3x2 place, in Matrix3x2 far, Vector2 axis, in PaneLook look)
    {
        var corners = list.Reserve(facets.Count * 3);
        var flash = look.Flash.Packed;
        var isPlain = look.Tint.Equals(Color.White);
        // A mirrored or squeezed pane still has its facets look outwards.
        var scaleX = MathF.Sqrt(place.M11 * place.M11 + place.M12 * place.M12);
        var scaleY = MathF.Sqrt(place.M21 * place.M21 + place.M22 * place.M22);
        var right = scaleX > 0 ? new Vector2(place.M11 / scaleX, place.M12 / scaleX) : default;
        var up = scaleY > 0 ? new Vector2(place.M21 / scaleY, place.M22 / scaleY) : default;
        var lightX = Vector2.Dot(right, Glass.Light);
        var lightY = Vector2.Dot(up, Glass.Light);

        var next = 0;
        foreach (var facet in facets)
        {
            var ramp = facet.Ramp;
            var color = ramp[0];
            if (ramp.Length > 1)
            {
                var light = facet.Facing.X * lightX + facet.Facing.Y * lightY;
                color = ramp[Math.Clamp((int)((light + 1) * (Steps / 2f)), 0, Steps - 1)];
            }
            if (!isPlain)
                color = Multiply(color, look.Tint);
            if (look.IsGrey)
                color = Grey(color);
            Put(ref corners[next++], facet.A, place, color, flash);
            Put(ref corners[next++], facet.B, place, color, flash);
            Put(ref corners[next++], facet.C, place, color, flash);
            if (axis.Equals(Vector2.Zero))
                continue;
            Bend(ref corners[next - 3], facet.A, far, axis);
            Bend(ref corners[next - 2], facet.B, far, axis);
            Bend(ref corners[next - 1], facet.C, far, axis);
        }
    }

    private static void Put(ref Vertex vertex, Vector2 point, in Matrix3x2 place, uint color, uint flash)
    {
        vertex.X = point.X * place.M11 + point.Y * place.M21 + place.M31;
        vertex.Y = point.X * place.M12 + point.Y * place.M22 + place.M32;
        vertex.U = vertex.V = 0;
        vertex.Color = color;
        vertex.Flash = flash;
    }

    private static void Bend(ref Vertex vertex, Vector2 point, in Matrix3x2 far, Vector2 axis)
    {
        var share = Math.Clamp(Vector2.Dot(point, axis), 0, 1);
        vertex.X += (point.X * far.M11 + point.Y * far.M21 + far.M31 - vertex.X) * share;
        vertex.Y += (point.X * far.M12 + point.Y * far.M22 + far.M32 - vertex.Y) * share;
    }

    private static uint Multiply(uint color, in Color tint) =>
        (uint)((color & 255) * tint.R)
        | (uint)((color >> 8 & 255) * tint.G) << 8
        | (uint)((color >> 16 & 255) * tint.B) << 16
        | (uint)((color >> 24) * tint.A) << 24;

    private static uint Grey(uint color)
    {
        var light = ((color & 255) * 77 + (color >> 8 & 255) * 151 + (color >> 16 & 255) * 28) >> 8;
        return light | light << 8 | light << 16 | color & 0xff000000;
    }

    private void Cut(Pane pane, Palette palette)
    {
        if (pane.Points.Length < 6 || pane.Points.Length % 2 != 0)
            throw new FormatException($"A pane needs x and y of at least three corners, not {pane.Points.Length} numbers");
        var outline = pane.Outline;
        var color = palette.Find(pane.Color);
        // A palette leaves a pane out by giving it no colour.
        if (color.A == 0)
            return;
        if (pane.Glow > 0)
            CutGlow(outline, color, pane.Glow);
        if (pane.IsFlat)
            Fill(outline, [color.Packed]);
        else
            CutFacets(outline, color, pane);
        if (pane.Lead > 0)
            CutLead(outline, pane.Lead / 2, [Glass.Lead.WithAlpha(color.A).Packed]);
    }

    private void CutFacets(Vector2[] outline, Color color, Pane pane)
    {
        var center = Center(outline);
        var table = Array.ConvertAll(outline, corner => center + (corner - center) * TableShare(outline, pane));
        var ramp = new uint[Steps];
        for (var i = 0; i < Steps; i++)
            ramp[i] = Glass.Shade(color, ((i + 0.5f) / (Steps / 2f) - 1) * pane.Light).Packed;

        for (var i = 0; i < outline.Length; i++)
        {
            var next = (i + 1) % outline.Length;
            var edge = outline[next] - outline[i];
            var facing = new Vector2(edge.Y, -edge.X).Normalized;
            if (Vector2.Dot(facing, (outline[i] + outline[next]) / 2 - center) < 0)
                facing = -facing;
            Add(outline[i], outline[next], table[next], facing, ramp);
            Add(outline[i], table[next], table[i], facing, ramp);
        }

        var half = outline.Length / 2;
        Fill(table[..(half + 1)], [Glass.Shade(color, 0.10f).Packed]);
        Fill([.. table[half..], table[0]], [Glass.Shade(color, -0.04f).Packed]);
    }

    /// <summary>How large the table is in both ways; a rim in units stays as wide at every size.</summary>
    private static Vector2 TableShare(Vector2[] outline, Pane pane)
    {
        if (pane.Rim is not { Length: 2 } rim)
            return new(pane.Bevel, pane.Bevel);
        var bounds = Rect.Enclosing(outline);
        return new(MathF.Max(0.1f, 1 - 2 * rim[0] / bounds.Width), MathF.Max(0.1f, 1 - 2 * rim[1] / bounds.Height));
    }

    /// <summary>A line along the outline, its corners pointed.</summary>
    private void CutLead(Vector2[] outline, float half, uint[] ramp)
    {
        var outer = Polygons.Inflated(outline, half);
        var inner = Polygons.Inflated(outline, -half);
        Band(outer, inner, ramp);
    }

    /// <summary>Rings that grow fainter outwards. Those around a large pane lie side by side, because filling it for each ring takes longer.</summary>
    private void CutGlow(Vector2[] outline, Color color, float width)
    {
        const int rings = 5;
        const float strength = 0.10f;
        const int minWidths = 16;
        var bounds = Rect.Enclosing(outline);
        if (MathF.Min(bounds.Width, bounds.Height) < width * minWidths)
        {
            for (var ring = rings; ring >= 1; ring--)
                Fill(Polygons.Inflated(outline, width * ring / rings), [color.WithAlpha(color.A * strength).Packed]);
            return;
        }
        var (outer, clear) = (Polygons.Inflated(outline, width), 1f);
        for (var ring = rings - 1; ring >= 0; ring--)
        {
            var inner = Polygons.Inflated(outline, width * ring / rings);
            clear *= 1 - color.A * strength;
            Band(outer, inner, [color.WithAlpha(1 - clear).Packed]);
            outer = inner;
        }
        if (color.A < 1)
            Fill(outline, [color.WithAlpha(1 - clear).Packed]);
    }

    /// <summary>Fills what is between two outlines of as many corners.</summary>
    private void Band(Vector2[] outer, Vector2[] inner, uint[] ramp)
    {
        for (var i = 0; i < outer.Length; i++)
        {
            var next = (i + 1) % outer.Length;
            Add(outer[i], outer[next], inner[next], default, ramp);
            Add(outer[i], inner[next], inner[i], default, ramp);
        }
    }

    private void Fill(ReadOnlySpan<Vector2> polygon, uint[] ramp)
    {
        foreach (var (a, b, c) in Polygons.Triangles(polygon))
            Add(a, b, c, default, ramp);
    }

    private void Add(Vector2 a, Vector2 b, Vector2 c, Vector2 facing, uint[] ramp)
    {
        facets.Add(new(a, b, c, facing, ramp));
        Bounds = Bounds.Including(a).Including(b).Including(c);
    }

    private static Vector2 Center(Vector2[] outline) => outline.Aggregate((a, b) => a + b) / outline.Length;
}
