namespace Vitrail.Modes;

/// <summary>All is never stored: it means the sum of the others.</summary>
public enum ArenaOpponentMode
{
    All = 0,
    Easy = 1,
    Normal = 2,
    Hard = 3,
}
