/*
 * Joins software-rendered pictures into a grid and saves it as PNG. Each Paint draws the current
 * scene at cell size and copies it into its place in one shared bitmap, which Save encodes.
 */
using SkiaSharp;
using Vitrail.Engine;

namespace Vitrail.Pictures;

/// <summary>Pictures of one size, put together into one file.</summary>
internal sealed class Sheet(int columns, int rows, int width, int height) : IDisposable
{
    private readonly SoftwareDevice device = new();
    private readonly SKBitmap bitmap = new(new SKImageInfo(columns * width, rows * height, SKColorType.Rgba8888, SKAlphaType.Opaque));

    /// <summary>Paints what the cameras show now into a cell.</summary>
    public void Paint(int column, int row)
    {
        device.Draw(Drawing.Build(), width, height);
        var pixels = device.Pixels();
        // Offsets count bytes, four to a pixel. With cells 100 wide and 50 high, column 1 of row 1
        // starts at 50 * RowBytes + 400.
        var sheet = bitmap.GetPixelSpan();
        for (var y = 0; y < height; y++)
            pixels.AsSpan(y * width * 4, width * 4).CopyTo(sheet[((row * height + y) * bitmap.RowBytes + column * width * 4)..]);
    }

    public void Save(string file)
    {
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose() => bitmap.Dispose();
}
