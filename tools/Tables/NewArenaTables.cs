/*
 * Builds the single table of the arena from short lists and the Ladder, which holds each rank with
 * its tiers from lowest to highest. A step's index on the Ladder decides both the points it needs
 * and the size of its season, tier and daily rewards. Rewards are collected in one RewardList, and
 * the other sections refer to them by id.
 */
namespace Vitrail.Tables;

/// <summary>The arena: ranks and their rewards, quests, the coin shop and the price of arena tags.</summary>
public sealed class NewArenaTables : ITableGenerator
{
    /// <summary>
    /// Also turns a step into its rank, by division in PointsOf, so each rank below the last must
    /// have exactly this many tiers.
    /// </summary>
    private const int Tiers = 5;

    /// <summary>A win against a middling rival brings 20 points.</summary>
    private const int FirstPoints = 100, PointsOfTier = 60, MorePointsForEachRank = 20;

    /// <summary>Arena tags that can be bought for souls in a day, and their prices.</summary>
    private static readonly int[] TokenPrices = [20, 30, 40, 60, 80];

    /// <summary>
    /// The position gives the id, counted from 1, so a quest put in the middle renumbers those
    /// after it.
    /// </summary>
    private static readonly (ArenaQuestType Type, ArenaOpponentMode Mode, int Count, int Laurels)[] Quests =
    [
        (ArenaQuestType.Fighting, ArenaOpponentMode.All, 3, 10),
        (ArenaQuestType.Fighting, ArenaOpponentMode.All, 6, 15),
        (ArenaQuestType.Fighting, ArenaOpponentMode.Hard, 2, 15),
        (ArenaQuestType.Win, ArenaOpponentMode.All, 1, 10),
        (ArenaQuestType.Win, ArenaOpponentMode.All, 4, 20),
        (ArenaQuestType.WinStreak, ArenaOpponentMode.All, 3, 20),
    ];

    /// <summary>
    /// Ids come from the position here too, so new goods belong at the end if the old ids are to
    /// stay.
    /// </summary>
    private static readonly (ShopItem Good, int Limit)[] ShopRows =
    [
        (ShopItems.Soul(20), 10),
        (ShopItems.VantleTicket(1), 10),
        (ShopItems.GoldenCard(1), 10),
        (ShopItems.WingToken(1), 5),
        (ShopItems.Oculus(1), 5),
        (ShopItems.Catalyst(5), 10),
        (ShopItems.Essence(Rarity.Magic, 10), 10),
        (ShopItems.Piece(Rarity.Rare), 2),
        (ShopItems.Pet(Rarity.Uncommon), 1),
    ];

    /// <summary>The last rank has but one tier.</summary>
    private static readonly (ArenaRankName Rank, int Tier)[] Ladder =
    [
        .. from rank in Enum.GetValues<ArenaRankName>()
           from tier in Enumerable.Range(1, Tiers)
           where rank < ArenaRankName.GrandChampion || tier == Tiers
           select (rank, tier),
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // A new list for each run. Everything that asks it for ids must be built before its Rows
        // are read for the table below, or the table would refer to rewards it lacks.
        var rewards = new RewardList();
        // Step 0 brings 50 coins, 50 souls and one card; step 5, the first tier of the second
        // rank, brings 175, 100 and two.
        var seasons = Rewards(step => [ArenaCoin(50 + 25 * step), ShopItems.Soul(50 + 10 * step), ShopItems.GoldenCard(1 + step / 5)]);
        var tiers = Rewards(step => [ArenaCoin(10 + 5 * step), ShopItems.Soul(5 + step)]);
        // No blood: late heroes need a hundred times more of it than beginners, who climb as high.
        var daily = Rewards(step => [ArenaCoin(5 + 2 * step), ShopItems.Soul(5 + step)]);
        var quests = Quests.Index().ToDictionary(quest => $"{quest.Index + 1}", quest => new
        {
            id = quest.Index + 1,
            enable = true,
            questType = quest.Item.Type,
            mode = quest.Item.Mode,
            count = quest.Item.Count,
            rewards = rewards.IdsOf(ArenaCoin(quest.Item.Laurels)),
        });
        // The cost follows the worth of the good in souls, and goods worth less than one count as
        // one.
        var items = ShopRows.Index().ToDictionary(item => $"{item.Index + 1}", item => new
        {
            id = item.Index + 1,
            enable = true,
            reward = rewards.IdOf(item.Item.Good),
            limit = item.Item.Limit,
            cost = ProgressionCurve.Round(Math.Max(1, item.Item.Good.Soul)),
        });
        // The daily limit of tags is the number of prices, so a longer TokenPrices raises both.
        // Points run 0, 100, 160 and on by 60 up to 340 at step 5; the next step adds 80, for 420.
        yield return ("NewArenaConfig", new
        {
            rewards = rewards.Rows((id, itemType, value, quantity) => new { id, itemType, value, quantity }),
            quests,
            items,
            commons = new { buyLimitedTicket = new { value = TokenPrices.Length }, maxStoreTicket = new { value = 20 } },
            ticketPrice = TokenPrices.Index().ToDictionary(price => $"{price.Index + 1}", price => new { price = price.Item }),
            seasons,
            tiers,
            daily,
            points = Ladder.Index().ToDictionary(row => KeyOf(row.Item), row => new { rank = row.Item.Rank, tier = row.Item.Tier, point = PointsOf(row.Index) }),
        });

        // Index and key come from the same Ladder row, so the amounts grow with the climb.
        Dictionary<string, object> Rewards(Func<int, ShopItem[]> ofStep) =>
            Ladder.Index().ToDictionary(row => KeyOf(row.Item), row => (object)new { rank = row.Item.Rank, tier = row.Item.Tier, rewards = rewards.IdsOf(ofStep(row.Index)) });
    }

    /// <summary>
    /// Seasons, tiers, daily rewards and points all use this key, so a step is found under the same
    /// name in each.
    /// </summary>
    private static string KeyOf((ArenaRankName Rank, int Tier) step) => $"{step.Rank}_{step.Tier}";

    /// <summary>All players start at the first tier; each rank needs slightly more points per tier than the one below.</summary>
    private static int PointsOf(int step) => step == 0 ? 0 : FirstPoints + Enumerable.Range(1, step - 1).Sum(below => PointsOfTier + MorePointsForEachRank * (below / Tiers));

    private static ShopItem ArenaCoin(int quantity) => new(ItemType.ArenaCoin, 1, quantity, quantity);
}
