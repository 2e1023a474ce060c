using System.Globalization;

namespace Vitrail.Battle.ModifierConfigs;

/// <summary>How a thrown body blends from one clip to the next, as in "UpperToFallLoop;Crossfade;0.1".</summary>
public sealed record AnimationMixing(AnimationMix Mix, PlayMethod PlayMethod, float CrossfadeLength)
{
    public static string[] DefaultTable => ["UpperToFallLoop;Crossfade;0.1", "FallLoopToLie;Play;0"];

    public static AnimationMixing[] ParseTable(string[] rows) => Array.ConvertAll(rows, Parse);

    private static AnimationMixing Parse(string row)
    {
        var parts = row.Split(';');
        return new(parts[0].Parse<AnimationMix>(), parts[1].Parse<PlayMethod>(), float.Parse(parts[2], CultureInfo.InvariantCulture));
    }
}
