namespace Vitrail.Audio;

/// <summary>Some bars of a score: a line of notes for each part that plays in them.</summary>
public sealed class Section
{
    private readonly Dictionary<string, string> lines = [];
    private readonly HashSet<string> inherited = [];

    /// <param name="model">Another section whose lines hold unless this one writes its own.</param>
    public Section(string name, Section? model = null)
    {
        Name = name;
        if (model == null)
            return;
        (Key, Chords, Loudness) = (model.Key, model.Chords, model.Loudness);
        foreach (var (part, line) in model.lines)
        {
            lines[part] = line;
            inherited.Add(part);
        }
    }

    public string Name { get; }

    public string? Key { get; set; }

    /// <summary>The chords of each bar.</summary>
    public string[] Chords { get; set; } = [];

    public Glide Loudness { get; set; } = 0.85;

    public int Bars => Chords.Length;

    /// <summary>A further line of the same part continues where the last one ended.</summary>
    public void AddLine(string part, string line)
    {
        if (inherited.Remove(part))
            lines.Remove(part);
        lines[part] = lines.TryGetValue(part, out var before) ? before + " | " + line : line;
    }

    /// <summary>The part's bars, begun again as often as the section needs; none where the part is silent.</summary>
    public string[] Line(string part)
    {
        if (!lines.TryGetValue(part, out var line) || line == "")
            return [];
        var bars = SplitBars(line);
        if (Bars % bars.Length != 0)
            throw new DescriptionException($"{Name}, {part} has {bars.Length} bars, which don't fit into {Bars}");
        return [.. Enumerable.Range(0, Bars).Select(bar => bars[bar % bars.Length])];
    }

    /// <summary>% repeats the bar before.</summary>
    public static string[] SplitBars(string line)
    {
        var bars = line.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        for (var i = 1; i < bars.Length; i++)
            if (bars[i] == "%")
                bars[i] = bars[i - 1];
        return bars;
    }
}
