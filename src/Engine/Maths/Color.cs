/*
 * Holds a colour as four floats and converts it to a packed vertex value and to and from
 * hexadecimal text. The operators work part by part, alpha included, and don't clamp, so results
 * may leave 0 to 1; Byte, which Packed and ToString go through, brings them back into range. Two
 * comparisons live side by side: == accepts small differences, Equals and GetHashCode are exact.
 */
using System.Globalization;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>A colour of four parts from 0 to 1, alpha not multiplied in. <c>==</c> tolerates rounding.</summary>
public struct Color(float r, float g, float b, float a = 1) : IEquatable<Color>
{
    [JsonPropertyName("r")]
    public float R = r;

    [JsonPropertyName("g")]
    public float G = g;

    [JsonPropertyName("b")]
    public float B = b;

    [JsonPropertyName("a")]
    public float A = a;

    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    /// <summary>
    /// All four parts are 0; default skips the constructor, so its alpha of 1 doesn't apply.
    /// </summary>
    public static Color Clear => default;

    /// <summary>The vertex form: red in the lowest byte, alpha in the highest.</summary>
    [JsonIgnore]
    public readonly uint Packed => Byte(R) | Byte(G) << 8 | Byte(B) << 16 | Byte(A) << 24;

    public readonly Color WithAlpha(float alpha) => new(R, G, B, alpha);

    /// <summary>Reads "RRGGBB" or "RRGGBBAA", with or without "#".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        text = text.TrimStart('#');
        color = default;
        if (
            text.Length is not (6 or 8)
            || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)
        )
            return false;
        // Six digits get an opaque alpha: FF8000 becomes FF8000FF, which reads as 1, 0.502, 0, 1.
        if (text.Length == 6)
            value = value << 8 | 0xff;
        color = new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is not a colour of six or eight hexadecimal digits");

    public static Color Lerp(Color a, Color b, float t) => a + (b - a) * Math.Clamp(t, 0, 1);

    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);

    public static Color operator -(Color a, Color b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);

    public static Color operator *(Color a, float k) => new(a.R * k, a.G * k, a.B * k, a.A * k);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static bool operator ==(Color a, Color b)
    {
        // The squared distance over all four parts is compared, so no root is needed.
        var d = a - b;
        return d.R * d.R + d.G * d.G + d.B * d.B + d.A * d.A < Vector3.EqualWithin;
    }

    public static bool operator !=(Color a, Color b) => !(a == b);

    /// <summary>
    /// Exact because equal colours must have equal hashes, which a tolerance couldn't promise.
    /// </summary>
    public readonly bool Equals(Color other) => R.Equals(other.R) && G.Equals(other.G) && B.Equals(other.B) && A.Equals(other.A);

    public override readonly bool Equals(object? obj) => obj is Color other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(R, G, B, A);

    /// <summary>Eight hexadecimal digits, as markup and data write them.</summary>
    public override readonly string ToString() => $"{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}{Byte(A):X2}";

    /// <summary>
    /// Adding 0.5 before the cast rounds to the nearest: 0.5 gives 127.5 + 0.5 = 128, written as
    /// 80.
    /// </summary>
    private static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
