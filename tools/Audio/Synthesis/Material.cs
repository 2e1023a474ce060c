namespace Vitrail.Audio;

/// <summary>How a struck body sounds.</summary>
/// <param name="Looseness">How far its tones may be off from one blow to the next, as a fraction of their pitch.</param>
public sealed record Material(double Looseness, params Material.Tone[] Tones)
{
    /// <param name="Ratio">Pitch over that of the first tone.</param>
    /// <param name="Ring">How long it rings, as a fraction of the first tone's time.</param>
    public readonly record struct Tone(double Ratio, double Strength, double Ring);

    public static readonly IReadOnlyDictionary<string, Material> All = new Dictionary<string, Material>
    {
        ["glass"] = new(0.004, new(1, 0.8, 1), new(2.32, 0.42, 0.7), new(4.25, 0.28, 0.45), new(6.63, 0.16, 0.3), new(9.38, 0.1, 0.2)),
        ["shard"] = new(0.08, new(1, 0.6, 1), new(1.47, 0.5, 0.8), new(2.09, 0.45, 0.7), new(2.71, 0.35, 0.5), new(3.93, 0.25, 0.35)),
        ["bell"] = new(
            0.001,
            new(1, 0.5, 0.8),
            new(0.5, 0.3, 1),
            new(1.2, 0.35, 0.6),
            new(1.5, 0.18, 0.4),
            new(2, 0.4, 0.5),
            new(2.67, 0.14, 0.25),
            new(3, 0.14, 0.25),
            new(4.1, 0.1, 0.18),
            new(5.4, 0.06, 0.12)
        ),
        ["comb"] = new(0.001, new(1, 0.85, 1), new(2, 0.08, 0.6), new(5.4, 0.16, 0.12), new(6.27, 0.1, 0.1), new(13.3, 0.05, 0.04)),
        ["wood"] = new(0.004, new(1, 0.9, 1), new(3.93, 0.3, 0.35), new(9.4, 0.12, 0.15)),
        ["iron"] = new(
            0.02,
            new(1, 0.5, 1),
            new(1.51, 0.4, 0.9),
            new(2.37, 0.45, 0.8),
            new(3.11, 0.4, 0.7),
            new(4.43, 0.3, 0.55),
            new(5.89, 0.25, 0.4),
            new(7.93, 0.15, 0.3)
        ),
        ["skin"] = new(
            0.01,
            new(1, 0.9, 1),
            new(1.59, 0.45, 0.6),
            new(2.14, 0.3, 0.45),
            new(2.3, 0.2, 0.4),
            new(2.65, 0.2, 0.35),
            new(2.92, 0.15, 0.3)
        ),
    };
}
