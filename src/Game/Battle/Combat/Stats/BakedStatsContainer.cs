using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Battle;

/// <summary>A fighter's stats, one of each type.</summary>
public sealed class BakedStatsContainer
{
    private readonly List<Stats> statsList = [];

    /// <summary>False when there is one of the type already; that one stays.</summary>
    public bool AddStats(Stats stats)
    {
        if (FindStats(stats.Type) != null) return false;
        statsList.Add(stats);
        return true;
    }

    public Stats? FindStats(StatsType type)
    {
        foreach (var stats in statsList)
            if (stats.Type == type) return stats;
        return null;
    }

    public bool FindStats(StatsType type, [NotNullWhen(true)] out Stats? stats) => (stats = FindStats(type)) != null;
}
