/*
 * Turns each enabled row into a PropertyItem and indexes rows, properties and metrics. OnMapValue
 * does this once after the tables are filled, and its order matters: metrics first, then
 * achievements and challenges, then the quests of each period. AddProperty is where the indexes
 * meet: it stores a property under its own kind and among all kinds, then links item and metric
 * both ways. Disabled rows stay in their sheets but enter none of the item indexes, so lookups by
 * id don't find them.
 */
using System.Globalization;
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Achievements, challenges and the quests of a day, a week and a month, with the metrics that they count.</summary>
public sealed class AchievementConfig : Config
{
    /// <summary>
    /// Shared by all calls with an unlisted tab type, so nothing may be added to it.
    /// </summary>
    private static readonly Dictionary<string, AchievementItem> NoItems = [];

    [JsonInclude]
    private Dictionary<string, QuestReward> questRewards = [];

    [JsonInclude]
    private Dictionary<string, AchievementItem> dailyQuest = [],
        weeklyQuest = [],
        monthlyQuest = [],
        achievements = [],
        challenges = [];

    [JsonInclude]
    private Dictionary<string, MetricItem> metrics = [];
    /// <summary>
    /// Keyed by item id as text. The first four hold one kind each; the last holds the same
    /// instances of all kinds together.
    /// </summary>
    private readonly Dictionary<string, PropertyItem> achievements_challenges = [],
        dailyProperties = [],
        weeklyProperties = [],
        monthlyProperties = [],
        properties = [];
    private readonly Dictionary<int, MetricItem> cacheMetrics = [];
    private readonly Dictionary<int, List<AchievementItem>> metricIdToAchievementItems = [];
    /// <summary>
    /// Enabled items under their row keys. GetAchievementItem searches by id, so a row's key has to
    /// be its id.
    /// </summary>
    private readonly Dictionary<string, AchievementItem> all = [];
    private List<AchievementItem> achievementItems = [];

    public void OnMapValue(string text)
    {
        // AddProperty looks metrics up in this cache, so they must be in place before any item. A
        // repeated metric id throws.
        foreach (var metric in metrics.Values)
            cacheMetrics.Add(metric.Id, metric);
        AddEnabled(achievements);
        AddEnabled(challenges);
        // At this point the dictionary holds only achievements and challenges. Were the quests
        // added earlier, they would land in achievements_challenges too and be linked to their
        // metrics twice.
        foreach (var item in all.Values)
            AddProperty(item, achievements_challenges);
        AddQuests(dailyQuest, dailyProperties);
        AddQuests(weeklyQuest, weeklyProperties);
        AddQuests(monthlyQuest, monthlyProperties);
        // Copied only once the quests are in, since later additions to the dictionary would not
        // reach this list.
        achievementItems = [.. all.Values];
        achievementItems.Sort(Comparer);
    }

    public MetricItem? GetMetricItem(int metricId) => cacheMetrics.GetValueOrDefault(metricId);

    /// <summary>
    /// Reads the whole sheet, not the index of enabled items, so it has to leave out disabled rows
    /// itself.
    /// </summary>
    public List<AchievementItem> GetAchievementByTabType(AchievementTabType type) => [.. SheetOf(type).Values.Where(item => item.Enable)];

    public IEnumerable<AchievementItem> ListAllAchievements() => all.Values;

    public IEnumerable<PropertyItem> ListAllPropertiesAchievementsAndChallenges() => achievements_challenges.Values;

    public IEnumerable<PropertyItem> ListAllPropertiesDaily() => dailyProperties.Values;

    public IEnumerable<PropertyItem> ListAllPropertiesWeekly() => weeklyProperties.Values;

    public IEnumerable<PropertyItem> ListAllPropertiesMonthly() => monthlyProperties.Values;

    public IEnumerable<PropertyItem> ListAllProperties() => properties.Values;

    public IEnumerable<MetricItem> ListAllMetrics() => metrics.Values;

    /// <summary>The reward for finishing all quests of the period.</summary>
    public QuestReward GetRewardDailyQuest() => questRewards["day"];

    public QuestReward GetRewardWeeklyQuest() => questRewards["week"];

    public QuestReward GetRewardMonthlyQuest() => questRewards["month"];

    /// <summary>
    /// For a metric with items this is the index's own list, not a copy; otherwise it is a new
    /// empty list.
    /// </summary>
    public List<AchievementItem> GetListAchievementWithMetric(int metricId) => metricIdToAchievementItems.GetValueOrDefault(metricId) ?? [];

    /// <summary>By id.</summary>
    public List<AchievementItem> GetListAllAchievementItems() => achievementItems;

    /// <summary>
    /// Throws when the id is unknown or its row is disabled.
    /// </summary>
    public AchievementItem GetAchievementItem(int id) => all[KeyOf(id)];

    public PropertyItem GetAchievementPropertyItem(int id) => properties[KeyOf(id)];

    public static int Comparer(AchievementItem a, AchievementItem b) => AchievementItem.Compare(a, b);

    private Dictionary<string, AchievementItem> SheetOf(AchievementTabType type) =>
        type switch
        {
            AchievementTabType.MonthlyQuest => monthlyQuest,
            AchievementTabType.WeeklyQuest => weeklyQuest,
            AchievementTabType.DailyQuest => dailyQuest,
            AchievementTabType.Achievement => achievements,
            AchievementTabType.Challenge => challenges,
            _ => NoItems,
        };

    /// <summary>
    /// A key that an earlier sheet used is overwritten, so keys have to be unique across all five
    /// sheets.
    /// </summary>
    private void AddEnabled(Dictionary<string, AchievementItem> items)
    {
        foreach (var (key, item) in items)
            if (item.Enable)
                all[key] = item;
    }

    private void AddQuests(Dictionary<string, AchievementItem> quests, Dictionary<string, PropertyItem> ofQuests)
    {
        foreach (var quest in quests.Values)
            if (quest.Enable)
                AddProperty(quest, ofQuests);
        AddEnabled(quests);
    }

    private void AddProperty(AchievementItem item, Dictionary<string, PropertyItem> ofKind)
    {
        // BuildProperty runs once here; the same instance goes into both dictionaries and stays in
        // the item's own PropertyItems.
        properties[KeyOf(item.Id)] = ofKind[KeyOf(item.Id)] = item.BuildProperty();
        // An item whose metric has no row keeps its property but is tied to no metric, so
        // GetListAchievementWithMetric does not return it.
        if (!cacheMetrics.TryGetValue(item.MetricId, out var metric))
            return;
        metric.AddPropertyId(item.Id);
        metricIdToAchievementItems.GetOrAdd(metric.Id).Add(item);
    }

    private static string KeyOf(int id) => id.ToString(CultureInfo.InvariantCulture);

    /// <summary>When an item counts as done: gt from its number on.</summary>
    public enum ActRule
    {
        gt = 0,
    }

    /// <summary>An item's requirement, in the form that the achievement engine takes.</summary>
    public sealed class PropertyItem
    {
        public int id;
        public Cookie[] cookies = [];
        /// <summary>
        /// BuildProperty does not set this, so the items it builds use gt. An item with a count of
        /// 5 gets an activationValue of 5.
        /// </summary>
        public string activationRule = nameof(ActRule.gt);
        public int activationValue;
        public int initValue;
        public int metricId;

        public ActRule ActivationRule => activationRule.Parse<ActRule>();
    }

    public sealed class MetricItem
    {
        [JsonInclude]
        private int id;
        /// <summary>
        /// Not read from the tables: AddProperty fills it during OnMapValue, one entry for each
        /// enabled item with this metric.
        /// </summary>
        private readonly List<int> propertyIds = [];

        public int Id => id;

        /// <summary>The properties that track it.</summary>
        public int[] PropertyIds => [.. propertyIds];

        public void AddPropertyId(int propertyId) => propertyIds.Add(propertyId);
    }

    public sealed class QuestReward
    {
        [JsonInclude]
        private string rewardType1;

        [JsonInclude]
        private int rewardValue1,
            rewardQuantity1;

        /// <summary>
        /// The three arrays run in parallel with one entry each, and are built anew on each read.
        /// </summary>
        public ItemType[] ItemTypes => [rewardType1.ToItemType()];
        public int[] RewardValues => [rewardValue1];
        public int[] RewardQuantities => [rewardQuantity1];
    }
}
