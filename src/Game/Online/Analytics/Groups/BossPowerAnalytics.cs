namespace Vitrail.Online.Analytics;

/// <summary>Events about the strength of bosses.</summary>
public sealed class BossPowerAnalytics
{
    /// <summary>Only builds the record: this event has no key and reaches no receiver.</summary>
    public Data SendBossPower(
        DefaultDataType dataType,
        MainCharacterData hero,
        ConfigManager configManager,
        string mode,
        string matchValue,
        int bossAttack,
        int bossHp,
        int bossDefense
    ) =>
        [
            .. new DefaultData(dataType, hero, configManager),
            ("mode", mode),
            ("match_value", matchValue),
            ("boss_attack", bossAttack),
            ("boss_hp", bossHp),
            ("boss_defense", bossDefense),
        ];
}
