namespace Vitrail.Audio;

/// <summary>A signal source: the raw material of a sound, at a level of about 1.</summary>
public abstract class Source
{
    /// <summary>Fills the block; what has a pitch of its own ignores the motion.</summary>
    public abstract void Fill(Span<float> block, Motion motion);
}

/// <summary>How a source moves during one block.</summary>
/// <param name="From">Hertz at the block's start.</param>
/// <param name="To">Hertz at its end.</param>
/// <param name="Shake">How strongly a sine is shaken.</param>
public readonly record struct Motion(double From, double To, double Shake);
