/*
 * Draws the engine's frames in software and saves the result as a PNG. A Raster holds a float
 * image enlarged by the number of samples each way; Clear fills it, Draw blends the triangles in,
 * and CopyTo averages the samples into a cell of a larger byte image. They have to be called in
 * that order, as Draw blends with what is already there. Png takes such a byte image, three bytes
 * a pixel with the top row first, and writes the whole file.
 */
using System.IO.Compression;
using System.Buffers.Binary;
using Vitrail.Engine;

/// <summary>Fills triangles into an image, several samples a pixel.</summary>
sealed class Raster(int width, int height, int samples)
{
    readonly int w = width * samples, h = height * samples;
    /// <summary>
    /// Red, green and blue for each sample, row by row; no alpha is kept.
    /// </summary>
    readonly float[] pixels = new float[width * samples * height * samples * 3];

    public void Clear(Color top, Color bottom)
    {
        for (var y = 0; y < h; y++)
            for (var x = 0; x < w; x++)
            {
                var c = Color.Lerp(top, bottom, y / (float)h);
                var i = (y * w + x) * 3;
                pixels[i] = c.R; pixels[i + 1] = c.G; pixels[i + 2] = c.B;
            }
    }

    public void Draw(DrawFrame frame)
    {
        // There is no depth test: what comes later covers what came before, so the order of
        // passes, batches and vertices must be kept.
        foreach (var pass in frame.Passes)
            for (var b = pass.FirstBatch; b < pass.FirstBatch + pass.BatchCount; b++)
            {
                var batch = frame.Batches[b];
                var v = frame.Vertices.Slice(batch.Start, batch.Count);
                for (var i = 0; i + 2 < v.Length; i += 3) Triangle(v[i], v[i + 1], v[i + 2], pass.View, batch.State.Blend == Blend.Additive);
            }
    }

    void Triangle(in Vertex a, in Vertex b, in Vertex c, System.Numerics.Matrix3x2 view, bool additive)
    {
        var (ax, ay) = Place(a, view); var (bx, by) = Place(b, view); var (cx, cy) = Place(c, view);
        // Twice the area, with a sign that depends on the winding. The weights below are divided
        // by it, so the sign cancels and triangles of either winding are filled.
        var area = (bx - ax) * (cy - ay) - (by - ay) * (cx - ax);
        // A triangle without area covers nothing and would lead to a division by nearly zero.
        if (MathF.Abs(area) < 1e-6f) return;
        // The bounding box is cut to the image, so no index below can leave the pixel array.
        int x0 = Math.Max(0, (int)MathF.Floor(MathF.Min(ax, MathF.Min(bx, cx)))), x1 = Math.Min(w - 1, (int)MathF.Ceiling(MathF.Max(ax, MathF.Max(bx, cx))));
        int y0 = Math.Max(0, (int)MathF.Floor(MathF.Min(ay, MathF.Min(by, cy)))), y1 = Math.Min(h - 1, (int)MathF.Ceiling(MathF.Max(ay, MathF.Max(by, cy))));
        var flat = a.Color == b.Color && b.Color == c.Color;
        var (ar, ag, ab, aa) = Unpack(a); var (br, bg, bb, ba) = Unpack(b); var (cr, cg, cb, ca) = Unpack(c);
        for (var y = y0; y <= y1; y++)
            for (var x = x0; x <= x1; x++)
            {
                float px = x + 0.5f, py = y + 0.5f;
                // The weights tell how near the sample's centre is to each corner. They add up to
                // 1, and a negative one means the sample lies outside; one exactly on an edge
                // counts as inside.
                var wa = ((bx - px) * (cy - py) - (by - py) * (cx - px)) / area;
                var wb = ((cx - px) * (ay - py) - (cy - py) * (ax - px)) / area;
                var wc = 1 - wa - wb;
                if (wa < 0 || wb < 0 || wc < 0) continue;
                float r = ar, g = ag, bl = ab, al = aa;
                if (!flat) { r = ar * wa + br * wb + cr * wc; g = ag * wa + bg * wb + cg * wc; bl = ab * wa + bb * wb + cb * wc; al = aa * wa + ba * wb + ca * wc; }
                var i = (y * w + x) * 3;
                // Additive blending keeps the whole background, normal blending only what alpha
                // leaves. With 0.4 behind, a colour of 0.8 and an alpha of 0.5, normal gives 0.6
                // and additive 0.8; the sum is capped at 1.
                var keep = additive ? 1 : 1 - al;
                pixels[i] = MathF.Min(1, pixels[i] * keep + r * al);
                pixels[i + 1] = MathF.Min(1, pixels[i + 1] * keep + g * al);
                pixels[i + 2] = MathF.Min(1, pixels[i + 2] * keep + bl * al);
            }
    }

    (float, float) Place(in Vertex v, System.Numerics.Matrix3x2 m)
    {
        var p = System.Numerics.Vector2.Transform(new(v.X, v.Y), m);
        // The view maps to -1 to 1 with y upwards, while rows count downwards, so y is flipped:
        // (0, 0) lands in the middle and (-1, 1) at the top left.
        return ((p.X + 1) / 2 * w, (1 - p.Y) / 2 * h);
    }

    static (float, float, float, float) Unpack(in Vertex v)
    {
        float P(uint c, int s) => (c >> s & 255) / 255f;
        // The alpha of Flash is the share by which its colour replaces the vertex colour: 0 leaves
        // the colour alone, 1 replaces it fully. The vertex keeps its own alpha either way.
        var f = P(v.Flash, 24);
        return (P(v.Color, 0) * (1 - f) + P(v.Flash, 0) * f, P(v.Color, 8) * (1 - f) + P(v.Flash, 8) * f, P(v.Color, 16) * (1 - f) + P(v.Flash, 16) * f, P(v.Color, 24));
    }

    /// <summary>
    /// Left and top are in pixels of the sheet, and the cell must fit inside it.
    /// </summary>
    public void CopyTo(byte[] sheet, int sheetWidth, int left, int top)
    {
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                for (var k = 0; k < 3; k++)
                {
                    var sum = 0f;
                    for (var sy = 0; sy < samples; sy++)
                        for (var sx = 0; sx < samples; sx++) sum += pixels[((y * samples + sy) * w + x * samples + sx) * 3 + k];
                    // With 3 samples each way, 9 values are averaged. Adding 0.5 before the cast
                    // rounds to the nearest byte, so 0.5 becomes 128.
                    sheet[((top + y) * sheetWidth + left + x) * 3 + k] = (byte)(sum / (samples * samples) * 255 + 0.5f);
                }
    }
}

static class Png
{
    public static void Write(string file, byte[] rgb, int width, int height)
    {
        using var output = File.Create(file);
        // The fixed signature with which each PNG begins.
        output.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), height);
        // Eight bits a channel and colour type 2, which is RGB without alpha; the remaining header
        // bytes stay 0 for the standard compression and filter and no interlacing.
        head[8] = 8; head[9] = 2;
        Chunk("IHDR", head);
        using var packed = new MemoryStream();
        // Each row starts with filter byte 0, meaning unfiltered. The inner block closes the zip
        // stream, so that all data is flushed before ToArray, while the last argument keeps the
        // memory stream open.
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest, true))
            for (var y = 0; y < height; y++) { zip.WriteByte(0); zip.Write(rgb, y * width * 3, width * 3); }
        Chunk("IDAT", packed.ToArray());
        Chunk("IEND", []);

        // Writes the length of the data, the type with the data, and a checksum. The length leaves
        // out the type, but the checksum includes it.
        void Chunk(string type, byte[] data)
        {
            Span<byte> n = stackalloc byte[4];
            BinaryPrimitives.WriteInt32BigEndian(n, data.Length);
            output.Write(n);
            byte[] body = [.. System.Text.Encoding.ASCII.GetBytes(type), .. data];
            output.Write(body);
            var crc = 0xffffffffu;
            // The usual CRC-32 bit by bit, starting from all ones and inverted when written.
            foreach (var b in body) { crc ^= b; for (var k = 0; k < 8; k++) crc = (crc & 1) != 0 ? crc >> 1 ^ 0xedb88320 : crc >> 1; }
            BinaryPrimitives.WriteUInt32BigEndian(n, ~crc);
            output.Write(n);
        }
    }
}
