namespace Vitrail.Modes;

/// <summary>Each rank but the last has tiers 1 to 5, the highest is 5.</summary>
public enum ArenaRankName
{
    Bronze = 0,
    Silver = 1,
    Gold = 2,
    Platinum = 3,
    Diamond = 4,
    Champion = 5,
    GrandChampion = 6,
}
