namespace Vitrail.Audio;

/// <summary>A note with its place in the whole piece, in steps from the start.</summary>
/// <param name="Pitch">In semitones; 60 is middle C.</param>
/// <param name="Force">1 is firm.</param>
/// <param name="Order">Its place in a chord, from below.</param>
public sealed record PlacedNote(double Start, int Pitch, double Force, int Order)
{
    /// <summary>In steps.</summary>
    public double Length { get; set; }
}
