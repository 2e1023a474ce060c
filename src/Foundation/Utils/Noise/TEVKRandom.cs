namespace Vitrail.Foundation;

/// <summary>
/// A generator whose sequence follows from its seed alone: Knuth's subtractive method (The Art of Computer Programming,
/// volume 2, section 3.6) over 55 values.
/// </summary>
public sealed class TEVKRandom
{
    private const int MBIG = int.MaxValue;
    private const int MSEED = 161803398;
    private const int Length = 55;

    /// <summary>Only indices 1 to 55 are used.</summary>
    private readonly int[] _seedArray = new int[Length + 1];
    private int _inext,
        _inextp,
        _seed;

    public TEVKRandom()
        : this(Clock.LocalNow.Millisecond) { }

    public TEVKRandom(int seed) => Init(seed);

    public int Seed() => _seed;

    public void Init(int seed)
    {
        _seed = seed;
        (_inext, _inextp) = (0, 21);
        var last = unchecked(MSEED - (seed < 0 ? -seed : seed));
        var next = 1;
        _seedArray[Length] = last;
        for (var i = 1; i < Length; i++)
        {
            var place = 21 * i % Length;
            _seedArray[place] = next;
            (last, next) = (next, Difference(last, next));
        }
        for (var round = 0; round < 4; round++)
        for (var i = 1; i <= Length; i++)
            _seedArray[i] = Difference(_seedArray[i], _seedArray[1 + (i + 30) % Length]);
    }

    public int NextInt() => InternalSample();

    /// <summary>From 0 up to, but without, 1.</summary>
    public double Sample() => InternalSample() * (1.0 / MBIG);

    public double NextNumber() => Sample();

    public float NextFloat() => (float)Sample();

    /// <summary>The upper end can't occur.</summary>
    public int Range(int minValue, int maxValue) => unchecked(minValue + (int)(Sample() * (maxValue - minValue)));

    public float RangeFloat(float minValue, float maxValue)
    {
        var span = maxValue - minValue;
        return minValue + (float)(span <= 2147483648f ? Sample() : GetSampleForLargeRange()) * span;
    }

    /// <summary>Two draws make one that is fine enough for a wide span.</summary>
    public double GetSampleForLargeRange()
    {
        double sample = InternalSample();
        if (InternalSample() % 2 == 0)
            sample = -sample;
        return (sample + (MBIG - 1)) / (2.0 * MBIG - 1);
    }

    private int InternalSample()
    {
        _inext = _inext % Length + 1;
        _inextp = _inextp % Length + 1;
        return _seedArray[_inext] = Difference(_seedArray[_inext], _seedArray[_inextp]);
    }

    private static int Difference(int a, int b)
    {
        var difference = unchecked(a - b);
        return difference < 0 ? difference + MBIG : difference;
    }
}
