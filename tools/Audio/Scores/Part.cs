namespace Vitrail.Audio;

/// <summary>One player of a score.</summary>
public sealed record Part
{
    public required string Name { get; init; }
    public required string Instrument { get; init; }

    /// <summary>The lowest note of the part's usual range; step 1 is the first tonic from here on.</summary>
    public string From { get; set; } = "C4";

    /// <summary>How loud it is while it plays, in decibels beside a part of 0, regardless of the instrument.</summary>
    public double Level { get; set; }

    /// <summary>From -1, left, to 1, right.</summary>
    public double Pan { get; set; }

    /// <summary>The reverb send level, in decibels.</summary>
    public double Wet { get; set; } = -10;

    /// <summary>From 0, one player, to 1, a group.</summary>
    public double Chorus { get; set; }

    /// <summary>Beats between repeats; 0 for none.</summary>
    public double Echo { get; set; }

    /// <summary>How much of its place a note fills.</summary>
    public double Legato { get; set; } = 0.95;

    /// <summary>Seconds between the tones of a chord.</summary>
    public double Strum { get; set; }

    /// <summary>How far notes stray from the beat, in seconds.</summary>
    public double Loose { get; set; } = 0.004;

    /// <summary>How many tones a whole chord (*) has.</summary>
    public int Tones { get; set; } = 3;
}
