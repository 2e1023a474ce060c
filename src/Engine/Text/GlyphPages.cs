using SkiaSharp;

namespace Vitrail.Engine;

/// <summary>A drawn glyph on its page. Lengths are window pixels from the pen, y down.</summary>
internal readonly record struct GlyphImage(Texture Page, Rect Place, int Left, int Top, int Width, int Height);

/// <summary>
/// Glyphs at the size at which the window shows them, drawn once each. A glyph's outline is an image of its own,
/// drawn below.
/// </summary>
internal static class GlyphPages
{
    /// <summary>Subpixel steps to which sizes and positions are quantized.</summary>
    public const int Steps = 4;

    private const int PageSize = 1024;
    private const int MaxPages = 8;
    private const int Border = 1;

    private readonly record struct Key(FontFace Face, ushort Glyph, int Size, int Outline, int Step);

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>Grows when all images were thrown away.</summary>
    public static int Version => Current.Value.Version;

    /// <param name="size">Steps of a pixel.</param>
    /// <param name="outline">How far the outline reaches out, in steps of a pixel; 0 for the glyph itself.</param>
    /// <param name="step">How many steps right of a whole pixel the pen is.</param>
    public static GlyphImage Find(FontFace face, ushort glyph, int size, int outline, int step)
    {
        var state = Current.Value;
        var key = new Key(face, glyph, size, outline, step);
        if (!state.Images.TryGetValue(key, out var image))
            state.Images[key] = image = Draw(state, key);
        return image;
    }

    /// <summary>Makes room when texts of ever new sizes have filled the pages. Called between frames only.</summary>
    internal static void Trim()
    {
        var state = Current.Value;
        if (state.Pages.Count <= MaxPages)
            return;
        state.Images.Clear();
        state.Pages.Clear();
        state.Version++;
    }

    private static GlyphImage Draw(State state, in Key key)
    {
        using var font = new SKFont(key.Face.Typeface, key.Size / (float)Steps) { Hinting = SKFontHinting.None, Subpixel = true };
        using var path = font.GetGlyphPath(key.Glyph);
        if (path == null || path.IsEmpty)
            return default;
        var reach = key.Outline / (float)Steps;
        var bounds = path.Bounds;
        var shift = key.Step / (float)Steps;
        var left = (int)MathF.Floor(bounds.Left + shift - reach) - Border;
        var top = (int)MathF.Floor(bounds.Top - reach) - Border;
        var width = Math.Min(PageSize - 2 * Texture.WhiteCorner, (int)MathF.Ceiling(bounds.Right + shift + reach) + Border - left);
        var height = Math.Min(PageSize - 2 * Texture.WhiteCorner, (int)MathF.Ceiling(bounds.Bottom + reach) + Border - top);

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        if (key.Outline > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = reach * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
        }
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(shift - left, -top);
        canvas.DrawPath(path, paint);
        canvas.Flush();

        var page = state.Room(width, height, out var x, out var y);
        Copy(bitmap, page, x, y);
        const float pixel = 1f / PageSize;
        return new(page, new(x * pixel, y * pixel, (x + width) * pixel, (y + height) * pixel), left, top, width, height);
    }

    private static void Copy(SKBitmap bitmap, Texture page, int x, int y)
    {
        var coverage = bitmap.GetPixelSpan();
        for (var row = 0; row < bitmap.Height; row++)
        {
            var from = row * bitmap.RowBytes;
            var to = ((y + row) * page.Width + x) * 4;
            for (var column = 0; column < bitmap.Width; column++, to += 4)
            {
                page.Pixels[to] = page.Pixels[to + 1] = page.Pixels[to + 2] = 255;
                page.Pixels[to + 3] = coverage[from + column];
            }
        }
        page.Changed();
    }

    private sealed class State
    {
        public readonly Dictionary<Key, GlyphImage> Images = [];
        public readonly List<Texture> Pages = [];
        public int Version = 1;
        private int x,
            y,
            rowHeight;

        /// <summary>The next free place, in rows from the top.</summary>
        public Texture Room(int width, int height, out int left, out int top)
        {
            if (Pages.Count > 0 && x + width > PageSize)
            {
                x = 0;
                y += rowHeight;
                rowHeight = 0;
            }
            if (Pages.Count == 0 || y + height > PageSize - Texture.WhiteCorner)
            {
                Pages.Add(Texture.WithWhiteCorners(PageSize, PageSize));
                x = 0;
                y = Texture.WhiteCorner;
                rowHeight = 0;
            }
            (left, top) = (x, y);
            x += width;
            rowHeight = Math.Max(rowHeight, height);
            return Pages[^1];
        }
    }
}
