namespace Vitrail.Engine;

/// <summary>Colours from shade to light, cut in steps, so that a particle needs no colour arithmetic.</summary>
internal sealed class ColorRamps
{
    private const int Lights = 9;
    private const int Times = 12;
    private const float Strength = 0.42f;

    private readonly uint[] colors;

    /// <summary>Colours of which each particle keeps one.</summary>
    public ColorRamps(IReadOnlyList<Color> own)
    {
        Count = own.Count;
        colors = Shaded(own);
    }

    private ColorRamps(IReadOnlyList<Color> own, bool overLife)
        : this(own) => IsOverLife = overLife;

    public int Count { get; }
    public bool IsOverLife { get; }

    /// <summary>Colours over a particle's lifetime.</summary>
    public static ColorRamps OverLife(Color[] stages)
    {
        var steps = new Color[Times];
        for (var i = 0; i < Times; i++)
            steps[i] = Steps.Sample(stages, i / (Times - 1f));
        return new(steps, true);
    }

    /// <summary>Nine colours, the darkest first.</summary>
    public ReadOnlySpan<uint> Sample(int own, float life) =>
        colors.AsSpan((IsOverLife ? Math.Clamp((int)(life * Times), 0, Times - 1) : own % Count) * Lights, Lights);

    public static int Step(float light) => Math.Clamp((int)((light + 1) * (Lights / 2f)), 0, Lights - 1);

    private static uint[] Shaded(IReadOnlyList<Color> own)
    {
        var shaded = new uint[own.Count * Lights];
        for (var i = 0; i < shaded.Length; i++)
            shaded[i] = Glass.Shade(own[i / Lights], (i % Lights / (Lights - 1f) * 2 - 1) * Strength).Packed;
        return shaded;
    }
}
