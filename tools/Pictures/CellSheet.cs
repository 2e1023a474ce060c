/*
 * Collects pictures of one size and joins them into a single PNG, row by row in the order they
 * were captured. Capture draws the current scene and keeps its pixels; Save needs at least one
 * such cell, since it divides by the number of columns.
 */
using Vitrail.Engine;

namespace Vitrail.Pictures;

/// <summary>Pictures of one size, side by side in rows.</summary>
internal sealed class CellSheet(int width, int height)
{
    private const int BytesPerPixel = 4;

    private readonly SoftwareDevice device = new();
    private readonly List<byte[]> cells = [];

    public int Width => width;
    public int Height => height;
    public int Count => cells.Count;

    /// <summary>Adds what the cameras see now.</summary>
    public void Capture()
    {
        device.Draw(Drawing.Build(), width, height);
        cells.Add(device.Pixels());
    }

    /// <summary>Leaves a black line of one pixel between the cells.</summary>
    public void Save(string picture, int columns)
    {
        // Fewer cells than columns make a narrower sheet. Rows are rounded up: 7 cells in 3
        // columns take 3 rows.
        columns = Math.Min(columns, cells.Count);
        var rows = (cells.Count + columns - 1) / columns;
        var sheet = new byte[columns * width * rows * height * BytesPerPixel];
        // Full alpha everywhere makes the lines and unfilled cells black instead of transparent.
        for (var alpha = BytesPerPixel - 1; alpha < sheet.Length; alpha += BytesPerPixel)
            sheet[alpha] = byte.MaxValue;
        foreach (var (index, cell) in cells.Index())
        {
            // Leaving out the last row and column of each cell is what leaves the line.
            for (var y = 0; y < height - 1; y++)
            {
                var target = ((index / columns * height + y) * columns + index % columns) * width;
                Array.Copy(cell, y * width * BytesPerPixel, sheet, target * BytesPerPixel, (width - 1) * BytesPerPixel);
            }
        }
        SoftwareDevice.SavePng(picture, columns * width, rows * height, sheet);
    }
}
