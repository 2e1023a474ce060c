using Vitrail.Backend;

namespace Vitrail.ContentChecks;

/// <summary>Each rank of the arena can be reached and pays, and what is bought there has a price.</summary>
public sealed class NewArenaCheck : IContentCheck
{
    private const string File = "NewArenaConfig";
    private const string RulesFile = "Backend/Arena";
    private const int Tiers = 5;

    private ContentCheck check;
    private NewArenaConfig arena;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        arena = check.Tables.GetConfig<NewArenaConfig>();
        var last = -1;
        foreach (var rank in Enum.GetValues<ArenaRankName>())
            for (var tier = rank == ArenaRankName.GrandChampion ? Tiers : 1; tier <= Tiers; tier++)
                check.Try(File, $"{rank}_{tier}", () => last = CheckStep(rank, tier, last));

        foreach (var quest in arena.TotalQuest())
            ExpectRewards(quest.rewards, $"quest {quest.id}");
        check.Expect(
            arena.TotalQuest().DistinctBy(quest => quest.rewards.Length).Count() == 1,
            File,
            "quests",
            "their rows have room for as many rewards as the first one"
        );
        foreach (var item in arena.TotalItems())
        {
            ExpectRewards([item.reward], $"item {item.id}");
            check.Expect(item is { cost: > 0, limit: > 0 }, File, $"item {item.id}", "it needs a price and a limit");
        }
        check.Try(
            File,
            "ticketPrice",
            () => PriceCheck.Expect(check, File, "ticketPrice", arena.GetBuyLimitedTicket(), arena.GetPriceBuyTicketAtEntry)
        );
        check.Try(File, "commons", () => arena.GetTicketMaxStore());
        check.Try(RulesFile, "", () => CheckRules(ArenaRules.Current));
    }

    private void CheckRules(ArenaRules rules)
    {
        check.Expect(
            rules.Opponents.Length > 0 && rules.Opponents.All(offer => offer is { Points: > 0, Power: > 0 }),
            RulesFile,
            "Opponents",
            "each needs points and a share of the player's power"
        );
        var lastPlace = 0;
        foreach (var band in rules.RankingRewards)
        {
            var key = $"band {band.id}";
            check.Expect(band.minRank == lastPlace + 1 && band.maxRank >= band.minRank, RulesFile, key, "it has to follow the band before");
            lastPlace = band.maxRank;
            foreach (var line in band.items.Where(line => line.type != nameof(ItemType.ArenaCoin)))
                RewardCheck.Expect(check, RulesFile, key, line.type ?? "", line.variant);
        }
        check.Expect(lastPlace >= ArenaRanking.MAXIMUM_INDEX, RulesFile, "RankingRewards", "every place of the leaderboard needs a band");
    }

    private int CheckStep(ArenaRankName rank, int tier, int last)
    {
        foreach (var type in Enum.GetValues<ArenaRewardType>())
            ExpectRewards(arena.GetArenaReward(type, rank, tier).rewards, $"{type} {rank}_{tier}");
        var points = arena.GetArenaPoint(rank, tier).point;
        check.Expect(points > last, File, $"points {rank}_{tier}", "it has to ask for more than the step below");
        return points;
    }

    private void ExpectRewards(int[] ids, string key)
    {
        check.Expect(ids.Length > 0, File, key, "it pays nothing");
        foreach (var id in ids)
            check.Try(
                File,
                key,
                () =>
                {
                    var reward = arena.GetReward(id);
                    if (reward.ItemType != ItemType.ArenaCoin)
                        RewardCheck.ExpectPrize(check, File, key, reward.itemType, reward.value);
                }
            );
    }
}
