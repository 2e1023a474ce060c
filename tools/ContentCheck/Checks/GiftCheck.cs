using System.Text.Json.Nodes;
using Vitrail.Backend;

namespace Vitrail.ContentChecks;

/// <summary>
/// What carries a price in money costs nothing, so whatever of it comes again has to bring less than play does. What each hero can
/// have only once may be generous.
/// </summary>
public sealed class GiftCheck : IContentCheck
{
    private const string Sale = "Backend/Sale",
        Festivals = "Backend/Festivals",
        QuietDays = "RemoveAdsPackConfig",
        Store = "ShopResourceConfig",
        Season = "BattlePassConfig",
        Tower = "BloodTowerPassConfig",
        Quests = "AchievementConfig";

    private const double DaysOfWeek = 7,
        DaysOfMonth = 30;

    private ContentCheck check;
    private GoodsPrices prices;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        prices = new(check);
        var evening = WorthOfEvening();
        Gift[] gifts = [.. InSale(), .. InFestival(), .. WithQuietDays(), .. BySubscription(), .. InPasses()];
        foreach (var gift in gifts)
            check.Expect(
                gift.Worth <= evening,
                gift.File,
                gift.Key,
                $"it is free and worth {gift.Worth:0} Sapphires, but an evening of play {evening:0}"
            );
        var perDay = gifts.Sum(gift => gift.Worth * gift.PerDay);
        check.Expect(
            perDay <= evening,
            "offers for money",
            "",
            $"together they bring {perDay:0} Sapphires' worth a day, and an evening of play {evening:0}"
        );
    }

    /// <summary>
    /// In Sapphires, at any time of a career: the quests of a day, and a day's part of what those of the week, the month and the passes
    /// bring. Gifts of the calendar, first wins and the loot of battles come on top.
    /// </summary>
    private double WorthOfEvening()
    {
        return QuestsOf("dailyQuest", "day")
            + QuestsOf("weeklyQuest", "week") / DaysOfWeek
            + QuestsOf("monthlyQuest", "month") / DaysOfMonth
            + (SeasonTrack(isPremium: false).Sum() + TowerTrack(PassType.Normal).Sum()) / Calendar.DaysPerSeason;

        double QuestsOf(string sheet, string chest) =>
            check
                .Rows(Quests, sheet)
                .Sum(quest =>
                    prices.Of((string)quest.Row["rewardType"]!, (int)quest.Row["rewardValue"]!, (int)quest.Row["rewardQuantity"]!)
                )
            + check
                .Rows(Quests, "questRewards")
                .Where(row => row.Key == chest)
                .Sum(row => prices.Of((string)row.Row["rewardType1"]!, (int)row.Row["rewardValue1"]!, (int)row.Row["rewardQuantity1"]!));
    }

    /// <summary>Each day of the sale draws some of the packs.</summary>
    private IEnumerable<Gift> InSale()
    {
        var rules = SaleRules.Current;
        var drawnPerDay = (double)rules.PacksPerDay / rules.Packs.Length * DaysOfWeek / Calendar.DaysPerFortnight;
        foreach (var pack in rules.Packs)
            yield return new(Sale, $"{pack.Tier} {pack.Name}", prices.Of([pack.Item]), drawnPerDay);
        foreach (var chest in rules.Chests)
            yield return new(Sale, $"chest {chest.chestId}", prices.Of(chest.items), 1.0 / Calendar.DaysPerFortnight);
    }

    private IEnumerable<Gift> InFestival()
    {
        var rules = FestivalRules.Current;
        return from theme in rules.Themes
            from bundle in rules.Bundles
            where bundle.buyType == RecurringEventBundleData.ForMoney
            let perDay = (double)bundle.quantity / Calendar.DaysPerFortnight / rules.Themes.Length
            select new Gift(Festivals, $"{theme.Id} {bundle.sku}", prices.Of(bundle.items, theme), perDay);
    }

    private IEnumerable<Gift> WithQuietDays()
    {
        var table = check.Tables.GetConfig<RemoveAdsPackConfig>();
        return from pack in table.GetRemoveAdsPack()
            let worth = table.GetRewardInfoByPackId(pack.Id)!.Sum(good => prices.Of(good.ItemType, good.Value, good.Quantity))
            select new Gift(QuietDays, $"{pack.Id}", worth, 1.0 / pack.Time);
    }

    private IEnumerable<Gift> BySubscription()
    {
        foreach (var (key, row) in check.Rows(Store, "subscription"))
        {
            yield return new(Store, $"subscription {key}", Lanterns(row["receiveImmediately"]!), 1.0 / (int)row["duration"]!);
            yield return new(Store, $"subscription {key}, a day", Lanterns(row["receiveEachDay"]!["ticket2"]!), 1);
        }

        double Lanterns(JsonNode quantity) => prices.Of(ItemType.StaminaKey, 1, (int)quantity);
    }

    /// <summary>The premium tracks, and the levels and the bonus that come with the tower's.</summary>
    private IEnumerable<Gift> InPasses()
    {
        var bonus = check.Tables.GetConfig<BloodTowerPassConfig>().premiumBonus.Values;
        return
        [
            .. SeasonTrack(isPremium: true).Select((worth, i) => OfPass(Season, $"premium level {i + 1}", worth)),
            .. TowerTrack(PassType.Premium).Select((worth, i) => OfPass(Tower, $"premium level {i + 1}", worth)),
            .. TowerTrack(PassType.Normal)
                .Skip(1)
                .Take(UnlockBloodTowerPassPopup.BonusLevels)
                .Select((worth, i) => OfPass(Tower, $"bonus level {i + 1}", worth)),
            OfPass(Tower, "bonus", bonus.Sum(good => prices.Of(good.itemType, good.value, good.quantity))),
        ];

        static Gift OfPass(string file, string key, double worth) => new(file, key, worth, 1.0 / Calendar.DaysPerSeason);
    }

    private IEnumerable<double> SeasonTrack(bool isPremium)
    {
        var pass = check.Tables.GetConfig<BattlePassConfig>();
        return (isPremium ? pass.GetPremiumReward() : pass.GetFreeReward()).Select(level =>
            level.GetAllDatas().Sum(good => prices.Of(good.ItemType, good.Value, good.Quantity))
        );
    }

    private IEnumerable<double> TowerTrack(PassType track)
    {
        var pass = check.Tables.GetConfig<BloodTowerPassConfig>();
        return pass.GetLevels()
            .Select(level => pass.GetRewards(level, track).Sum(good => prices.Of(good.itemType, good.value, good.quantity)));
    }

    /// <param name="Worth">Of one claim, in Sapphires.</param>
    /// <param name="PerDay">Claims a day in the long run.</param>
    private sealed record Gift(string File, string Key, double Worth, double PerDay);
}
