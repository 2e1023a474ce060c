/*
 * Carries a noise value together with its slopes, so that Noise can scale, shift and multiply
 * samples without separate derivative code. Also declares the signature and the kinds of noise
 * methods.
 */
namespace Vitrail.Foundation;

/// <summary>A value of noise, and how it changes along x, y and z. Arithmetic on samples follows the rules of differentiation.</summary>
public readonly record struct NoiseSample(float value, Vector3 derivative)
{
    public static NoiseSample operator +(NoiseSample a, NoiseSample b) => new(a.value + b.value, a.derivative + b.derivative);

    /// <summary>
    /// A constant has no slope, so only the value moves.
    /// </summary>
    public static NoiseSample operator +(NoiseSample a, float b) => a with { value = a.value + b };

    public static NoiseSample operator +(float a, NoiseSample b) => b + a;

    public static NoiseSample operator -(NoiseSample a, NoiseSample b) => new(a.value - b.value, a.derivative - b.derivative);

    public static NoiseSample operator -(NoiseSample a, float b) => a with { value = a.value - b };

    public static NoiseSample operator -(float a, NoiseSample b) => new(a - b.value, -b.derivative);

    public static NoiseSample operator *(NoiseSample a, float b) => new(a.value * b, a.derivative * b);

    public static NoiseSample operator *(float a, NoiseSample b) => b * a;

    /// <summary>
    /// The product rule: value 2 with slope 3 times value 4 with slope 5 gives 8 with slope 3 * 4 +
    /// 5 * 2 = 22.
    /// </summary>
    public static NoiseSample operator *(NoiseSample a, NoiseSample b) =>
        new(a.value * b.value, a.derivative * b.value + b.derivative * a.value);
}

public delegate NoiseSample NoiseMethod(Vector3 point, float frequency);

/// <summary>
/// The numbers match the rows of Noise.methods, so row 3, column 1 is Simplex2D; reorder both
/// together.
/// </summary>
public enum NoiseMethodType
{
    Value = 0,
    Perlin = 1,
    SimplexValue = 2,
    Simplex = 3,
}
