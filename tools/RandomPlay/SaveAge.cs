namespace Vitrail.RandomPlay;

/// <summary>How far the game has come with which a run begins.</summary>
public enum SaveAge
{
    New,

    /// <summary>Halfway through Normal, with everything still to be announced.</summary>
    Middle,

    /// <summary>Two rich heroes, of whom one has finished Normal.</summary>
    Late,
}
