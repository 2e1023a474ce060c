namespace Vitrail.Audio;

public enum SlotKind
{
    Rest,
    Hold,
    Notes,
    Group,
}

/// <summary>One place in a bar: a note or several, silence, more of what sounds, or smaller places.</summary>
public sealed record Slot(SlotKind Kind)
{
    public List<Sign> Signs { get; } = [];
    public List<Slot> Parts { get; } = [];

    /// <summary>1 is plain, more is accented.</summary>
    public double Force { get; set; } = 1;
}

/// <summary>A written note.</summary>
/// <param name="Name">A step of the key (1 to 9), a tone of the chord (a letter) or a beat without pitch (x).</param>
public sealed record Sign(char Name, int Semitones, int Octaves);
