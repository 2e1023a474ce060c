/*
 * Turns the pass's deserialised tables into lookups by number and answers from them which level a
 * number of points reaches and what a level pays. OnMapValue must run once the tables are filled
 * and before any level, quest or reward is asked for, because those answers come from the caches.
 * Levels hold reward ids, and Resolve joins them to the reward rows. Prices and the quest list are
 * read straight from their tables.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The pass of the tower: its quests give points, points levels, and each level a reward on both tracks.</summary>
public sealed class BloodTowerPassConfig : Config
{
    [JsonInclude]
    private Dictionary<string, PassRewardInfo> rewards = [];

    [JsonInclude]
    private Dictionary<string, PassRewardConfig> free = [],
        premium = [];

    [JsonInclude]
    private Dictionary<string, PassPriceInfo> prices = [];

    [JsonInclude]
    private Dictionary<string, PassQuestConfig> quests = [];

    [JsonInclude]
    private Dictionary<string, PassExpProgressConfig> exps = [];

    /// <summary>Paid at once when the second track is opened.</summary>
    public Dictionary<string, PassRewardInfo> premiumBonus = [];
    /// <summary>
    /// The caches carry no JsonInclude, so the serializer leaves them alone and OnMapValue fills
    /// them.
    /// </summary>
    private readonly Dictionary<int, PassQuestConfig> questCache = [];
    private readonly Dictionary<int, PassRewardConfig> freeCache = [],
        premiumCache = [];
    private readonly Dictionary<int, PassRewardInfo> rewardCache = [];
    private readonly List<PassExpProgressConfig> expCache = [];

    [JsonIgnore]
    public IEnumerable<PassQuestConfig> Quests => quests.Values;

    public void OnMapValue(string text)
    {
        // Add throws on a key that is already there, so ids must be unique within each table, and
        // filled tables can be mapped just once per object.
        foreach (var quest in quests.Values)
            questCache.Add(quest.Id, quest);
        foreach (var reward in rewards.Values)
            rewardCache.Add(reward.id, reward);
        foreach (var level in free.Values)
            freeCache.Add(level.id, level);
        foreach (var level in premium.Values)
            premiumCache.Add(level.id, level);
        // GetLevel searches from the end, so the rows must stand in rising order of level.
        expCache.AddRange(exps.Values.OrderBy(row => row.level));
        BloodTowerPassQuestFactory.InitFactory([.. quests.Values]);
    }

    /// <summary>
    /// With levels 1, 2 and 3 at 0, 100 and 250 points, 180 points give level 2. Without a matching
    /// row the answer is 1.
    /// </summary>
    public int GetLevel(int exp) => expCache.FindLast(row => row.expRequire <= exp)?.level ?? 1;

    /// <summary>
    /// A level without a row gives 0, the same as a level that needs no points.
    /// </summary>
    public int GetExpRequire(int level) => expCache.Find(row => row.level == level)?.expRequire ?? 0;

    /// <summary>
    /// Throws KeyNotFoundException if the track has no row for the level; GetLevels lists those
    /// that are present on both.
    /// </summary>
    public List<PassRewardInfo> GetRewards(int level, PassType type) =>
        type switch
        {
            PassType.Normal => Resolve(freeCache[level]),
            PassType.Premium => Resolve(premiumCache[level]),
            _ => [],
        };

    public List<PassRewardInfo> GetRewards(PassType type) =>
        type switch
        {
            PassType.Normal => [.. free.Values.SelectMany(Resolve)],
            PassType.Premium => [.. premium.Values.SelectMany(Resolve)],
            _ => [],
        };

    public PassPriceInfo? GetPrice(string packName) => prices.GetValueOrDefault(packName);

    public PassQuestConfig? GetQuest(int id) => questCache.GetValueOrDefault(id);

    /// <summary>Levels that pay on both tracks.</summary>
    public List<int> GetLevels() => [.. freeCache.Keys.Where(premiumCache.ContainsKey).Order()];

    /// <summary>
    /// Keeps the order of the ids and throws if one of them has no reward row.
    /// </summary>
    private List<PassRewardInfo> Resolve(PassRewardConfig level) => [.. level.rewardIds.Select(id => rewardCache[id])];
}
