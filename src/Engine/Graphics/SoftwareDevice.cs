/*
 * Rasterises the triangles of a DrawFrame on the CPU and turns the result into bytes or a PNG.
 * Draw clears the buffers, then plays the passes in order; each pass plays its batches, whose
 * vertices become pixel corners, and Fill blends every sample that a triangle covers. A pass with
 * a target texture goes to a second device that lives for that one Draw call, and the result is
 * copied into the texture for later passes to read. The passes share the samples and ghosts
 * arrays, which Clear sizes, so Clear must run before a pass is drawn and one instance must not
 * draw two frames at once.
 */
using System.Numerics;
using SkiaSharp;

namespace Vitrail.Engine;

/// <summary>
/// Draws into memory with four samples per pixel, for tours and tests without a window. Frames that are not captured are skipped. Shaders
/// are not run; their geometry is drawn in plain colours.
/// </summary>
public sealed class SoftwareDevice : IRenderDevice
{
    private const int Samples = 4;

    /// <summary>Where the four samples are in a pixel.</summary>
    private static readonly (float X, float Y)[] Offsets = [(0.375f, 0.125f), (0.875f, 0.375f), (0.125f, 0.625f), (0.625f, 0.875f)];

    /// <summary>
    /// Four neighbouring entries per pixel, row by row: sample s of pixel (x, y) is at (y * Width +
    /// x) * 4 + s. Alpha is not multiplied into the colours that are blended in.
    /// </summary>
    private Vector4[] samples = [];

    /// <summary>The number of the ghost that covers each sample.</summary>
    private int[] ghosts = [];

    public int Width { get; private set; }
    public int Height { get; private set; }

    private readonly record struct Corner(float X, float Y, Vertex Vertex);

    public void Show(DrawFrame frame, string? pictureFile = null)
    {
        if (pictureFile == null)
            return;
        Draw(frame, Screen.Width, Screen.Height);
        SavePng(pictureFile);
    }

    public void Draw(DrawFrame frame, int width, int height)
    {
        Clear(width, height);
        var textureDevices = new Dictionary<RenderTexture, SoftwareDevice>();
        foreach (var pass in frame.Passes)
        {
            if (pass.Target is not { } target)
            {
                Draw(frame, pass);
                continue;
            }
            // The first pass into a target starts from opaque black; later passes into the same
            // one draw over what is there.
            if (!textureDevices.TryGetValue(target, out var device))
                (textureDevices[target] = device = new()).Clear(target.Width, target.Height);
            device.Draw(frame, pass);
            // Copied after each pass, not at the end, because the next pass may already sample
            // this texture.
            device.Pixels().CopyTo(target.Pixels, 0);
        }
    }

    /// <summary>Red, green, blue and alpha of each pixel, rows from the top.</summary>
    public byte[] Pixels()
    {
        var pixels = new byte[Width * Height * 4];
        for (var i = 0; i < Width * Height; i++)
        {
            // The average smooths edges: white over two of four samples on black gives 0.5, which
            // ToByte makes 128.
            var sum = samples[i * Samples] + samples[i * Samples + 1] + samples[i * Samples + 2] + samples[i * Samples + 3];
            pixels[i * 4] = ToByte(sum.X / Samples);
            pixels[i * 4 + 1] = ToByte(sum.Y / Samples);
            pixels[i * 4 + 2] = ToByte(sum.Z / Samples);
            pixels[i * 4 + 3] = 255;
        }
        return pixels;
    }

    public void SavePng(string file) => SavePng(file, Width, Height, Pixels());

    /// <summary>Writes red, green, blue and alpha of each pixel, rows from the top.</summary>
    public static void SavePng(string file, int width, int height, byte[] pixels)
    {
        // The full path gives even a bare file name a directory to create; one that exists is left
        // as it is.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        // Throws if the array is longer than width * height * 4 bytes.
        pixels.CopyTo(bitmap.GetPixelSpan());
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    private void Clear(int width, int height)
    {
        (Width, Height) = (width, height);
        // Arrays of the right length are reused, even if width and height have swapped. Old ghost
        // numbers may stay, since each pass clears them.
        if (samples.Length != width * height * Samples)
            (samples, ghosts) = (new Vector4[width * height * Samples], new int[width * height * Samples]);
        Array.Fill(samples, new Vector4(0, 0, 0, 1));
    }

    private void Draw(DrawFrame frame, in DrawPass pass)
    {
        // Ghost numbers count within one pass only. Zero means uncovered, so a ghost needs another
        // number to be drawn at all.
        Array.Clear(ghosts);
        var (left, right) = (Pixel(pass.Viewport.Left, Width), Pixel(pass.Viewport.Right, Width));
        // Viewport fractions count upwards from the bottom and rows downwards from the top. With
        // 720 rows, a Top of 1 and a Bottom of 0.5 give rows 0 to 360.
        var (top, bottom) = (Pixel(1 - pass.Viewport.Top, Height), Pixel(1 - pass.Viewport.Bottom, Height));
        if (pass.Background is { } background)
            for (var y = top; y < bottom; y++)
                samples
                    .AsSpan((y * Width + left) * Samples, (right - left) * Samples)
                    .Fill(new(background.R, background.G, background.B, 1));
        for (var i = pass.FirstBatch; i < pass.FirstBatch + pass.BatchCount; i++)
            Draw(frame, pass.View, frame.Batches[i], (left, top, right, bottom));

        static int Pixel(float fraction, int size) => Math.Clamp(Numbers.Round(fraction * size), 0, size);
    }

    private void Draw(DrawFrame frame, Matrix3x2 view, DrawBatch batch, (float Left, float Top, float Right, float Bottom) viewport)
    {
        var corners = new Corner[batch.Count];
        var vertices = frame.Vertices.Slice(batch.Start, batch.Count);
        for (var i = 0; i < corners.Length; i++)
            corners[i] = Place(vertices[i], view);
        var (left, top, right, bottom) = viewport;
        if (batch.State.Clip is { } clip)
        {
            // Two opposite corners are enough only while the view does not rotate. Place flips the
            // vertical axis, so the clip's top becomes the smaller row, and the clip can only
            // narrow the viewport.
            var (a, b) = (Place(new() { X = clip.Left, Y = clip.Top }, view), Place(new() { X = clip.Right, Y = clip.Bottom }, view));
            (left, top, right, bottom) = (MathF.Max(left, a.X), MathF.Max(top, a.Y), MathF.Min(right, b.X), MathF.Min(bottom, b.Y));
        }
        // Bands of rows keep the order of triangles within each pixel.
        const int band = 24;
        // Each band runs through all triangles in order but writes only its own 24 rows, so no two
        // threads touch the same sample and no locks are needed. 720 rows make 30 bands.
        Parallel.For(
            0,
            (Height + band - 1) / band,
            index =>
            {
                var (from, to) = (MathF.Max(top, index * band), MathF.Min(bottom, (index + 1) * band));
                if (from >= to)
                    return;
                // One or two vertices left over at the end are ignored.
                for (var i = 0; i + 2 < corners.Length; i += 3)
                    Fill(corners[i], corners[i + 1], corners[i + 2], batch.State, left, from, right, to);
            }
        );
    }

    /// <summary>
    /// Maps -1 to 1 onto the whole picture, not the viewport, which only cuts. At a width of 1280,
    /// x = 0 lands on 640; y = 1 lands on row 0.
    /// </summary>
    private Corner Place(in Vertex vertex, in Matrix3x2 view)
    {
        var x = vertex.X * view.M11 + vertex.Y * view.M21 + view.M31;
        var y = vertex.X * view.M12 + vertex.Y * view.M22 + view.M32;
        return new((x + 1) / 2 * Width, (1 - y) / 2 * Height, vertex);
    }

    private void Fill(in Corner a, in Corner b, in Corner c, in DrawState state, float left, float top, float right, float bottom)
    {
        // The sign depends on the winding. Both windings are drawn, because dividing by the area
        // below makes the shares positive inside either way; a zero area would break that
        // division.
        var area = Cross(a, b, c.X, c.Y);
        if (area == 0 || !float.IsFinite(area))
            return;
        // The triangle's bounds, cut to the viewport, keep every index inside the buffer.
        // Fractional limits are widened to whole pixels here and tested exactly for each sample.
        var fromX = Math.Max((int)left, (int)MathF.Floor(MathF.Min(a.X, MathF.Min(b.X, c.X))));
        var toX = Math.Min((int)MathF.Ceiling(right), (int)MathF.Ceiling(MathF.Max(a.X, MathF.Max(b.X, c.X))));
        var fromY = Math.Max((int)top, (int)MathF.Floor(MathF.Min(a.Y, MathF.Min(b.Y, c.Y))));
        var toY = Math.Min((int)MathF.Ceiling(bottom), (int)MathF.Ceiling(MathF.Max(a.Y, MathF.Max(b.Y, c.Y))));
        var isPlain = state.Texture == null && a.Vertex.Color == b.Vertex.Color && b.Vertex.Color == c.Vertex.Color;
        var plain = isPlain ? Shade(a.Vertex, b.Vertex, c.Vertex, 1, 0, 0, null) : default;

        for (var y = fromY; y < toY; y++)
        {
            for (var x = fromX; x < toX; x++)
            {
                // Null delays shading until a sample is covered; then the covered samples of this
                // pixel share one colour.
                Vector4? color = isPlain ? plain : null;
                for (var sample = 0; sample < Samples; sample++)
                {
                    var (px, py) = (x + Offsets[sample].X, y + Offsets[sample].Y);
                    if (px < left || px >= right || py < top || py >= bottom)
                        continue;
                    var (u, v, w) = (Cross(b, c, px, py) / area, Cross(c, a, px, py) / area, Cross(a, b, px, py) / area);
                    if (!Covers(u, b, c, area) || !Covers(v, c, a, area) || !Covers(w, a, b, area))
                        continue;
                    var index = (y * Width + x) * Samples + sample;
                    if (state.Ghost is { } ghost)
                    {
                        // Overlapping triangles of one ghost blend once per sample, so a
                        // translucent figure shows no darker overlaps. A halo leaves no mark: its
                        // triangles may overlap each other but stay off samples already marked
                        // with its number.
                        if (ghosts[index] == ghost.Number)
                            continue;
                        if (!ghost.IsHalo)
                            ghosts[index] = ghost.Number;
                    }
                    color ??= ShadeMiddle(a, b, c, area, x + 0.5f, y + 0.5f, state.Texture);
                    Blend(ref samples[index], color.Value, state.Blend);
                }
            }
        }
    }

    /// <summary>Of two triangles that share an edge, exactly one has a sample that lies on it.</summary>
    private static bool Covers(float share, in Corner from, in Corner to, float area)
    {
        // A share of exactly 0 means the sample lies on the edge, and the edge's direction
        // decides. An edge running down from (0, 0) to (0, 10) owns it; the neighbour runs the
        // same edge upwards and does not. Otherwise a translucent seam would be blended twice or
        // left open.
        if (share != 0)
            return share > 0;
        var (x, y) = area > 0 ? (to.X - from.X, to.Y - from.Y) : (from.X - to.X, from.Y - to.Y);
        return y > 0 || y == 0 && x < 0;
    }

    private static Vector4 ShadeMiddle(in Corner a, in Corner b, in Corner c, float area, float x, float y, Texture? texture) =>
        Shade(a.Vertex, b.Vertex, c.Vertex, Cross(b, c, x, y) / area, Cross(c, a, x, y) / area, Cross(a, b, x, y) / area, texture);

    /// <summary>
    /// The flash is mixed in after the texture, so it can cover the texture's colours, and it
    /// leaves alpha alone.
    /// </summary>
    private static Vector4 Shade(in Vertex a, in Vertex b, in Vertex c, float u, float v, float w, Texture? texture)
    {
        var color = Unpack(a.Color) * u + Unpack(b.Color) * v + Unpack(c.Color) * w;
        if (texture != null)
            color *= Sample(texture, a.U * u + b.U * v + c.U * w, a.V * u + b.V * v + c.V * w);
        var flash = Unpack(a.Flash) * u + Unpack(b.Flash) * v + Unpack(c.Flash) * w;
        if (flash.W > 0)
            color = new(Vector3Of(color) + (Vector3Of(flash) - Vector3Of(color)) * flash.W, color.W);
        // A pixel's centre may lie outside a triangle that covers only some of its samples; the
        // shares then leave 0 to 1 and so can the colour.
        return Vector4.Clamp(color, Vector4.Zero, Vector4.One);
    }

    private static System.Numerics.Vector3 Vector3Of(Vector4 color) => new(color.X, color.Y, color.Z);

    private static void Blend(ref Vector4 below, Vector4 color, Blend blend)
    {
        var alpha = color.W;
        below = blend switch
        {
            Engine.Blend.Additive => below + color * alpha,
            Engine.Blend.Multiply => below * color + below * (1 - alpha),
            _ => below + (color - below) * alpha,
        };
        // Capped after every triangle: 0.7 plus an additive 0.6 is stored as 1, and later blending
        // starts from there.
        below = Vector4.Min(below, Vector4.One);
    }

    private static Vector4 Sample(Texture texture, float u, float v)
    {
        if (texture.Filter == TextureFilter.Point)
            return Texel(texture, (int)(u * texture.Width), (int)(v * texture.Height));
        // Texel centres lie at halves. At a width of 4, u = 0.5 gives x = 1.5, an equal mix of
        // texels 1 and 2. Floor keeps the shares within 0 to 1 when x is negative near the left
        // edge.
        var (x, y) = (u * texture.Width - 0.5f, v * texture.Height - 0.5f);
        var (left, top) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (rightShare, bottomShare) = (x - left, y - top);
        var upper = Vector4.Lerp(Texel(texture, left, top), Texel(texture, left + 1, top), rightShare);
        var lower = Vector4.Lerp(Texel(texture, left, top + 1), Texel(texture, left + 1, top + 1), rightShare);
        return Vector4.Lerp(upper, lower, bottomShare);
    }

    private static Vector4 Texel(Texture texture, int x, int y)
    {
        // Clamping repeats the border texels for places outside the texture.
        var at = (Math.Clamp(y, 0, texture.Height - 1) * texture.Width + Math.Clamp(x, 0, texture.Width - 1)) * 4;
        var pixels = texture.Pixels;
        return new Vector4(pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) / 255;
    }

    /// <summary>
    /// Red is in the lowest byte, alpha in the highest.
    /// </summary>
    private static Vector4 Unpack(uint color) => new Vector4(color & 255, color >> 8 & 255, color >> 16 & 255, color >> 24) / 255;

    /// <summary>
    /// Twice the signed area of a, b and the point; zero on the line through a and b. The three
    /// values for a point in a triangle add up to its area, so the shares add up to 1.
    /// </summary>
    private static float Cross(in Corner a, in Corner b, float x, float y) => (b.X - a.X) * (y - a.Y) - (b.Y - a.Y) * (x - a.X);

    /// <summary>
    /// Adding a half rounds to the nearest; the clamp keeps the largest value at 255.5, which
    /// truncates to 255.
    /// </summary>
    private static byte ToByte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
