namespace Vitrail.Audio;

/// <summary>One sound source and all that shapes it. Times are in seconds, pitches in hertz, levels in decibels.</summary>
public sealed record Layer
{
    /// <summary>The name of a <see cref="WaveShape"/>, a <see cref="NoiseColour"/>, a <see cref="Material"/>, or "pluck".</summary>
    public required string Wave { get; init; }

    /// <summary>When it begins.</summary>
    public double At { get; set; }

    /// <summary>How long it is held; a note's own length where the sound plays notes.</summary>
    public double? For { get; set; }

    /// <summary>A pitch of its own. Without one the layer follows the note.</summary>
    public Glide? Pitch { get; set; }

    /// <summary>A factor on the pitch.</summary>
    public Glide Tune { get; set; } = 1;

    public Glide Level { get; set; } = 0;

    /// <summary>From silence to full level.</summary>
    public double Attack { get; set; } = 0.002;

    /// <summary>From full to silence, or to what is sustained. Struck and plucked things ring this long.</summary>
    public double Decay { get; set; }

    /// <summary>What remains after the decay, from 0 to 1.</summary>
    public double? Sustain { get; set; }

    /// <summary>To silence after the end.</summary>
    public double Release { get; set; } = 0.03;

    /// <summary>Low-pass cutoff.</summary>
    public Glide? Low { get; set; }

    /// <summary>High-pass cutoff.</summary>
    public Glide? High { get; set; }

    /// <summary>Band-pass centre.</summary>
    public Glide? Band { get; set; }

    /// <summary>How much the low and band filters stress their pitch; 0.7 is plain.</summary>
    public double Q { get; set; } = 0.7;

    /// <summary>Presses the wave flat and makes it rougher; 1 is gentle, 5 is harsh.</summary>
    public double Drive { get; set; }

    /// <summary>How many play together.</summary>
    public int Voices { get; set; } = 1;

    /// <summary>How far the voices are apart, in hundredths of a semitone.</summary>
    public double Detune { get; set; } = 10;

    /// <summary>How far the voices spread from left to right, from 0 to 1.</summary>
    public double Width { get; set; }

    /// <summary>From -1, left, to 1, right.</summary>
    public Glide Pan { get; set; } = 0;

    /// <summary>How strongly a second sine shakes a sine; 1 is a growl, 4 is a clang.</summary>
    public Glide Fm { get; set; } = 0;

    /// <summary>The second sine's pitch over that of the first.</summary>
    public double Ratio { get; set; } = 1;

    /// <summary>Waves of the pitch in a second.</summary>
    public double Vibrato { get; set; }

    /// <summary>How far the vibrato goes, in hundredths of a semitone.</summary>
    public double Depth { get; set; } = 14;

    /// <summary>Waves of the level in a second.</summary>
    public double Tremolo { get; set; }

    /// <summary>How deep the tremolo goes, from 0 to 1.</summary>
    public double Amount { get; set; } = 0.4;

    /// <summary>How bright a plucked string is, from 0 to 1.</summary>
    public double Bright { get; set; } = 0.5;

    /// <summary>How often it sounds: many small sounds make a shatter, a rain or a purse.</summary>
    public int Times { get; set; } = 1;

    /// <summary>The time over which the repetitions are strewn, thicker at its start.</summary>
    public double Over { get; set; }

    /// <summary>The time between repetitions, when they come evenly.</summary>
    public double Every { get; set; }
}
