namespace Vitrail.Tables;

/// <summary>The board of free rewards. Each tier is worth a number of Sapphires, regardless of its content.</summary>
public sealed class AdsFreeRewardTables : ITableGenerator
{
    private const int Levels = 10;
    private const int FirstMilestone = 1;

    /// <summary>Hours until a step holds something new. The first has no wait, the others a short one.</summary>
    private static readonly int[] HoursOfSteps = [4, 1, 1, 2, 2, 4, 4, 8];

    /// <summary>Tier 1 is the best: the screens draw it in the colour of the highest rarity.</summary>
    private static readonly double[] WorthOfTiers = [150, 60, 25, 10, 4];

    /// <summary>How often the tiers come on the first level and on the last.</summary>
    private static readonly int[] FirstRates = [0, 10, 90, 300, 600], LastRates = [40, 160, 350, 300, 150];

    private static readonly ShopItem[] Prizes =
    [
        ShopItems.Blood(1), ShopItems.Soul(1), ShopItems.StaminaKey(1), ShopItems.Nectar(1), ShopItems.Catalyst(1), ShopItems.ResurrectPotion(1),
        ShopItems.HealthPotion(2, 1), ShopItems.VantleTicket(1), ShopItems.GoldenCard(1), ShopItems.WingToken(1), ShopItems.Oculus(1),
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ("IAAConfig", new
        {
            freeRewards = HoursOfSteps.Index().ToDictionary(step => $"{step.Index + 1}", step => new
            {
                step = step.Index + 1,
                intervalInSeconds = step.Item * 3600,
                currency = step.Index == 0 ? ResourcesType.Free : ResourcesType.Ads,
            }),
            rewardInfos = WorthOfTiers.Index().SelectMany(tier => RewardsOf(tier.Index + 1, tier.Item)).ToDictionary(reward => reward.Key, reward => reward.Row),
            rewardPools = Enumerable.Range(1, Levels).ToDictionary(level => $"{level}", level => new
            {
                level,
                pointToNextLevel = 10 + 5 * (level - 1),
                tier1 = Rate(0, level),
                tier2 = Rate(1, level),
                tier3 = Rate(2, level),
                tier4 = Rate(3, level),
                tier5 = Rate(4, level),
                milestoneId = FirstMilestone + level - 1,
            }),
            milestones = Enumerable.Range(1, Levels).ToDictionary(level => $"{FirstMilestone + level - 1}", level =>
            {
                var good = level % 2 == 1 ? ShopItems.VantleTicket(1 + level / 2) : ShopItems.GoldenCard(level / 2);
                return new { milestoneId = FirstMilestone + level - 1, rewardType = good.Type, value = good.Value, quantity = good.Quantity };
            }),
        });
    }

    private static int Rate(int tier, int level) => FirstRates[tier] + (LastRates[tier] - FirstRates[tier]) * (level - 1) / (Levels - 1);

    /// <summary>As much of everything as the tier is worth; what costs more than that isn't in it.</summary>
    private static IEnumerable<(string Key, object Row)> RewardsOf(int tier, double worth)
    {
        foreach (var (i, prize) in Prizes.Index())
        {
            if (prize.Soul > worth) continue;
            var id = tier * 100 + i + 1;
            yield return ($"{id}", new { tierId = tier, rewardId = id, rewardType = prize.Type, value = prize.Value, quantity = ProgressionCurve.Round(worth / prize.Soul), weight = 10 });
        }
    }
}
