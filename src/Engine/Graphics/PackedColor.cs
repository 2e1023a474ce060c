namespace Vitrail.Engine;

/// <summary>Arithmetic on colours in their vertex form; see <see cref="Color.Packed"/>.</summary>
internal static class PackedColor
{
    public static uint Lerp(uint a, uint b, float t)
    {
        if (a == b)
            return a;
        var share = (uint)(Math.Clamp(t, 0, 1) * 256);
        var rest = 256 - share;
        return (a & 255) * rest + (b & 255) * share >> 8
            | ((a >> 8 & 255) * rest + (b >> 8 & 255) * share >> 8) << 8
            | ((a >> 16 & 255) * rest + (b >> 16 & 255) * share >> 8) << 16
            | ((a >> 24) * rest + (b >> 24) * share >> 8) << 24;
    }

    public static uint WithAlpha(uint color, float alpha) => color & 0xffffff | (uint)(Math.Clamp(alpha, 0, 1) * 255 + 0.5f) << 24;

    /// <summary>Keeps the colour and lowers its alpha.</summary>
    public static uint Fade(uint color, float share) => color & 0xffffff | (uint)((color >> 24) * Math.Clamp(share, 0, 1)) << 24;
}
