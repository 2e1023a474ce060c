namespace Vitrail.Engine;

public enum Blend
{
    Normal,
    Additive,
    Multiply,
}

/// <summary>A shader of the content folder with the four numbers that it reads.</summary>
public readonly record struct Shading(string Shader, float A = 0, float B = 0, float C = 0, float D = 0);

/// <summary>One translucent object of many triangles, front ones first: each pixel shows only the first triangle that covers it.</summary>
/// <param name="Number">Distinguishes it from ghosts drawn before or after it.</param>
/// <param name="IsHalo">Appears only on uncovered pixels and does not cover any itself.</param>
public readonly record struct Ghost(int Number, bool IsHalo);

/// <summary>How a run of triangles is drawn; runs of equal state in a row become one draw call.</summary>
public readonly record struct DrawState
{
    /// <summary>The texture that colours are multiplied with; null is plain white.</summary>
    public Texture? Texture { get; init; }

    public Blend Blend { get; init; }

    /// <summary>What is drawn outside of it is cut off; in the camera's units.</summary>
    public Rect? Clip { get; init; }

    public Shading? Shading { get; init; }
    public Ghost? Ghost { get; init; }
}
