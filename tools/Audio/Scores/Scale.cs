namespace Vitrail.Audio;

/// <summary>A key: the notes of its seven degrees. Pitches are in semitones; 60 is middle C.</summary>
public sealed class Scale
{
    private static readonly Dictionary<string, int[]> Modes = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["phrygian"] = [0, 1, 3, 5, 7, 8, 10],
    };

    private readonly int tonic;
    private readonly int[] steps;

    private Scale(int tonic, int[] steps) => (this.tonic, this.steps) = (tonic, steps);

    /// <summary>Reads "D dorian".</summary>
    public static Scale Read(string text)
    {
        var words = Description.Words(text);
        if (words.Length != 2 || !Modes.TryGetValue(words[1], out var steps))
            throw new DescriptionException($"\"{text}\" is no key; modes are {string.Join(", ", Modes.Keys)}");
        return new(Pitch(words[0] + "0"), steps);
    }

    /// <summary>Reads "C4", "F#3" or "Eb5".</summary>
    public static int Pitch(string name)
    {
        var note = "C D EF G A B".IndexOf(name[0]);
        var digits = name.TrimStart('A', 'B', 'C', 'D', 'E', 'F', 'G', '#', 'b');
        if (note < 0 || !int.TryParse(digits, out var octave))
            throw new DescriptionException($"\"{name}\" is no note");
        return note + name.Count(sign => sign == '#') - name.Count(sign => sign == 'b') + 12 * (octave + 1);
    }

    public static double Frequency(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>The pitch of a step counted from 0, in the key's lowest octave; steps beyond the seventh continue upwards.</summary>
    public int At(int step) => tonic + steps[(step % 7 + 7) % 7] + 12 * (int)Math.Floor(step / 7.0);

    /// <summary>The lowest tonic that is not below a pitch.</summary>
    public int TonicFrom(int lowest) => From(tonic, lowest);

    /// <summary>The same note in another octave: the lowest that is not below a pitch.</summary>
    public static int From(int pitch, int lowest) => lowest + ((pitch - lowest) % 12 + 12) % 12;
}
