namespace Vitrail.Audio;

/// <summary>What holds for a whole score.</summary>
public sealed record Header
{
    public string Key { get; set; } = "C major";

    /// <summary>Beats a minute.</summary>
    public double Tempo { get; set; } = 100;

    /// <summary>Beats a bar.</summary>
    public int Beats { get; set; } = 4;

    /// <summary>Places for notes in a bar.</summary>
    public int Steps { get; set; } = 8;

    /// <summary>How much later every second step comes, as a share of a step.</summary>
    public double Swing { get; set; }

    /// <summary>1 ends instead of beginning again.</summary>
    public int Once { get; set; }

    /// <summary>Seconds that a sound lives in the hall.</summary>
    public double Hall { get; set; } = 2.2;

    /// <summary>Decibels above or below its fellows.</summary>
    public double Loudness { get; set; }

    public double StepSeconds => 60 / Tempo * Beats / Steps;
}
