/*
 * Builds the battle pass events, each with the Type3 hero block and the season read from
 * hero.battlePass, which must therefore be set. The experience event also derives the level from
 * the total Exp through the config, and the days played from two times in seconds: a last login
 * 172800 after the start gives 172800 / 86400 = 2.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the battle pass.</summary>
public sealed class BattlePassAnalytics(Metrics metrics)
{
    /// <summary>
    /// Takes the location as a PopupKey, while the purchase event takes free text.
    /// </summary>
    public void SendBattlePassView(MainCharacterData hero, ConfigManager configManager, PopupKey location) =>
        metrics.SendMetric("battle_pass_view", () => [.. Type3(hero, configManager), ("location", location), Season(hero)]);

    /// <summary>
    /// The event name is battle_pass_buy, unlike the method name.
    /// </summary>
    public void SendBattlePassUnlockPremium(MainCharacterData hero, ConfigManager configManager, string location) =>
        metrics.SendMetric("battle_pass_buy", () => [.. Type3(hero, configManager), ("location", location), Season(hero)]);

    /// <param name="source">"Purchase" or "Quest".</param>
    public void SendBattlePassExpIn(
        MainCharacterData hero,
        ConfigManager configManager,
        string source,
        int exp,
        int questId = 0,
        string questType = "null"
    ) =>
        metrics.SendMetric(
            "battle_pass_exp_in",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("day_played", (hero.battlePass.LastTimeLogin - hero.battlePass.StartTimeEvent) / (int)TimeSpan.SecondsPerDay),
                    Season(hero),
                    ("level", configManager.GetConfig<BattlePassConfig>().FindLevel(hero.battlePass.Exp)),
                    ("source", source),
                    ("quantity", exp),
                    ("quest_id", questId),
                    ("quest_type", questType),
                ]
        );

    /// <summary>
    /// Shared by the events here so that they use the same name for the season.
    /// </summary>
    private static Parameter Season(MainCharacterData hero) => ("season_id", hero.battlePass.SeasonId);
}
