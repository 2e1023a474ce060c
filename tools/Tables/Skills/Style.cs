namespace Vitrail.Tables;

/// <summary>The level in the ids of a hero's attacks.</summary>
public enum Style
{
    Curved = 1,
    Straight = 2,
    Great = 3,
}
