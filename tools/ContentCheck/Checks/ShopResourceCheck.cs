/*
 * Checks the store's packs, heroes, subscriptions and ad-free packs for texts, prices and
 * contents. Run sets check and store first, because the other methods read them, then takes one
 * group of products after the other. CheckIds comes at the end and compares store ids over these
 * tables and over those of bundles, costumes and passes.
 */
namespace Vitrail.ContentChecks;

/// <summary>Heroes, subscriptions and ad-free days: what the store sells besides bundles and costumes.</summary>
public sealed class ShopResourceCheck : IContentCheck
{
    private const string File = "ShopResourceConfig";
    private const string QuietDays = "RemoveAdsPackConfig";

    /// <summary>The popup shows so many side by side.</summary>
    private const int SubscriptionsShown = 3;

    /// <summary>
    /// Names and descriptions are asked for with a hero, and this one serves for all of them; only
    /// the icons of packs are checked for each hero.
    /// </summary>
    private static readonly CharacterId FirstHero = new(1, 1);

    private ContentCheck check;
    private ShopResourceConfig store;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        store = check.Tables.GetConfig<ShopResourceConfig>();
        // The row supplies the id and the store the product. The cast relies on each id in this
        // sheet leading to a pack.
        foreach (var (key, row) in check.Rows(File, "packItem"))
            CheckPack((PackItemProductInfo)store.GetItem((int)row["id"]!)!, key);
        for (var hero = 1; hero <= 5; hero++)
            CheckHero(hero);

        var subscriptions = store.GetAllSubscriptionItemProducts();
        check.Expect(subscriptions.Count >= SubscriptionsShown, File, "subscription", $"the popup shows {SubscriptionsShown}");
        foreach (var subscription in subscriptions)
        {
            check.ExpectText(subscription.Name(FirstHero), File, $"subscription {subscription.Id}");
            check.Expect(
                subscription.GetExpiryTime() > 0 && subscription.Price > 0,
                File,
                $"subscription {subscription.Id}",
                "it needs days and a price"
            );
        }
        foreach (var pack in check.Tables.GetConfig<RemoveAdsPackConfig>().GetRemoveAdsPack())
            CheckQuietDays(pack, $"{pack.Id}");
        CheckIds();
    }

    private void CheckPack(PackItemProductInfo pack, string key)
    {
        // GetItem finds heroes and packs by the same kind of id, and CheckHero expects the heroes
        // at 1 to 5, so a pack there would take the place of one.
        check.Expect(pack.Id > 5, File, key, "1 to 5 are the heroes");
        check.Expect(pack.PackItem.Length > 0, File, key, "it is empty");
        foreach (var id in pack.PackItem)
            check.Expect(store.GetItem(id) != null, File, key, $"there is no product {id}");
        // Both types promise heroes, so each id inside must lead to one; an id without a product
        // fails here as well.
        if (pack.GetPackType() is PackItemProductInfo.PackType.Character or PackItemProductInfo.PackType.AllCharacter)
            check.Expect(
                pack.PackItem.All(id => store.GetItem(id) is CharacterItemProduct),
                File,
                key,
                "packs of heroes hold nothing else"
            );
        check.ExpectText(pack.Name(FirstHero), File, key);
        check.ExpectText(pack.Describe(FirstHero), File, key);
        // The icon can depend on the hero, so the banner is looked up five times for each pack.
        for (var hero = 1; hero <= 5; hero++)
            check.ExpectResource($"Pictures/Textures/banner/{pack.Icon(new(hero, 1))}", File, key);
        // A pack that can't be bought may go without a price.
        check.Expect(!pack.BuyEnable || pack.Price > 0, File, key, "it has no price");
    }

    private void CheckHero(int hero)
    {
        // This covers an id without a product as well as one that belongs to something else.
        // Without a hero there is nothing to read texts from, hence the return.
        if (store.GetItem(hero) is not CharacterItemProduct product)
        {
            check.AddFault(File, "baseCharacterItem", $"hero {hero} is missing");
            return;
        }
        check.ExpectText(product.Name(FirstHero), File, $"hero {hero}");
        check.ExpectText(product.Describe(FirstHero), File, $"hero {hero}");
        // Hero 3 is sold alone if the pack column of some row is exactly "3"; a column that names
        // more than that does not match. Hero 1 needs no such pack.
        var isSold = check.Rows(File, "packItem").Any(row => (string)row.Row["pack"]! == $"{hero}");
        check.Expect(hero == 1 || isSold, File, $"hero {hero}", "no pack sells the hero alone");
    }

    private void CheckQuietDays(RemoveAdsPackInfo pack, string key)
    {
        check.ExpectText(pack.LocalizationNamePack, QuietDays, key);
        check.ExpectText(pack.LocalizationDescPack, QuietDays, key);
        check.Expect(pack is { Time: > 0, Price: > 0 }, QuietDays, key, "it needs days and a price");
        // Each reward has its own Try, with the id of the pack as the key under which it is
        // reported.
        foreach (var reward in check.Tables.GetConfig<RemoveAdsPackConfig>().GetRewardInfoByPackId(pack.Id)!)
            check.Try(QuietDays, key, () => RewardCheck.ExpectPrize(check, QuietDays, key, $"{reward.ItemType}", reward.Value));
    }

    /// <summary>Store product ids must be unique across tables.</summary>
    private void CheckIds()
    {
        // Each entry pairs a table with a store id. Ids must be in their final form to be
        // comparable, so the raw ones of packs and ad-free days go through GetFinalSku. Bundles
        // sold for anything but Money are left out.
        var ids = check
            .Rows(File, "packItem")
            .Select(row => (File, Sku.GetFinalSku((string)row.Row["sku"]!)))
            .Concat(store.GetAllSubscriptionItemProducts().Select(subscription => (File, subscription.Sku())))
            .Concat(
                check.Tables.GetConfig<RemoveAdsPackConfig>().GetRemoveAdsPack().Select(pack => (QuietDays, Sku.GetFinalSku(pack.Sku())))
            )
            .Concat(
                check
                    .Tables.GetConfig<PackConfig>()
                    .GetAllProductBundle()
                    .Where(bundle => bundle.ShopType == ShopItemType.Money)
                    .Select(bundle => ("PackConfig", bundle.Sku))
            )
            .Concat(check.Tables.GetConfig<CostumeConfig>().AllSku().Select(sku => ("CostumeConfig", sku)))
            .Concat(PassCheck.Products(check));
        // Groups keep the order in which the tables were joined, and the fault goes to the last
        // one: an id shared by an ad-free pack and a costume is reported for CostumeConfig. Two
        // uses within one table count as well.
        foreach (var product in ids.GroupBy(id => id.Item2).Where(product => product.Count() > 1))
            check.AddFault(product.Last().Item1, product.Key, "the store already sells something under this id");
    }
}
