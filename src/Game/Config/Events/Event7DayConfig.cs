/*
 * Turns the tables of the event, filled from JSON, into lists by day that callers can query.
 * OnMapValue has to run after the tables are filled and before any query by day: it joins quests
 * to their rewards and groups quests and deals under their day. Current and former quests go into
 * separate caches, so one query can give the current ones and another both. Chests and rewards are
 * read straight from their tables. Chests and deals hold only reward ids, which GetAllRewards can
 * turn into rewards.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The event of a hero's first seven days: quests that give points, chests that points open, and deals.</summary>
public sealed class Event7DayConfig : Config, IConfigVersion
{
    [JsonInclude]
    private Dictionary<string, ConfigVersion> info = [];

    [JsonInclude]
    private Dictionary<string, EventReward> rewards = [];

    [JsonInclude]
    private Dictionary<string, TreasureData> treasures = [];

    [JsonInclude]
    private Dictionary<string, EventDailyDeal> deals = [];

    [JsonInclude]
    private Dictionary<string, EventDependency> dependencies = [];

    /// <summary>No new week begins with these. A week that did keeps them.</summary>
    [JsonInclude]
    private Dictionary<string, EventDependency> formerDependencies = [];
    private readonly Dictionary<int, List<EventDailyDeal>> cacheOfDeal = [];
    private readonly Dictionary<int, List<EventData>> cache = [],
        cacheOfFormer = [];

    /// <summary>
    /// Run it once per instance: the lists are appended to and not cleared, so a second run would
    /// list quests and deals twice. Quests come first, and a missing reward throws there, which
    /// leaves the deals ungrouped.
    /// </summary>
    public void OnMapValue(string text)
    {
        AddQuests(dependencies, cache);
        AddQuests(formerDependencies, cacheOfFormer);
        foreach (var deal in deals.Values)
            cacheOfDeal.GetOrAdd(deal.Day).Add(deal);
    }

    /// <summary>
    /// Throws KeyNotFoundException when the table has no row under "a".
    /// </summary>
    public ConfigVersion ConfigVersion => info["a"];

    /// <summary>
    /// For a day with quests this is the cached list itself, so a caller that changes it changes
    /// what later callers get. A day without quests gives a new empty list.
    /// </summary>
    public List<EventData> GetEventsInDay(int day) => cache.GetValueOrDefault(day) ?? [];

    /// <summary>With the former quests, which a running week may still hold.</summary>
    public List<EventData> GetKnownEventsInDay(int day) => [.. GetEventsInDay(day), .. cacheOfFormer.GetValueOrDefault(day) ?? []];

    /// <summary>
    /// Current quests stand before the former ones in the searched list, so the current one wins
    /// when both tables use the same id on that day. Null when neither has it.
    /// </summary>
    public EventData? GetEventInDayByQuestId(int day, int questId) => GetKnownEventsInDay(day).Find(quest => quest.QuestId == questId);

    /// <summary>
    /// Hands out the cached list, not a copy, for a day that has deals.
    /// </summary>
    public List<EventDailyDeal> GetEventDeals(int day) => cacheOfDeal.GetValueOrDefault(day) ?? [];

    /// <summary>
    /// Searches by the row's key, which has to be the id as text. The order and repeats of the ids
    /// are kept, and an id without a row is left out: with rows "1" and "3", the ids 3, 2, 3 give
    /// the reward of row "3" twice.
    /// </summary>
    public List<EventReward> GetAllRewards(List<int> ids) =>
        [.. ids.Select(id => rewards.GetValueOrDefault($"{id}")).OfType<EventReward>()];

    public List<TreasureData> GetAllTreasure() => [.. treasures.Values];

    /// <summary>
    /// The first flagged chest in the order of the table, or null when none is flagged.
    /// </summary>
    public TreasureData? GetBigTreasure() => treasures.Values.FirstOrDefault(chest => chest.IsBigTreasure);

    /// <summary>
    /// The caller picks the cache, so both quest tables follow the same rules. The path is parsed
    /// here and stored in the EventData, so later readers do not parse it again.
    /// </summary>
    private void AddQuests(Dictionary<string, EventDependency> quests, Dictionary<int, List<EventData>> byDay)
    {
        foreach (var quest in quests.Values)
        {
            // Compares the Id field and not the row's key, and takes the last row when several
            // share an id. A quest without a reward stops the load, so EventData can count on
            // having one.
            var reward =
                rewards.Values.LastOrDefault(reward => reward.Id == quest.RewardId)
                ?? throw new NullReferenceException(
                    $"Not found reward at EventDependency with Day: {quest.Day}, RewardId: {quest.RewardId}"
                );
            byDay.GetOrAdd(quest.Day).Add(new(quest.Day, quest.QuestId, reward, quest.QuickPathName));
        }
    }

    public sealed class EventReward
    {
        [JsonInclude]
        private int id,
            exp,
            value,
            quantity;

        [JsonInclude]
        private string rewardType;

        public int Id => id;

        /// <summary>The points that are shown beside the quest.</summary>
        public int Exp => exp;
        public ItemType ItemType => rewardType.ToItemType();
        public int Value => value;
        public int Quantity => quantity;
    }

    /// <summary>A quest of one day, as the table writes it.</summary>
    public sealed class EventDependency
    {
        [JsonInclude]
        private int day,
            questId,
            rewardId;

        [JsonInclude]
        private string path;

        public int Day => day;

        /// <summary>The id of an <see cref="AchievementItem"/>.</summary>
        public int QuestId => questId;
        public int RewardId => rewardId;

        /// <summary>Where the quest can be done.</summary>
        public QuickPathName QuickPathName => path.Parse<QuickPathName>();
    }

    /// <summary>The same with its reward.</summary>
    public sealed class EventData(int day, int questId, EventReward eventReward, QuickPathName quickPathName)
    {
        public readonly int Day = day;
        public readonly int QuestId = questId;
        public readonly EventReward EventReward = eventReward;
        public readonly QuickPathName QuickPathName = quickPathName;
    }

    public sealed class TreasureData
    {
        [JsonInclude]
        private int point;

        [JsonInclude]
        private bool bigTreause;

        /// <summary>
        /// The empty default lets RewardIds return an empty list when a row leaves the rewards out;
        /// Split on null would throw.
        /// </summary>
        [JsonInclude]
        private string rewards = "",
            icon;

        /// <summary>The points that open the chest; also its id.</summary>
        public int Point => point;
        public bool IsBigTreasure => bigTreause;
        public string Icon => icon;

        /// <summary>
        /// Parsed anew on each read, so the caller owns the list, and a loop should keep the
        /// result. Empty parts are dropped, and a part that is no number is logged and skipped:
        /// "4;;x;7" gives 4 and 7 and one logged error.
        /// </summary>
        public List<int> RewardIds
        {
            get
            {
                var ids = new List<int>();
                foreach (var piece in rewards.Split(';', StringSplitOptions.RemoveEmptyEntries))
                {
                    if (int.TryParse(piece, out var id))
                        ids.Add(id);
                    else
                        Log.Error($"Error parse Reward => {rewards}", new FormatException($"\"{piece}\" is no number"));
                }
                return ids;
            }
        }
    }

    public sealed class EventDailyDeal
    {
        [JsonInclude]
        private int id,
            day,
            expBonus,
            soulPrice,
            hotDeal;

        [JsonInclude]
        private string bundleId = "",
            name;

        public int ID => id;
        public int Day => day;

        /// <summary>The ids of its rewards.</summary>
        public List<int> BundleId => [.. bundleId.SplitToIds()];

        /// <summary>Points of the event on top.</summary>
        public int ExpBonus => expBonus;
        public int SoulPrice => soulPrice;

        /// <summary>The discount, per cent.</summary>
        public int HotDeal => hotDeal;

        /// <summary>A term.</summary>
        public string Name => name;
    }
}
