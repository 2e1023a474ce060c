namespace Vitrail.Audio;

/// <summary>What happens to a sound as a whole.</summary>
public sealed record Finish
{
    /// <summary>How many files to make, each a little different; 0 makes a single one without a number.</summary>
    public int Versions { get; set; }

    /// <summary>Seconds that a sound lives in the room.</summary>
    public double Hall { get; set; }

    /// <summary>How loud the room is, in decibels.</summary>
    public double Wet { get; set; } = -12;

    /// <summary>Seconds between repeats.</summary>
    public double Echo { get; set; }

    /// <summary>How loud the repeats are, from 0 to 1.</summary>
    public double Repeats { get; set; } = 0.3;

    /// <summary>Decibels above or below its fellows.</summary>
    public double Loudness { get; set; }

    /// <summary>1 keeps both sides.</summary>
    public int Wide { get; set; }

    /// <summary>Seconds after which the sound begins again, with what still sounds laid over its start; 0 for no circle.</summary>
    public double Loop { get; set; }

    public void Apply(Stereo sound)
    {
        if (Echo > 0) Vitrail.Audio.Echo.Run(sound, Echo, Repeats);
        if (Hall > 0) sound.Add(new Reverb(Hall).Run(sound), Stereo.Gain(Wet));
    }
}
