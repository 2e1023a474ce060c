using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// Colour grading for a camera. It is a linear mix of channels, so it can be applied to vertex colours instead of the finished picture and
/// devices need no support for it.
/// </summary>
public sealed class ColorGrading
{
    private static readonly System.Numerics.Vector3 Brightness = new(0.3f, 0.59f, 0.11f);

    /// <summary>What dark tones turn into, by the fraction in its alpha.</summary>
    public Color DarkTones { get; set; } = Color.Clear;
    public Color LightTones { get; set; } = Color.White.WithAlpha(0);

    /// <summary>Turns all colours about the colour circle; 1 is once round.</summary>
    public float Hue { get; set; }

    /// <summary>-1 leaves greys, 0 changes nothing, 1 doubles the colours.</summary>
    public float Saturation { get; set; }

    /// <summary>Multiplies the light.</summary>
    public float Value { get; set; } = 1;

    internal void Apply(Span<Vertex> corners)
    {
        var mix = Mix();
        foreach (ref var corner in corners)
        {
            corner.Color = Graded(corner.Color, mix);
            if (corner.Flash != 0)
                corner.Flash = Graded(corner.Flash, mix);
        }
    }

    internal Color Apply(Color color)
    {
        var (r, g, b) = Graded(color.R, color.G, color.B, Mix());
        return new(r, g, b, color.A);
    }

    /// <summary>Hue, saturation and value at once, as a turn about the line of greys.</summary>
    private Matrix4x4 Mix()
    {
        var greys = System.Numerics.Vector3.Normalize(System.Numerics.Vector3.One);
        var turn = Matrix4x4.CreateFromAxisAngle(greys, Hue * MathF.Tau);
        var grey = Brightness * -Saturation;
        var colors = new Matrix4x4(
            1 + Saturation + grey.X,
            grey.X,
            grey.X,
            0,
            grey.Y,
            1 + Saturation + grey.Y,
            grey.Y,
            0,
            grey.Z,
            grey.Z,
            1 + Saturation + grey.Z,
            0,
            0,
            0,
            0,
            1
        );
        return turn * colors * Value;
    }

    private uint Graded(uint color, in Matrix4x4 mix)
    {
        var (r, g, b) = Graded((color & 255) / 255f, (color >> 8 & 255) / 255f, (color >> 16 & 255) / 255f, mix);
        return new Color(r, g, b, 0).Packed | color & 0xff000000;
    }

    private (float R, float G, float B) Graded(float r, float g, float b, in Matrix4x4 mix)
    {
        var mixed = System.Numerics.Vector3.Clamp(
            System.Numerics.Vector3.TransformNormal(new(r, g, b), mix),
            default,
            System.Numerics.Vector3.One
        );
        var tone = Color.Lerp(DarkTones, LightTones, System.Numerics.Vector3.Dot(mixed, Brightness));
        return (mixed.X + (tone.R - mixed.X) * tone.A, mixed.Y + (tone.G - mixed.Y) * tone.A, mixed.Z + (tone.B - mixed.Z) * tone.A);
    }
}
