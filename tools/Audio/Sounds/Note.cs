namespace Vitrail.Audio;

/// <summary>What a sound is asked to play.</summary>
/// <param name="Pitch">In hertz.</param>
/// <param name="Force">1 is firm; softer notes are quieter and darker.</param>
/// <param name="Seconds">How long it is held; null lets every layer take its own time.</param>
public readonly record struct Note(double Pitch, double Force, double? Seconds)
{
    public static readonly Note Plain = new(440, 1, null);
}
