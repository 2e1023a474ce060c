namespace Vitrail.Engine;

/// <summary>Pixels of four bytes (red, green, blue, alpha not multiplied in), rows from the top. Panes need none; glyphs do.</summary>
public class Texture(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public TextureFilter Filter { get; init; }
    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>Pixels at each corner that are white when <see cref="HasWhiteCorners"/> is set.</summary>
    public const int WhiteCorner = 2;

    /// <summary>Untextured geometry can be batched with this texture: it samples 0, 0, which is white.</summary>
    public bool HasWhiteCorners { get; private init; }

    public static Texture WithWhiteCorners(int width, int height)
    {
        var texture = new Texture(width, height) { HasWhiteCorners = true };
        for (var y = 0; y < height; y += y == WhiteCorner - 1 ? height - 2 * WhiteCorner + 1 : 1)
        for (var x = 0; x < width; x += x == WhiteCorner - 1 ? width - 2 * WhiteCorner + 1 : 1)
            texture.Pixels.AsSpan((y * width + x) * 4, 4).Fill(255);
        return texture;
    }

    /// <summary>Grows when the pixels change, so that the device copies them again.</summary>
    public int Version { get; private set; } = 1;

    public void Changed() => Version++;

    public void SavePng(string file) => SoftwareDevice.SavePng(file, Width, Height, Pixels);
}
