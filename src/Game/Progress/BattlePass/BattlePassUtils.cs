using Vitrail.Progress.Unlockables;

namespace Vitrail.Progress;

/// <summary>The rules of the battle pass.</summary>
public static class BattlePassUtils
{
    /// <summary>Progress is not capped, and goes on after a quest was claimed.</summary>
    public static void UpdateBattlePassQuest(
        int metricId,
        int value,
        Cookie[] cookies,
        CookiesMatcher matcher,
        ConfigManager configManager,
        MainCharacterData hero
    )
    {
        foreach (var row in configManager.GetConfig<BattlePassConfig>().FindItemWithMetric(metricId))
            if (matcher.Match(row.Id, row.RequiredCookies(), metricId, cookies) && hero.battlePass.FindQuest(row.Id) is { } quest)
                quest.SetProgressValue(quest.GetProgressValue() + value);
    }
}
