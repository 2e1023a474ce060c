using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// The glyphs of one text as the window shows them: sharp at any size, because each is drawn on whole pixels as long as the text is
/// upright.
/// </summary>
internal sealed class TextImage
{
    /// <summary>Larger letters are drawn enlarged.</summary>
    private const float MaxSize = 300;

    /// <summary>Larger letters start on whole pixels. It does not show, and a battle's numbers would otherwise fill page after page.</summary>
    private const int MaxSubpixelSize = 26;

    /// <param name="Glyph">Which one of the layout.</param>
    private readonly record struct Quad(int Glyph, GlyphImage Image, float X, float Y);

    private readonly record struct CacheKey(int Size, int Outline, int Step, int PagesVersion);

    /// <summary>Steps between the sizes of glyphs for texts that grow or shrink, as a factor.</summary>
    private const float Ladder = 1.25f;

    private readonly List<Quad> fills = [],
        outlines = [];
    private CacheKey made;
    private float lastPixels;

    /// <summary>The layout has changed.</summary>
    public void Invalidate() => made = default;

    /// <param name="corner">Where the text's upper left corner is, in the label's units.</param>
    public void Paint(in Painter painter, TextLayout layout, Vector2 corner, float fontSize, Label label)
    {
        var place = painter.Place;
        var scale = MathF.Sqrt(place.M21 * place.M21 + place.M22 * place.M22);
        var pixelsPerUnit = painter.PixelsPerUnit;
        var pixels = scale * pixelsPerUnit;
        if (pixels * fontSize < 1)
            return;

        var isUpright = place.M12 == 0 && place.M21 == 0 && place.M11 > 0 && MathF.Abs(place.M11 - place.M22) < 0.001f * scale;
        var origin = painter.ToCamera(corner);
        var step = 0;
        var size = (int)MathF.Round(MathF.Min(fontSize * pixels, MaxSize) * GlyphPages.Steps);
        // Blur is not noticeable while the size changes, and rasterizing every size would fill the pages.
        var isGrowing = lastPixels != 0 && MathF.Abs(pixels - lastPixels) > 0.0005f * pixels;
        lastPixels = pixels;
        if (isGrowing)
            size = NearbySize(size);
        else if (isUpright)
            origin = OnPixels(painter, origin, out step);
        var outline = label.Outline > 0 ? Math.Max(1, (int)MathF.Round(label.Outline * size / fontSize)) : 0;
        var wanted = new CacheKey(size, outline, step, GlyphPages.Version);
        if (made != wanted)
        {
            made = wanted;
            Fill(fills, layout, fontSize, 0);
            Fill(outlines, layout, fontSize, outline);
        }

        // From an image's pixels to the camera's units.
        var unit = fontSize * scale / (size / (float)GlyphPages.Steps);
        var toCamera = isUpright
            ? new Matrix3x2(unit, 0, 0, -unit, origin.X, origin.Y)
            : new Matrix3x2(
                place.M11 / scale * unit,
                place.M12 / scale * unit,
                -place.M21 / scale * unit,
                -place.M22 / scale * unit,
                origin.X,
                origin.Y
            );

        var faded = painter.Fade(label.Color).A;
        if (label.Shadow != Vector2.Zero)
        {
            var shift = label.Shadow.TurnedBy(place);
            var below = toCamera * Matrix3x2.CreateTranslation(shift.X, shift.Y);
            Emit(painter, outline > 0 ? outlines : fills, layout, below, label, label.ShadowColor.WithAlpha(label.ShadowColor.A * faded));
        }
        if (outline > 0)
            Emit(painter, outlines, layout, toCamera, label, label.OutlineColor.WithAlpha(label.OutlineColor.A * faded));
        Emit(painter, fills, layout, toCamera, label, null);
    }

    /// <summary>The size that is there already, or else one of a few.</summary>
    private int NearbySize(int size)
    {
        if (made.Size > 0 && size < made.Size * Ladder && size > made.Size / Ladder)
            return made.Size;
        return (int)MathF.Round(MathF.Pow(Ladder, MathF.Round(MathF.Log(size, Ladder))));
    }

    /// <summary>Snaps a point to a whole pixel; the remainder of x is returned in subpixel steps.</summary>
    private static Vector2 OnPixels(in Painter painter, Vector2 point, out int step)
    {
        var pixels = painter.Camera.ToPixels(new(point.X, point.Y));
        var left = MathF.Floor(pixels.X + 0.01f);
        step = Math.Clamp((int)((pixels.X - left) * GlyphPages.Steps), 0, GlyphPages.Steps - 1);
        return painter.Camera.FromPixels(new(left, MathF.Round(pixels.Y)));
    }

    private void Fill(List<Quad> quads, TextLayout layout, float fontSize, int outline)
    {
        quads.Clear();
        if (quads == outlines && outline == 0)
            return;
        var pixels = made.Size / (float)GlyphPages.Steps / fontSize;
        for (var i = 0; i < layout.Glyphs.Count; i++)
        {
            var glyph = layout.Glyphs[i];
            var x = glyph.X * pixels + made.Step / (float)GlyphPages.Steps;
            if (made.Size > MaxSubpixelSize * GlyphPages.Steps)
                x = MathF.Round(x);
            var whole = MathF.Floor(x);
            var step = Math.Clamp((int)((x - whole) * GlyphPages.Steps), 0, GlyphPages.Steps - 1);
            var image = GlyphPages.Find(glyph.Face, glyph.Id, made.Size, outline, step);
            if (image.Page != null)
                quads.Add(new(i, image, whole + image.Left, MathF.Round(-glyph.Y * pixels) + image.Top));
        }
    }

    private static void Emit(in Painter painter, List<Quad> quads, TextLayout layout, in Matrix3x2 place, Label label, Color? plain)
    {
        Texture? page = null;
        var visible = label.VisibleCharacters;
        var hasGradient = label.GradientTop != label.GradientBottom;
        foreach (var quad in quads)
        {
            var glyph = layout.Glyphs[quad.Glyph];
            if (visible >= 0 && glyph.Character >= visible)
                continue;
            if (quad.Image.Page != page)
                painter.Begin(page = quad.Image.Page);
            uint top,
                bottom;
            if (plain is { } color)
            {
                if (glyph.Color is { } marked)
                    color = color.WithAlpha(color.A * marked.A);
                top = bottom = color.Packed;
            }
            else
            {
                var own = painter.Fade(glyph.Color is { } marked ? marked.WithAlpha(marked.A * label.Color.A) : label.Color);
                if (painter.IsGrey)
                    own = Glass.Grey(own);
                top = (own * label.GradientTop).Packed;
                bottom = hasGradient ? (own * label.GradientBottom).Packed : top;
            }
            Put(painter.List, quad, place, top, bottom);
        }
    }

    private static void Put(DrawList list, in Quad quad, in Matrix3x2 place, uint top, uint bottom)
    {
        var (left, up, right, down) = (quad.X, quad.Y, quad.X + quad.Image.Width, quad.Y + quad.Image.Height);
        var source = quad.Image.Place;
        var corners = list.Reserve(6);
        corners[0] = Corner(left, up, source.Left, source.Bottom, place, top);
        corners[1] = Corner(right, up, source.Right, source.Bottom, place, top);
        corners[2] = Corner(right, down, source.Right, source.Top, place, bottom);
        corners[3] = corners[0];
        corners[4] = corners[2];
        corners[5] = Corner(left, down, source.Left, source.Top, place, bottom);
    }

    private static Vertex Corner(float x, float y, float u, float v, in Matrix3x2 place, uint color) =>
        new()
        {
            X = x * place.M11 + y * place.M21 + place.M31,
            Y = x * place.M12 + y * place.M22 + place.M32,
            U = u,
            V = v,
            Color = color,
        };
}
