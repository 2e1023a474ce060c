/*
 * Prepares the arena tables for lookup by reward id and by rank and tier. OnMapValue builds these
 * caches and must run before GetArenaReward, GetArenaPoint or GetReward. Rank and tier are joined
 * into one text key by KeyOf, both when filling and when reading. Quests, shop items, ticket
 * prices and limits are read from their tables on each call.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The arena's rewards, costs and shop. Seasons, points and tickets are managed by the server.</summary>
public sealed class NewArenaConfig : Config
{
    /// <summary>
    /// The tier under which the points of GrandChampion are looked up, whatever tier the caller
    /// passes: tier 2 of that rank still reads "GrandChampion_5".
    /// </summary>
    private const int MaxTier = 5;

    [JsonInclude]
    private Dictionary<string, ArenaBasicReward> rewards = [];

    [JsonInclude]
    private Dictionary<string, ArenaQuest> quests = [];

    [JsonInclude]
    private Dictionary<string, ArenaItem> items = [];

    [JsonInclude]
    private Dictionary<string, Common> commons = [];

    [JsonInclude]
    private Dictionary<string, PriceInfo> ticketPrice = [];

    [JsonInclude]
    private Dictionary<string, ArenaReward> seasons = [],
        tiers = [],
        daily = [];

    [JsonInclude]
    private Dictionary<string, ArenaPoint> points = [];
    private readonly Dictionary<int, ArenaBasicReward> cacheOfRewards = [];

    /// <summary>By the number of the <see cref="ArenaRewardType"/>, then by rank and tier.</summary>
    private Dictionary<string, ArenaReward>[] cacheOfArenaReward = [];
    private readonly Dictionary<string, ArenaPoint> cacheOfArenaPoint = [];

    public void OnMapValue(string text)
    {
        foreach (var reward in rewards.Values)
            cacheOfRewards[reward.id] = reward;
        // The order must match the numbers of ArenaRewardType, since GetArenaReward uses the type
        // as index: 0 reads seasons, 1 tiers, 2 daily.
        cacheOfArenaReward = [ByRank(seasons), ByRank(tiers), ByRank(daily)];
        // A later row with the same rank and tier replaces the earlier one here, while ByRank
        // throws on such a pair.
        foreach (var row in points.Values)
            cacheOfArenaPoint[KeyOf(row.RankName, row.tier)] = row;
    }

    /// <summary>
    /// Uses the tier as given, for the last rank too. Throws when the table of that type has no row
    /// for the pair.
    /// </summary>
    public ArenaReward GetArenaReward(ArenaRewardType type, ArenaRankName rank, int tier) =>
        cacheOfArenaReward[(int)type][KeyOf(rank, tier)];

    /// <summary>The last rank has but one tier.</summary>
    public ArenaPoint GetArenaPoint(ArenaRankName rank, int tier) =>
        cacheOfArenaPoint[KeyOf(rank, rank == ArenaRankName.GrandChampion ? MaxTier : tier)];

    /// <summary>
    /// Resolves the ids held in the rewards arrays; an unknown id throws KeyNotFoundException.
    /// </summary>
    public ArenaBasicReward GetReward(int id) => cacheOfRewards[id];

    /// <summary>
    /// A new list on each call, with the disabled rows left out; TotalQuest works the same way.
    /// </summary>
    public List<ArenaItem> TotalItems() => [.. items.Values.Where(item => item.enable)];

    public List<ArenaQuest> TotalQuest() => [.. quests.Values.Where(quest => quest.enable)];

    /// <summary>Of the n-th purchase, from 1.</summary>
    public int GetPriceBuyTicketAtEntry(int purchase) => ticketPrice[$"{Math.Min(purchase, GetBuyLimitedTicket())}"].price;

    /// <summary>
    /// Also caps the price lookup: with a limit of 5, the eighth purchase costs what row "5" says.
    /// The price table therefore needs a row for each number from 1 up to this limit.
    /// </summary>
    public int GetBuyLimitedTicket() => commons["buyLimitedTicket"].value;

    public int GetTicketMaxStore() => commons["maxStoreTicket"].value;

    /// <summary>
    /// Add throws on a second row for the same rank and tier, so a duplicate stops the load.
    /// </summary>
    private static Dictionary<string, ArenaReward> ByRank(Dictionary<string, ArenaReward> rows)
    {
        var byRank = new Dictionary<string, ArenaReward>();
        foreach (var row in rows.Values)
            byRank.Add(KeyOf(row.RankName, row.tier), row);
        return byRank;
    }

    /// <summary>
    /// The rank is written by its enum name, as in "GrandChampion_5".
    /// </summary>
    private static string KeyOf(ArenaRankName rank, int tier) => $"{rank}_{tier}";

    public sealed class ArenaBasicReward
    {
        public int id;
        public string itemType;
        public int value;
        public int quantity;

        public ItemType ItemType => itemType.ToItemType();
    }

    public sealed class ArenaPoint
    {
        public string rank;
        public int tier;

        /// <summary>Points at which the tier begins.</summary>
        public int point;

        public ArenaRankName RankName => rank.Parse<ArenaRankName>();
    }

    public sealed class ArenaReward
    {
        public string rank;
        public int tier;

        /// <summary>Ids of rewards.</summary>
        public int[] rewards = [];

        public ArenaRankName RankName => rank.Parse<ArenaRankName>();
    }

    public sealed class ArenaQuest
    {
        public int id;
        public bool enable;
        public string questType;

        /// <summary>The opponents whose duels count.</summary>
        public string mode;
        public int count;
        public int[] rewards = [];

        /// <summary>
        /// Parsed from the text on each read, like Mode, so a bad value shows up when the quest is
        /// used and not at load.
        /// </summary>
        public ArenaQuestType QuestType => questType.Parse<ArenaQuestType>();
        public ArenaOpponentMode Mode => mode.Parse<ArenaOpponentMode>();
    }

    public sealed class ArenaItem
    {
        public int id;
        public bool enable;
        public int reward;

        /// <summary>Purchases in a season.</summary>
        public int limit;

        /// <summary>In arena coins.</summary>
        public int cost;
    }

    public sealed class Common
    {
        public int value;
    }

    public sealed class PriceInfo
    {
        public int price;
    }
}
