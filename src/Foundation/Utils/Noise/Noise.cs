/*
 * Computes four kinds of noise in one to three dimensions from two routines: Lattice blends the
 * corners of square cells, Simplex sums those of triangular ones. Both ask At for a corner's
 * hashed value or slope, and the public methods only scale the result. Slopes are carried along by
 * NoiseSample's operators, so a change to a weight must change its derivative too. Sum layers any
 * of these methods.
 */
namespace Vitrail.Foundation;

/// <summary>
/// Smooth random values over a line, a plane or space, with their slopes. The same point always gives the same sample,
/// from -1 to 1. Members of fewer dimensions don't look at the other coordinates.
/// </summary>
public static partial class Noise
{
    /// <summary>
    /// Stretches 0 to 255 over a span of 2, which the callers then shift by -1. Simplex weights in
    /// two and three dimensions peak at 0.5 cubed, or 1/8, hence a factor eight times as large.
    /// </summary>
    private const float ByteRange = 2 / 255f,
        SimplexByteRange = 16 / 255f;

    /// <summary>By kind, then by the number of dimensions less one.</summary>
    public static readonly NoiseMethod[][] methods =
    [
        [Value1D, Value2D, Value3D],
        [Perlin1D, Perlin2D, Perlin3D],
        [SimplexValue1D, SimplexValue2D, SimplexValue3D],
        [Simplex1D, Simplex2D, Simplex3D],
    ];

    public static NoiseSample Value1D(Vector3 point, float frequency) => Lattice(point, frequency, 1, null) * ByteRange - 1;

    public static NoiseSample Value2D(Vector3 point, float frequency) => Lattice(point, frequency, 2, null) * ByteRange - 1;

    public static NoiseSample Value3D(Vector3 point, float frequency) => Lattice(point, frequency, 3, null) * ByteRange - 1;

    public static NoiseSample Perlin1D(Vector3 point, float frequency) => Lattice(point, frequency, 1, gradients1D) * 2;

    public static NoiseSample Perlin2D(Vector3 point, float frequency) => Lattice(point, frequency, 2, gradients2D) * sqr2;

    public static NoiseSample Perlin3D(Vector3 point, float frequency) => Lattice(point, frequency, 3, gradients3D);

    /// <summary>
    /// In one dimension the reach is 1, so the weight peaks at 1 and the plain byte range fits.
    /// </summary>
    public static NoiseSample SimplexValue1D(Vector3 point, float frequency) => Simplex(point, frequency, 1, null) * ByteRange - 1;

    public static NoiseSample SimplexValue2D(Vector3 point, float frequency) => Simplex(point, frequency, 2, null) * SimplexByteRange - 1;

    public static NoiseSample SimplexValue3D(Vector3 point, float frequency) => Simplex(point, frequency, 3, null) * SimplexByteRange - 1;

    public static NoiseSample Simplex1D(Vector3 point, float frequency) => Simplex(point, frequency, 1, gradients1D) * simplexScale1D;

    public static NoiseSample Simplex2D(Vector3 point, float frequency) => Simplex(point, frequency, 2, gradients2D) * simplexScale2D;

    public static NoiseSample Simplex3D(Vector3 point, float frequency) =>
        Simplex(point, frequency, 3, simplexGradients3D) * simplexScale3D;

    /// <summary>Lays finer and fainter noise over coarse noise.</summary>
    /// <param name="lacunarity">How much finer each octave is than the one before.</param>
    /// <param name="persistence">How much fainter.</param>
    public static NoiseSample Sum(NoiseMethod method, Vector3 point, float frequency, int octaves, float lacunarity, float persistence)
    {
        // The first octave is sampled even when octaves is zero or less.
        var sum = method(point, frequency);
        var (amplitude, range) = (1f, 1f);
        for (var i = 1; i < octaves; i++)
        {
            frequency *= lacunarity;
            amplitude *= persistence;
            range += amplitude;
            sum += method(point, frequency) * amplitude;
        }
        // Dividing by the summed amplitudes keeps the range: three octaves at persistence 0.5
        // weigh 1, 0.5 and 0.25, so the sum is divided by 1.75.
        return sum * (1 / range);
    }

    /// <summary>Interpolates the corners of a square cell. Without gradients each corner has one value, otherwise a slope.</summary>
    private static NoiseSample Lattice(Vector3 point, float frequency, int dimensions, Vector3[]? gradients)
    {
        point = Flatten(point * frequency, dimensions);
        var cell = Floor(point);
        var inside = point - cell;
        var sum = default(NoiseSample);
        for (var i = 0; i < 1 << dimensions; i++)
        {
            var corner = new Vector3(i & 1, i >> 1 & 1, i >> 2);
            // An unused axis has inside 0 and corner 0, which gives share 1 and slope 0, so it
            // leaves the weight unchanged.
            var (x, y, z) = (Share(inside.X, corner.X), Share(inside.Y, corner.Y), Share(inside.Z, corner.Z));
            var weight = new NoiseSample(
                x.Share * y.Share * z.Share,
                new(x.Slope * y.Share * z.Share, x.Share * y.Slope * z.Share, x.Share * y.Share * z.Slope)
            );
            sum += weight * At(cell + corner, inside - corner, dimensions, gradients);
        }
        // The point was multiplied by the frequency, so by the chain rule the slopes must be too.
        return sum with { derivative = sum.derivative * frequency };
    }

    /// <summary>Sums the contributions of a triangular cell's corners.</summary>
    private static NoiseSample Simplex(Vector3 point, float frequency, int dimensions, Vector3[]? gradients)
    {
        point = Flatten(point * frequency, dimensions);
        var (skew, unskew) = dimensions switch
        {
            1 => (0, 0),
            2 => (trianglesToSquares, squaresToTriangles),
            _ => (1 / 3f, 1 / 6f),
        };
        // Skewing turns the triangular cells into halves of squares (in space, sixths of cubes),
        // so that Floor can find the cell's first corner.
        var skewed = point + Flatten(Vector3.One * ((point.X + point.Y + point.Z) * skew), dimensions);
        var corner = Floor(skewed);
        var left = skewed - corner;
        var sum = Around(corner);
        for (var i = 0; i < dimensions; i++)
        {
            // From corner to corner along the axis of the point's largest coordinate.
            var axis =
                left.X >= left.Y && left.X >= left.Z ? Vector3.Right
                : left.Y >= left.Z ? Vector3.Up
                : Vector3.Forward;
            corner += axis;
            // Taking away 2 makes this coordinate negative, so its axis isn't chosen twice. With
            // left at (0.2, 0.7) the corners are (0, 0), (0, 1) and (1, 1).
            left -= axis * 2;
            sum += Around(corner);
        }
        return sum with { derivative = sum.derivative * frequency };

        NoiseSample Around(Vector3 place)
        {
            // Undoes the skew for the corner, so distances are measured in the point's own space.
            var away = point - place + Flatten(Vector3.One * ((place.X + place.Y + place.Z) * unskew), dimensions);
            var reach = (dimensions == 1 ? 1 : 0.5f) - away.LengthSquared;
            // A corner out of reach adds nothing; the cube of a negative reach would subtract.
            if (reach <= 0)
                return default;
            // The weight is reach cubed. Its slope is 3 * reach² times the slope of reach, -2 *
            // away.
            return At(place, away, dimensions, gradients) * new NoiseSample(reach * reach * reach, away * (-6 * reach * reach));
        }
    }

    private static NoiseSample At(Vector3 corner, Vector3 away, int dimensions, Vector3[]? gradients)
    {
        // Each further coordinate is added to the last hash and looked up again, so the order of
        // axes matters. The mask also brings negative coordinates into the table.
        var number = hash[(int)corner.X & hashMask];
        if (dimensions > 1)
            number = hash[number + (int)corner.Y & hashMask];
        if (dimensions > 2)
            number = hash[number + (int)corner.Z & hashMask];
        if (gradients == null)
            return new(number, Vector3.Zero);
        // The mask reaches every gradient only if their number is a power of two.
        var gradient = gradients[number & gradients.Length - 1];
        return new(Vector3.Dot(gradient, away), gradient);
    }

    /// <summary>
    /// Rises from 0 to 1 with first and second slopes of zero at both ends, so neighbouring cells
    /// join without a crease.
    /// </summary>
    private static float Smooth(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    /// <summary>
    /// The exact derivative of Smooth, 30t²(t - 1)²; change both together.
    /// </summary>
    private static float SmoothDerivative(float t) => 30 * t * t * (t * (t - 2) + 1);

    /// <summary>
    /// The two corners of an axis share 1 between them, and their slopes cancel: at inside 0.5 each
    /// has 0.5, with slopes 1.875 and -1.875.
    /// </summary>
    private static (float Share, float Slope) Share(float inside, float corner) =>
        corner > 0 ? (Smooth(inside), SmoothDerivative(inside)) : (1 - Smooth(inside), -SmoothDerivative(inside));

    private static Vector3 Flatten(Vector3 point, int dimensions) =>
        new(point.X, dimensions > 1 ? point.Y : 0, dimensions > 2 ? point.Z : 0);

    /// <summary>
    /// Rounds down rather than towards zero: -0.3 gives -1, which keeps the place inside the cell
    /// from 0 to 1.
    /// </summary>
    private static Vector3 Floor(Vector3 point) => new(MathF.Floor(point.X), MathF.Floor(point.Y), MathF.Floor(point.Z));
}
