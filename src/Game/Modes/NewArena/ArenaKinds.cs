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

/// <summary>All is never stored: it means the sum of the others.</summary>
public enum ArenaOpponentMode
{
    All = 0,
    Easy = 1,
    Normal = 2,
    Hard = 3,
}

public enum ArenaQuestType
{
    Fighting = 0,
    Win = 1,
    WinStreak = 2,
}

public enum ArenaResultBattle
{
    Lose = 0,
    Win = 1,
    Pending = 2,
}

public enum ArenaRewardType
{
    Season = 0,
    Tier = 1,
    Daily = 2,
}

public enum ArenaTab
{
    Battle = 0,
    History = 1,
    Ranking = 2,
    Shop = 3,
    Quest = 4,
}
