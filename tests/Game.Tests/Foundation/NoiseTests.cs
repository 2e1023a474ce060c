/*
 * Checks the noise functions in two ways: against known values at chosen points, and by comparing
 * each reported derivative with the slope measured from neighbouring values. The second check runs
 * over each kind in Noise.methods, so a mistake in a derivative shows up without a table of
 * expected numbers.
 */
namespace Vitrail.Game.Tests;

public sealed class NoiseTests
{
    /// <summary>
    /// One case per enum member; a new member also needs its row in Noise.methods, which is indexed
    /// by its number.
    /// </summary>
    public static TheoryData<NoiseMethodType> Kinds => [.. Enum.GetValues<NoiseMethodType>()];

    [Fact]
    public void Values_are_those_of_the_tables()
    {
        Assert.Equal(0.21961f, Noise.Value1D(new(0.5f, 0), 1).value, 1e-4f);
        // Table numbers from 0 to 255 are spread over -1 to 1. The sevens in Y and Z must not
        // matter in one dimension.
        Assert.Equal(151 * 2 / 255f - 1, Noise.Value1D(new(0, 7, 7), 3).value, 1e-5f);
        // Times the frequency 2 the point is still whole on each axis, and gradient noise is zero
        // at such corners.
        Assert.Equal(0, Noise.Perlin3D(new(3, -4, 5), 2).value, 1e-5f);
        var corner = Noise.Simplex2D(Vector3.Zero, 8);
        Assert.Equal(0, corner.value, 1e-5f);
        // Cell 0, 0 has the number 17, and that the gradient to the left.
        Assert.Equal(-0.125f * 32.990772f * 8, corner.derivative.X, 1e-3f);
        Assert.Equal((0, 0), (corner.derivative.Y, corner.derivative.Z));
    }

    /// <summary>A wrong corner, sign or factor anywhere makes the slope differ from the way the values go.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void Slopes_fit_the_values_and_stay_in_range(NoiseMethodType kind)
    {
        const float step = 0.002f;
        // A fixed seed keeps the points, and so any failure, repeatable.
        var random = new RandomSource(5);
        foreach (var method in Noise.methods[(int)kind])
            for (var i = 0; i < 200; i++)
            {
                var point = new Vector3(random.Range(-9f, 9f), random.Range(-9f, 9f), random.Range(-9f, 9f));
                var sample = method(point, 1.5f);
                Assert.InRange(sample.value, -1.05f, 1.05f);
                // The slope is measured as (f(p + h) - f(p - h)) / 2h along each axis. An axis
                // that a method ignores must report 0, and the derivative must already include the
                // frequency 1.5.
                foreach (
                    var (axis, slope) in new[]
                    {
                        (Vector3.Right, sample.derivative.X),
                        (Vector3.Up, sample.derivative.Y),
                        (Vector3.Forward, sample.derivative.Z),
                    }
                )
                    Assert.Equal(
                        (method(point + axis * step, 1.5f).value - method(point - axis * step, 1.5f).value) / (2 * step),
                        slope,
                        0.05f
                    );
            }
    }

    [Fact]
    public void Octaves_are_weighed()
    {
        var point = new Vector3(1.3f, 0.7f, 2.1f);
        // The second octave has twice the frequency and half the weight; dividing by 1 + 0.5 keeps
        // the sum in range.
        var expected = (Noise.Perlin2D(point, 1).value + 0.5f * Noise.Perlin2D(point, 2).value) / 1.5f;
        Assert.Equal(expected, Noise.Sum(Noise.Perlin2D, point, 1, 2, 2, 0.5f).value, 1e-5f);
        // Derivatives follow the product rule: 1 * 3 + 2 * 2 = 7.
        Assert.Equal(new NoiseSample(6, new(7, 0)), new NoiseSample(2, new(1, 0)) * new NoiseSample(3, new(2, 0)));
    }
}
