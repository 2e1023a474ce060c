using System.Text.RegularExpressions;

namespace Vitrail.Audio;

/// <summary>Notes that sound together, in any octave: the root first, then upwards by thirds.</summary>
/// <param name="Bass">The lowest note, which need not be the root.</param>
public sealed partial record Chord(IReadOnlyList<int> Tones, int Bass)
{
    /// <summary>Reads a step of the key with what changes its chord: "1", "5M", "_7", "47", "5sus4", "1/3".</summary>
    public static Chord Read(string text, Scale scale)
    {
        var match = Shape().Match(text);
        if (!match.Success)
            throw new DescriptionException($"\"{text}\" is no chord");
        var step = match.Groups["step"].Value[0] - '1';
        var shift = Shift(match.Groups["sign"].Value);
        var root = scale.At(step) + shift;
        var third = match.Groups["kind"].Value switch
        {
            "M" => root + 4,
            "m" or "o" => root + 3,
            "sus4" => root + 5,
            "sus2" => root + 2,
            _ => shift != 0 ? root + 4 : scale.At(step + 2),
        };
        var fifth = match.Groups["kind"].Value switch
        {
            "o" => root + 6,
            "" when shift == 0 => scale.At(step + 4),
            _ => root + 7,
        };
        List<int> tones = [root, third, fifth];
        if (match.Groups["seventh"].Success)
            tones.Add(shift == 0 ? scale.At(step + 6) : root + 10);
        var bass = match.Groups["bass"].Value;
        return new(tones, bass == "" ? root : scale.At(bass[^1] - '1') + Shift(bass[..^1]));
    }

    /// <summary>The tones upwards from a pitch: the lowest that is not below it is number 0.</summary>
    public int Tone(int number, int lowest)
    {
        var near = Tones.Select(tone => Scale.From(tone, lowest)).Order().ToArray();
        return near[number % near.Length] + 12 * (number / near.Length);
    }

    private static int Shift(string sign) =>
        sign switch
        {
            "#" => 1,
            "_" => -1,
            _ => 0,
        };

    [GeneratedRegex("^(?<sign>[#_]?)(?<step>[1-7])(?<kind>M|m|o|sus4|sus2|)(?<seventh>7)?(/(?<bass>[#_]?[1-7]))?$")]
    private static partial Regex Shape();
}
