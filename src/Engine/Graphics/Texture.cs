namespace Vitrail.Engine;

/// <summary>Pixels of four bytes (red, green, blue, alpha not multiplied in), rows from the top. Panes need none; glyphs do.</summary>
public sealed class Texture(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>Grows when the pixels change, so that the device copies them again.</summary>
    public int Version { get; private set; } = 1;

    public void Changed() => Version++;
}
