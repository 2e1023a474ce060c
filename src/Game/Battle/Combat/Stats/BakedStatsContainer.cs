namespace Vitrail.Battle;

/// <summary>The stats of one combatant, at most one of each type.</summary>
public sealed class BakedStatsContainer
{
    private readonly List<Stats> statsList = [];

    /// <summary>Returns false, without adding, if a stat of that type exists.</summary>
    public bool AddStats(Stats stats)
    {
        if (FindStats(stats.Type) != null)
            return false;
        statsList.Add(stats);
        return true;
    }

    public Stats? FindStats(StatsType type, out bool found)
    {
        var stats = FindStats(type);
        found = stats != null;
        return stats;
    }

    public Stats? FindStats(StatsType type)
    {
        foreach (var stats in statsList)
            if (stats.Type == type)
                return stats;
        return null;
    }
}
