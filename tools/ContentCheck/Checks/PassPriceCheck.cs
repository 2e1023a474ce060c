/*
 * Weighs the prices of three kinds of pass against the worth of the rewards they unlock. Run fills
 * the shared fields check and prices and then hands each table to its own method, so those methods
 * can't be called before it. Each of them has a local Worth that values its own type of reward
 * through GoodsPrices, and passes price and worth on to ExpectFair. Whole tracks go through
 * ExpectTrack, which converts dollars first; prices of single levels go in as they are.
 */
namespace Vitrail.ContentChecks;

/// <summary>Bought levels and bought tracks of the passes bring at least what they cost, but levels no Sapphires for Sapphires.</summary>
public sealed class PassPriceCheck : IContentCheck
{
    private const string OfSeason = "BattlePassConfig",
        OfBloodTower = "BloodTowerPassConfig",
        OfHero = "GrowthPassConfig";

    /// <summary>Every player has the first level, so it cannot be bought.</summary>
    private const int LevelsAtStart = 1;

    private ContentCheck check;
    private GoodsPrices prices;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        prices = new(check);
        CheckSeason(check.Tables.GetConfig<BattlePassConfig>());
        CheckBloodTower(check.Tables.GetConfig<BloodTowerPassConfig>());
        CheckHero(check.Tables.GetConfig<GrowthPassConfig>());
    }

    private void CheckSeason(BattlePassConfig pass)
    {
        // With a MaxLevel of 3 this holds 1, 2 and 3: levels 2 and 3 are checked as bought levels,
        // while the premium track below is summed over all three.
        var levels = Enumerable.Range(1, pass.MaxLevel).ToList();
        foreach (var level in levels.Skip(LevelsAtStart))
        {
            // Only the free reward counts, so the price has to hold without help from the premium
            // track.
            prices.ExpectFair(BattlePassUtils.BUY_LEVEL_PRICE, Worth(pass.FindFreeReward(level)), OfSeason, $"bought level {level}");
            // Here both tracks are joined, because Sapphires on either one would pay back part of
            // the price.
            var goods = pass.FindFreeReward(level)!.GetAllDatas().Concat(pass.FindPremiumReward(level)!.GetAllDatas());
            ExpectNoSapphires(goods.Select(data => data.ItemType), OfSeason, level);
        }
        ExpectTrack(BattlePassUtils.PACK_PREMIUM_PRICE, levels.Sum(level => Worth(pass.FindPremiumReward(level))), OfSeason, "premium");

        double Worth(BattlePassReward? reward) => reward!.GetAllDatas().Sum(data => prices.Of(data.ItemType, data.Value, data.Quantity));
    }

    private void CheckBloodTower(BloodTowerPassConfig pass)
    {
        // Skip goes by position, so this relies on GetLevels putting the first level first.
        foreach (var level in pass.GetLevels().Skip(LevelsAtStart))
        {
            prices.ExpectFair(
                BuyLevelBloodTowerPassPopup.BUY_LEVEL_PRICE,
                Worth(pass.GetRewards(level, PassType.Normal)),
                OfBloodTower,
                $"bought level {level}"
            );
            var goods = Enum.GetValues<PassType>().SelectMany(track => pass.GetRewards(level, track));
            ExpectNoSapphires(goods.Select(reward => reward.itemType.ToItemType()), OfBloodTower, level);
        }
        // If an offer brought 10 levels, a pass of 20 would be accepted and one of 19 reported.
        check.Expect(
            pass.GetLevels().Count >= 2 * UnlockBloodTowerPassPopup.BonusLevels,
            OfBloodTower,
            "free, premium",
            "the levels that come with an offer leave less than half of the pass to play for"
        );
        // Each offer is held against this one sum, so the dearest must be worth its price on the
        // premium track alone.
        var premium = Worth(pass.GetRewards(PassType.Premium));
        foreach (var offer in Enum.GetNames<PassType>())
            ExpectTrack(pass.GetPrice(offer)!.price, premium, OfBloodTower, offer);
        // At the last level, which leaves none to add, the second offer brings only these on top of the first.
        ExpectTrack(
            pass.GetPrice(nameof(PassType.Premium))!.price - pass.GetPrice(nameof(PassType.Normal))!.price,
            Worth([.. pass.premiumBonus.Values]),
            OfBloodTower,
            "gifts"
        );

        double Worth(List<PassRewardInfo> rewards) => rewards.Sum(reward => prices.Of(reward.itemType, reward.value, reward.quantity));
    }

    private void CheckHero(GrowthPassConfig pass)
    {
        // The tiers are 0, 1 and 2, and both tracks of a tier have to earn their own price from
        // their own rewards.
        for (var tier = 0; tier < 3; tier++)
        {
            var levels = LevelPassUtils.Levels(tier, check.Tables);
            ExpectTrack(
                pass.GetPrice(tier, normal: true).price,
                levels.Sum(level => Worth(pass.GetRewardNormal(level))),
                OfHero,
                $"Normal{tier}"
            );
            ExpectTrack(
                pass.GetPrice(tier, normal: false).price,
                levels.Sum(level => Worth(pass.GetRewardPremium(level))),
                OfHero,
                $"Premium{tier}"
            );
        }

        double Worth(GrowthPassConfig.Reward reward) => prices.Of(reward.rewardType, reward.value, reward.quantity);
    }

    /// <summary>
    /// Sapphires are ItemType.Soul in the tables; a single such reward among the goods is enough
    /// for a fault.
    /// </summary>
    private void ExpectNoSapphires(IEnumerable<ItemType> goods, string file, int level) =>
        check.Expect(!goods.Contains(ItemType.Soul), file, $"bought level {level}", "it is sold for Sapphires and pays some back");

    /// <summary>
    /// Money names the currency that Convert starts from; without this step a dollar price would be
    /// compared with a worth in another measure.
    /// </summary>
    private void ExpectTrack(double dollars, double worth, string file, string key) =>
        prices.ExpectFair(prices.Convert(dollars, nameof(ShopItemType.Money)), worth, file, key);
}
