namespace Vitrail.Battle.AI;

/// <summary>Seen from where the creature looks.</summary>
public enum Side
{
    All = 0,
    InFrontOf = 1,
    Behind = 2,
}
