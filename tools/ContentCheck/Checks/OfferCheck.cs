/*
 * Weighs prices against the worth of what they buy, over the shop tables, the arena, the festivals
 * and the sale. Run creates a GoodsPrices and calls one method per kind of offer. These mostly
 * follow one path: bring the price to a common measure with prices.Convert, value the goods with
 * prices.Of, directly or through Worth and WorthOfBundled, and pass both to ExpectFair. Where an
 * offer advertises a saving, ExpectTrueDiscount tests it with the same two amounts. Methods that
 * compare an offer with its own parts, as for costumes and heroes, use the listed prices without
 * converting them.
 */
using System.Text.Json.Nodes;
using Vitrail.Backend;
using Vitrail.Tables;

namespace Vitrail.ContentChecks;

/// <summary>No offer, bundle or exchange costs more than its goods one by one, and every discount is true.</summary>
public sealed class OfferCheck : IContentCheck
{
    /// <summary>
    /// Several of these names select the table for check.Rows and also mark the place in a fault,
    /// so a changed spelling alters what is read, not only what is reported.
    /// </summary>
    private const string Bundles = "PackConfig",
        Caravan = "ShopVendorConfig",
        Deals = "DailyDealConfig",
        FirstWeek = "Event7DayConfig",
        Arena = "NewArenaConfig",
        Store = "ShopResourceConfig",
        QuietDays = "RemoveAdsPackConfig",
        Costumes = "CostumeConfig",
        Festivals = "Backend/Festivals";

    /// <summary>
    /// Bounds for CheckPieces: the node on the first map before which no battle is counted, and the
    /// number of battles whose Blood may at most be asked for a piece.
    /// </summary>
    private const int FirstNodeOfCaravan = 12,
        BattlesForFoundPiece = 12;

    private ContentCheck check;
    /// <summary>
    /// Made from check in Run, so it has to be replaced together with it; the checks below rely on
    /// both.
    /// </summary>
    private GoodsPrices prices;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        prices = new(check);
        CheckBundles();
        CheckSapphirePacks();
        CheckCaravan();
        CheckDeals();
        CheckArena();
        CheckHeroes();
        CheckCostumes();
        CheckSubscriptions();
        CheckRevival();
        CheckLanterns();
        // The rules are fetched inside the lambda, so a failure while reading Current falls within
        // Try just as one in the check itself does.
        check.Try(Festivals, "", () => CheckFestivals(FestivalRules.Current));
        check.Try("Backend/Sale", "", () => CheckSale(SaleRules.Current));
    }

    /// <summary>
    /// Adds up the worth of the reward rows by bundle id and compares it with the price. Free and
    /// video bundles are skipped, as they take no payment.
    /// </summary>
    private void CheckBundles()
    {
        // A lookup gives an empty sequence for an unknown id, so a paid bundle without rewards is
        // weighed as worth 0 instead of throwing.
        var contents = check.Rows(Bundles, "rewards").ToLookup(row => (int)row.Row["bundleId"]!, row => WorthOfBundled(row.Row));
        foreach (var bundle in check.Tables.GetConfig<PackConfig>().GetAllProductBundle())
            if (bundle.ShopType is not (ShopItemType.Free or ShopItemType.Ad))
                prices.ExpectFair(
                    prices.Convert(bundle.Price, $"{bundle.ShopType}"),
                    contents[bundle.Id].Sum(),
                    Bundles,
                    $"bundle {bundle.Id}"
                );

        // The same comparison for another table, whose prices are in money throughout, so no shop
        // type is consulted.
        contents = check.Rows(QuietDays, "rewards").ToLookup(row => (int)row.Row["bundleId"]!, row => WorthOfBundled(row.Row));
        foreach (var pack in check.Tables.GetConfig<RemoveAdsPackConfig>().GetRemoveAdsPack())
            prices.ExpectFair(prices.Convert(pack.Price, nameof(ShopItemType.Money)), contents[pack.Id].Sum(), QuietDays, $"{pack.Id}");
    }

    /// <summary>
    /// A larger pack must give at least as many Sapphires per unit of money as the next smaller
    /// one. 100 for 1 and then 550 for 5 is fine, as 110 is above 100; 450 for 5 would be a fault.
    /// </summary>
    private void CheckSapphirePacks()
    {
        var packs = check
            .Tables.GetConfig<PackConfig>()
            .GetAllProductBundleBy(PackCategory.Soul)
            .Where(bundle => bundle.ShopType == ShopItemType.Money)
            .OrderBy(bundle => bundle.Price)
            .Select(bundle => (bundle.Id, PerDollar: GoodsPrices.QuantityIn(bundle, check) / bundle.Price))
            .ToList();
        // Pairs each pack with its successor by price. Neighbours suffice, because the order
        // carries over from pair to pair; a single pack forms no pair.
        foreach (var (smaller, larger) in packs.Zip(packs.Skip(1)))
            check.Expect(larger.PerDollar >= smaller.PerDollar, Bundles, $"bundle {larger.Id}", "a smaller pack has cheaper Sapphires");
    }

    private void CheckCaravan()
    {
        // Rows without a price are left out before conversion, which would otherwise cast a
        // missing value.
        foreach (var sheet in check.Tables.GetConfig<ShopVendorConfig>().GetAllShopVendorProductInfos().Keys)
        foreach (var (key, row) in check.Rows(Caravan, sheet).Where(row => row.Row["price"] != null))
        {
            var price = prices.Convert((double)row["price"]!, Text(row, "currency"));
            prices.ExpectFair(price, Worth(row, "itemType", "value"), Caravan, $"{sheet} {key}");
        }
        foreach (var step in check.Tables.GetConfig<ShopVendorConfig>().GetShopVendorItemUnlockInfos())
            CheckPieces(step.DungeonId, step.ItemSheet);
    }

    /// <summary>Every third battle leaves a piece of its quarter's rarity behind.</summary>
    private void CheckPieces(DungeonId place, string sheet)
    {
        // A sheet may belong to a place that lies before the caravan opens, so the later of the
        // two battles counts: with the opening at battle 12 and the place at battle 7, income is
        // reckoned from 12.
        var opening = ProgressionCurve.Battle(Difficulty.Normal, WorldMapUtils.MAP_START, FirstNodeOfCaravan);
        var battle = Math.Max(opening, ProgressionCurve.Battle(place.Difficulty, place.MapId, place.NodeId));
        var found = DungeonTables.FindOf(place.Difficulty, place.MapId);
        // Limited to random equipment sold for Blood. A piece rarer than those found at this place
        // may cost anything; otherwise its price must not exceed the Blood of BattlesForFoundPiece
        // battles.
        foreach (var good in check.Tables.GetConfig<ShopVendorConfig>().GetListShopVendorProductInfos(sheet))
            if (good is { ItemType: ItemType.RandomEquipment, ResourcesType: ResourcesType.Blood })
                check.Expect(
                    check.Tables.GetConfig<RewardConfig>().GetEquipmentRewardInfo(good.Value)!.Rarity > found
                        || good.Price <= ProgressionCurve.Blood(battle, BattlesForFoundPiece),
                    Caravan,
                    $"{sheet} {good.ProductId}",
                    $"it takes the Blood of more than {BattlesForFoundPiece} battles, which leave several such pieces behind"
                );
    }

    private void CheckDeals()
    {
        foreach (var (key, row) in check.Rows(Deals, "season1"))
            ExpectDeal(
                prices.Convert((double)row["price"]!, Text(row, "currency")),
                Worth(row, "itemtype", "itemid"),
                (int)row["sale"]!,
                Deals,
                key
            );
        // Values the rewards by row key first, because a deal names its goods only by those keys.
        var rewards = check.Rows(FirstWeek, "rewards").ToDictionary(row => row.Key, row => Worth(row.Row, "rewardType", "value"));
        // The price is already in Sapphires and is not converted. A deal with bundleId "3;4" is
        // worth rewards 3 and 4 together; an id without a reward row throws.
        foreach (var (key, row) in check.Rows(FirstWeek, "deals"))
            ExpectDeal(
                (double)row["soulPrice"]!,
                Text(row, "bundleId").Split(';').Sum(id => rewards[id]),
                (int)row["hotDeal"]!,
                FirstWeek,
                $"deal {key}"
            );
    }

    private void ExpectDeal(double price, double worth, int saving, string file, string key)
    {
        prices.ExpectFair(price, worth, file, key);
        prices.ExpectTrueDiscount(saving, price, worth, file, key);
    }

    /// <summary>Laurels buy Sapphires too, so nothing may take more Laurels than its price in Sapphires would.</summary>
    private void CheckArena()
    {
        // Rewards that are Laurels themselves are dropped, so an item that hands out Laurels would
        // fail at the lookup below.
        var rewards = check
            .Rows(Arena, "rewards")
            .Where(row => Text(row.Row, "itemType") != nameof(ItemType.ArenaCoin))
            .ToDictionary(row => row.Key, row => (Type: Text(row.Row, "itemType"), Worth: Worth(row.Row, "itemType", "value")));
        // The reward reference is turned into a string by interpolation, which works for a number
        // as well as for text, while Text would need a string.
        var goods = check
            .Rows(Arena, "items")
            .Select(row => (row.Key, Cost: (double)row.Row["cost"]!, Good: rewards[$"{row.Row["reward"]}"]));
        // Takes the dearest Sapphire offer as the rate. If 100 Laurels buy a worth of 50, the rate
        // is 2, and an item for 300 Laurels must be worth at least 150. At least one Sapphire item
        // must exist, or Max throws.
        var laurelsPerSapphire = goods.Where(item => item.Good.Type == nameof(ItemType.Soul)).Max(item => item.Cost / item.Good.Worth);
        foreach (var (key, cost, good) in goods)
            prices.ExpectFair(cost / laurelsPerSapphire, good.Worth, Arena, $"item {key}");
    }

    /// <summary>A bundle stays on offer while one of its heroes is missing, so it may not cost more than any of them alone.</summary>
    private void CheckHeroes()
    {
        var packs = check
            .Rows(Store, "packItem")
            .Select(row => (row.Key, Heroes: Text(row.Row, "pack").Split(';'), Price: (double)row.Row["realPrice"]!, Row: row.Row))
            .ToList();
        foreach (var pack in packs.Where(pack => pack.Heroes.Length > 1))
        {
            // Finds for each hero the cheapest pack that holds only this hero. A hero that is
            // never sold alone leaves Min without values, which throws.
            var singles = pack
                .Heroes.Select(hero => packs.Where(other => other.Heroes.SequenceEqual([hero])).Min(other => other.Price))
                .ToList();
            // The price is held against the cheapest single, the discount against their sum: with
            // singles at 5 and 8 the bundle may cost 5 at most, and its saving is reckoned from
            // 13.
            check.Expect(pack.Price <= singles.Min(), Store, pack.Key, "its last hero is cheaper alone");
            prices.ExpectTrueDiscount((double)pack.Row["discount"]!, pack.Price, singles.Sum(), Store, pack.Key);
        }
    }

    private void CheckCostumes()
    {
        var costumes = check.Tables.GetConfig<CostumeConfig>();
        // Only packs with a positive SetId have a set price that can be compared.
        foreach (var pack in costumes.GetAllPack().Where(pack => pack.SetId > 0))
        {
            var (set, single) = (costumes.GetSet(pack.SetId)!, pack.Ids.Sum(id => costumes.GetCostume(id)!.Price));
            // Stricter than the fairness checks: a set that costs exactly as much as its pieces is
            // a fault too.
            check.Expect(set.Price < single, Costumes, $"set {set.ID}", "its pieces are cheaper one by one");
            prices.ExpectTrueDiscount(set.Discount, set.Price, single, Costumes, $"set {set.ID}");
        }
    }

    /// <summary>Their keys come on top.</summary>
    private void CheckSubscriptions()
    {
        foreach (var (key, row) in check.Rows(Store, "subscription"))
        {
            // The whole term counts: 50 at once and 10 a day for 30 days make 350 lanterns.
            var lanterns = (int)row["receiveImmediately"]! + (int)row["duration"]! * (int)row["receiveEachDay"]!["ticket2"]!;
            prices.ExpectFair(
                prices.Convert((double)row["price"]!, nameof(ShopItemType.Money)),
                prices.Of(ItemType.StaminaKey, 1, lanterns),
                Store,
                $"subscription {key}"
            );
        }
    }

    /// <summary>On the spot, and by a potion that was bought before.</summary>
    private void CheckRevival() =>
        prices.ExpectFair(DungeonLosePopup.SOUL_PRICE, ShopItems.ResurrectPotion(1).Soul, nameof(DungeonLosePopup), "revival");

    private void CheckLanterns()
    {
        const string file = "StaminaShopConfig";
        const int mostLanterns = 60;
        var shop = check.Tables.GetConfig<StaminaShopConfig>();
        // Purchases are numbered from 0 for the config and from 1 in the fault. The same limit
        // goes into both calls, so that price and amount describe one purchase.
        for (var bought = 0; bought < shop.GetMaxBuy; bought++)
            prices.ExpectFair(
                shop.GetBuyStaminaPriceAtNum(bought, mostLanterns),
                prices.Of(ItemType.StaminaKey, 1, shop.GetBuyStaminaValueAtNum(bought, mostLanterns)),
                file,
                $"purchase {bought + 1}"
            );
    }

    private void CheckFestivals(FestivalRules rules)
    {
        // Bundles are the same list for each theme but are valued again within it, because the
        // worth of their items is asked for with the theme.
        foreach (var theme in rules.Themes)
        {
            foreach (
                var item in theme.Shop.Where(item =>
                    item.itemType is not (nameof(ItemType.RecurringSpinTicket) or nameof(ItemType.Costume))
                )
            )
                prices.ExpectFair(
                    item.exchangeTokenRequire * GoodsPrices.OfToken(theme),
                    prices.Of(item.itemType, item.itemVariant, item.exchangeAmount),
                    Festivals,
                    $"{theme.Id} item {item.itemId}"
                );
            foreach (var bundle in rules.Bundles.Where(bundle => bundle.price > 0))
                prices.ExpectFair(
                    prices.Convert(bundle.price, bundle.buyType == RecurringEventBundleData.ForMoney ? nameof(ShopItemType.Money) : ""),
                    prices.Of(bundle.items, theme),
                    Festivals,
                    $"{theme.Id} {bundle.sku}"
                );
        }
    }

    private void CheckSale(SaleRules rules)
    {
        foreach (var pack in rules.Packs)
            prices.ExpectFair(
                prices.Convert(pack.Price, nameof(ShopItemType.Money)),
                prices.Of([pack.Item]),
                "Backend/Sale",
                $"{pack.Tier} {pack.Name}"
            );
    }

    /// <summary>Bundles write lists, of which one entry is drawn; the first stands for all.</summary>
    private double WorthOfBundled(JsonObject row) =>
        prices.Of(Text(row, "rewardType"), (int)(double)row["value"]![0]!, (int)(double)row["quantity"]![0]!);

    /// <summary>
    /// Tables name these columns differently, so the caller passes the column names, not the
    /// values; only "quantity" is common to them. A row that lacks a number throws at the cast.
    /// </summary>
    private double Worth(JsonObject row, string type, string id) => prices.Of(Text(row, type), (int)row[id]!, (int)row["quantity"]!);

    /// <summary>
    /// A missing column gives null in spite of the exclamation mark, which only silences the
    /// compiler. A number in the column does not convert and throws.
    /// </summary>
    private static string Text(JsonObject row, string key) => (string)row[key]!;
}
