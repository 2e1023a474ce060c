/*
 * Answers which quests belong to a pass, which level an amount of experience reaches and what that
 * level pays. OnMapValue runs once after the tables are filled and builds three caches: rows
 * sorted by experience, the marked levels, and quests by id. A second run would append the rows
 * and markers again. Former quests go only into the cache by id, so lookups by id and metric see
 * them while the daily and weekly lists do not.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The pass of a season: quests give experience, experience levels, and each level a free and a paid reward.</summary>
public sealed class BattlePassConfig : Config, IConfigVersion
{
    [JsonInclude]
    private Dictionary<string, ConfigVersion> info = [];

    [JsonInclude]
    private Dictionary<string, BattlePassItem> dailyQuest = [],
        weeklyQuest = [];

    /// <summary>No new season begins with these. A season that did counts and pays them to its end.</summary>
    [JsonInclude]
    private Dictionary<string, BattlePassItem> formerQuest = [];

    [JsonInclude]
    private Dictionary<string, BattlePassReward> freeReward = [],
        premiumReward = [];

    [JsonInclude]
    private Dictionary<string, BattlePassExp> battlePassExp = [];
    private readonly List<BattlePassExp> cacheExp = [];
    private readonly List<int> cacheMarkers = [];
    private readonly Dictionary<int, BattlePassItem> cacheQuestItem = [];

    public void OnMapValue(string text)
    {
        cacheExp.AddRange(battlePassExp.Values);
        // FindLevel takes the last row that fits, which is the highest one only while rows ascend
        // by experience.
        cacheExp.Sort(Compare);
        cacheMarkers.AddRange(cacheExp.Where(row => row.Mask).Select(row => row.Level));
        cacheMarkers.Sort();
        // On a repeated id the later sheet wins: former over weekly, weekly over daily.
        foreach (var quest in (IEnumerable<BattlePassItem>)[.. dailyQuest.Values, .. weeklyQuest.Values, .. formerQuest.Values])
            cacheQuestItem[quest.Id] = quest;
    }

    public ConfigVersion ConfigVersion => info["a"];

    /// <summary>Levels that screens point out.</summary>
    public int[] Markers => [.. cacheMarkers];
    /// <summary>
    /// Counts rows, so it equals the top level only while levels run from 1 without gaps or
    /// repeats.
    /// </summary>
    public int MaxLevel => cacheExp.Count;

    public int[] GetAllDailyQuest() => [.. dailyQuest.Values.Select(quest => quest.Id)];

    public int[] GetAllWeeklyQuest() => [.. weeklyQuest.Values.Select(quest => quest.Id)];

    /// <summary>
    /// Looks in the daily sheet alone; a quest found only among the former ones gives false here
    /// and in IsWeeklyQuest.
    /// </summary>
    public bool IsDailyQuest(int id) => dailyQuest.Values.Any(quest => quest.Id == id);

    public bool IsWeeklyQuest(int id) => weeklyQuest.Values.Any(quest => quest.Id == id);

    public BattlePassItem? FindItemWithId(int id) => cacheQuestItem.GetValueOrDefault(id);

    public List<BattlePassItem> FindItemWithMetric(int metricId) => [.. cacheQuestItem.Values.Where(quest => quest.MetricId == metricId)];

    /// <summary>
    /// Matches the row's Day, not its key, with the level; null when the level has no row on this
    /// track.
    /// </summary>
    public BattlePassReward? FindFreeReward(int level) => freeReward.Values.FirstOrDefault(reward => reward.Day == level);

    public BattlePassReward? FindPremiumReward(int level) => premiumReward.Values.FirstOrDefault(reward => reward.Day == level);

    public BattlePassReward[] GetFreeReward() => [.. freeReward.Values];

    public BattlePassReward[] GetPremiumReward() => [.. premiumReward.Values];

    /// <summary>What it takes to reach a level.</summary>
    public int FindExp(int level) => cacheExp.Find(row => row.Level == level)?.Exp ?? 0;

    /// <summary>
    /// With rows of 0, 100 and 250 experience for levels 1 to 3, 180 gives level 2 and 250 gives
    /// level 3. Less than the first row asks for gives 0.
    /// </summary>
    public int FindLevel(int exp) => cacheExp.FindLast(row => row.Exp <= exp)?.Level ?? 0;

    public static int Compare(BattlePassExp a, BattlePassExp b) => a.Exp.CompareTo(b.Exp);
}

public sealed class BattlePassItem : AchievementItem
{
    [JsonInclude]
    private int exp;

    public int Exp => exp;
}

public sealed class BattlePassExp
{
    [JsonInclude]
    private int exp,
        level;

    [JsonInclude]
    private bool mask;

    /// <summary>Counted from the season's start.</summary>
    public int Exp => exp;
    public int Level => level;
    public bool Mask => mask;
}

/// <summary>What a level pays on one of the two tracks.</summary>
public sealed class BattlePassReward
{
    [JsonInclude]
    private int day;

    /// <summary>
    /// Both start as disabled entries, so a row that leaves one out yields no null for GetAllDatas
    /// to trip on.
    /// </summary>
    [JsonInclude]
    private Data data1 = new(),
        data2 = new();

    /// <summary>The level.</summary>
    public int Day => day;

    /// <summary>
    /// Gives zero to two entries, data1 first. If only data2 is enabled it comes at index 0, so the
    /// position does not tell which one it was.
    /// </summary>
    public List<Data> GetAllDatas() => [.. new[] { data1, data2 }.Where(data => data.Enable)];

    public sealed class Data
    {
        [JsonInclude]
        private bool enable;

        /// <summary>
        /// Kept as text and converted on each read of ItemType; a row that leaves it out has
        /// Undefinied.
        /// </summary>
        [JsonInclude]
        private string rewardType = nameof(Player.ItemType.Undefinied);

        [JsonInclude]
        private int value,
            quantity;

        public bool Enable => enable;
        public ItemType ItemType => rewardType.ToItemType();
        public int Value => value;
        public int Quantity => quantity;
    }
}
