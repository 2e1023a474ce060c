/*
 * Paints the triangles of a DrawFrame on the processor and returns three bytes for each pixel.
 * Paint cuts the sample grid into horizontal bands that run in parallel; each goes through all
 * passes and batches in order but writes just its own rows, so the shared samples need no lock.
 * Fill blends one triangle into a band, and when all bands are done, Pixels averages the samples.
 * The samples outlive a call, so a frame without a background is painted over the one before.
 */
using System.Numerics;
using Vitrail.Engine;
using Vector2 = System.Numerics.Vector2;
using Vector3 = System.Numerics.Vector3;

namespace Vitrail.Pictures;

/// <summary>Paints a frame without a graphics device, two samples each way for every pixel.</summary>
internal sealed class Canvas(int width, int height)
{
    private const int Samples = 2;
    private const int Band = 48;

    private readonly int across = width * Samples;
    private readonly int down = height * Samples;
    private readonly Vector4[] samples = new Vector4[width * Samples * height * Samples];

    public byte[] Paint(DrawFrame frame)
    {
        // The count is rounded up and the last band cut short: 100 rows make the bands 0 to 48, 48
        // to 96 and 96 to 100, the end being exclusive.
        Parallel.For(0, (down + Band - 1) / Band, band => PaintBand(frame, band * Band, Math.Min((band + 1) * Band, down)));
        return Pixels();
    }

    private void PaintBand(DrawFrame frame, int top, int bottom)
    {
        foreach (var pass in frame.Passes)
        {
            // A background covers the full band, including what earlier passes painted there.
            if (pass.Background is { } background)
                samples.AsSpan(top * across, (bottom - top) * across).Fill(new(background.R, background.G, background.B, 1));
            foreach (var batch in frame.Batches.GetRange(pass.FirstBatch, pass.BatchCount))
            {
                var corners = frame.Vertices.Slice(batch.Start, batch.Count);
                for (var i = 0; i + 2 < corners.Length; i += 3)
                    Fill(corners[i], corners[i + 1], corners[i + 2], pass.View, batch.State.Blend == Blend.Additive, top, bottom);
            }
        }
    }

    private void Fill(in Vertex a, in Vertex b, in Vertex c, in Matrix3x2 view, bool adds, int top, int bottom)
    {
        var (pa, pb, pc) = (Place(a, view), Place(b, view), Place(c, view));
        // Twice the area, with a sign that depends on the winding. Dividing the shares by it makes
        // them positive inside for both windings, so no triangle is dropped for facing away.
        // Nearly flat ones are skipped before the division.
        var area = Cross(pb - pa, pc - pa);
        if (MathF.Abs(area) < 1e-6f) return;
        // Samples lie at the middle of their cells, hence the 0.5. A triangle from Y 2.3 to 5.1
        // covers rows 2 to 4, whose middles are 2.5 to 4.5. The band's own limits then cut this
        // range.
        var first = Math.Max(top, (int)MathF.Ceiling(MathF.Min(pa.Y, MathF.Min(pb.Y, pc.Y)) - 0.5f));
        var last = Math.Min(bottom - 1, (int)MathF.Floor(MathF.Max(pa.Y, MathF.Max(pb.Y, pc.Y)) - 0.5f));
        if (last < first) return;
        var left = Math.Max(0, (int)MathF.Ceiling(MathF.Min(pa.X, MathF.Min(pb.X, pc.X)) - 0.5f));
        var right = Math.Min(across - 1, (int)MathF.Floor(MathF.Max(pa.X, MathF.Max(pb.X, pc.X)) - 0.5f));
        var (ca, cb, cc) = (Unpacked(a), Unpacked(b), Unpacked(c));
        var isFlat = ca == cb && cb == cc;
        var scale = 1 / area;
        // One sample to the right changes a share by a constant amount, so the inner loop merely
        // adds. Each row starts from a full calculation, which keeps rounding errors from piling
        // up.
        var (stepA, stepB) = ((pb.Y - pc.Y) * scale, (pc.Y - pa.Y) * scale);
        for (var y = first; y <= last; y++)
        {
            // A hair off the middle, so that no sample lies on the edge that two triangles share.
            var point = new Vector2(left + 0.5013f, y + 0.5007f);
            var shareA = Cross(pb - point, pc - point) * scale;
            var shareB = Cross(pc - point, pa - point) * scale;
            var row = samples.AsSpan(y * across, across);
            for (var x = left; x <= right; x++, shareA += stepA, shareB += stepB)
            {
                // The three shares sum to 1, and outside the triangle at least one of them is
                // negative.
                var shareC = 1 - shareA - shareB;
                if (shareA < 0 || shareB < 0 || shareC < 0) continue;
                var color = isFlat ? ca : ca * shareA + cb * shareB + cc * shareC;
                // Adding can push a sample above 1; it stays so until Pixels clamps it.
                row[x] = adds ? row[x] + color * color.W : Vector4.Lerp(row[x], color, color.W);
            }
        }
    }

    private Vector2 Place(in Vertex corner, in Matrix3x2 view)
    {
        // The view yields -1 to 1 with Y up, while rows count downwards: Y 1 becomes row 0 and Y
        // -1 the bottom edge.
        var point = Vector2.Transform(new(corner.X, corner.Y), view);
        return new((point.X + 1) / 2 * across, (1 - point.Y) / 2 * down);
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    private static Vector4 Unpacked(in Vertex corner)
    {
        var color = Parts(corner.Color);
        var flash = Parts(corner.Flash);
        // The flash's alpha says how far the color moves towards the flash; the opacity stays that
        // of the color.
        return new(Vector3.Lerp(new(color.X, color.Y, color.Z), new(flash.X, flash.Y, flash.Z), flash.W), color.W);

        static Vector4 Parts(uint packed) => new Vector4(packed & 255, packed >> 8 & 255, packed >> 16 & 255, packed >> 24) / 255;
    }

    private byte[] Pixels()
    {
        var pixels = new byte[width * height * 3];
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++)
            {
                var sum = Vector4.Zero;
                // Each sample is clamped before averaging, so that an overbright one can't
                // outshine its neighbours: 3, 0, 0 and 0 give a quarter, which is stored as 64.
                for (var i = 0; i < Samples; i++)
                    for (var j = 0; j < Samples; j++)
                        sum += Vector4.Clamp(samples[(y * Samples + i) * across + x * Samples + j], Vector4.Zero, Vector4.One);
                sum *= 255f / (Samples * Samples);
                var at = (y * width + x) * 3;
                (pixels[at], pixels[at + 1], pixels[at + 2]) = ((byte)(sum.X + 0.5f), (byte)(sum.Y + 0.5f), (byte)(sum.Z + 0.5f));
            }
        });
        return pixels;
    }
}
