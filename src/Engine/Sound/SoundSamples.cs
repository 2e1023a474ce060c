namespace Vitrail.Engine;

/// <summary>A decoded sound: left and right in turn, at a rate in pairs per second.</summary>
public sealed record SoundSamples(short[] Data, int Rate)
{
    /// <summary>Number of pairs.</summary>
    public int Count => Data.Length / 2;
}
