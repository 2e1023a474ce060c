/*
 * Fills a panel with one hero's currencies, kills, deaths, play time and furthest node. Show reads
 * everything from the hero it is given and keeps no reference, so it must be called again when the
 * hero or the data changes. NodeText is also used for the unlock hint of a locked hero.
 */
namespace Vitrail.Lobby;

/// <summary>What one of the player's heroes owns and has done.</summary>
public sealed class CharacterProgressView : Component
{
    [Child]
    private readonly Label lb_soul;

    [Child]
    private readonly Label lb_blood;

    [Child]
    private readonly Label lb_kills;

    [Child]
    private readonly Label lb_deaths;

    [Child]
    private readonly Label lb_playTime;

    [Child]
    private readonly Label lb_progress;

    /// <summary>"4-9 (Normal)".</summary>
    public static string NodeText(DungeonId id) =>
        $"{id.MapId}-{id.NodeId} ({LocalizationText.GetString($"{id.Difficulty}".ToUpperInvariant())})";

    public void Show(MainCharacterData hero, ConfigManager configManager, FirebaseRemoteConfigServices remoteConfig)
    {
        lb_soul.Text = hero.GetSoul().ToNumberQuantityFormat();
        lb_blood.Text = hero.GetBlood().ToNumberQuantityFormat();
        lb_kills.Text = CountKills(hero, configManager.GetConfig<AchievementConfig>(), remoteConfig).ToNumberQuantityFormat();
        lb_deaths.Text = hero
            .worldMapData.GetAllNode()
            .Sum(node => Math.Max(0, node.nodeCombatLogInfo.deathCount))
            .ToNumberQuantityFormat();
        lb_playTime.Text = TimeUtils.TimeToStringHmFormat(hero.playTime, changeToSecondFormat: false);
        // Empty for a hero without a playable node.
        lb_progress.Text = hero.worldMapData.GetHighestNodePlayable() is { } highest ? NodeText(highest.dungeonId) : "";
    }

    /// <summary>
    /// Kills have no counter of their own here: they are the progress of the first achievement that
    /// measures slain monsters, worked out from this hero's achievement data. Without such an
    /// achievement the result is 0.
    /// </summary>
    private static int CountKills(MainCharacterData hero, AchievementConfig config, FirebaseRemoteConfigServices remoteConfig) =>
        config.GetListAchievementWithMetric((int)MetricName.KILL_A_MONSTER).FirstOrDefault() is { } item
            ? new AchievementLogic(config, hero.achievementData, remoteConfig).GetProgress(item)
            : 0;
}
