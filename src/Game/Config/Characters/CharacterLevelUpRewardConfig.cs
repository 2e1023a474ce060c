/*
 * Answers which reward belongs to a level, or to a run of levels gained at once. The table is
 * loaded under text keys that play no part in lookups; OnMapValue indexes the entries by their own
 * level, so it must run before either query.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What a hero is paid on reaching a level.</summary>
public sealed class CharacterLevelUpRewardConfig : Config
{
    [JsonInclude]
    private Dictionary<string, CharacterLevelUpRewardInfo> rewards = [];
    private readonly Dictionary<int, CharacterLevelUpRewardInfo> cache = [];

    public void OnMapValue(string text)
    {
        // If two entries name the same level, the first one met is kept.
        foreach (var info in rewards.Values)
            cache.TryAdd(info.Level, info);
    }

    public CharacterLevelUpRewardInfo? GetLevelUpRewardInfo(int level) => cache.GetValueOrDefault(level);

    /// <summary>Of all levels after the first one given, up to the last.</summary>
    public List<CharacterLevelUpRewardInfo> GetLevelUpRewards(int fromLevel, int toLevel)
    {
        var infos = new List<CharacterLevelUpRewardInfo>();
        // Going from level 3 to 5 gives the rewards of 4 and 5, in that order. Levels without an
        // entry are skipped, and an end at or below the start gives an empty list.
        for (var level = fromLevel + 1; level <= toLevel; level++)
            if (cache.TryGetValue(level, out var info))
                infos.Add(info);
        return infos;
    }
}

public sealed class CharacterLevelUpRewardInfo
{
    [JsonInclude]
    private int level,
        soul,
        blood,
        skillPoint;

    public int Level => level;
    public int Soul => soul;
    public int Blood => blood;
    public int SkillPoint => skillPoint;
}
