/*
 * Runs through the vendor's config in widening steps: the refresh settings first, then the stock
 * at one opening dungeon, then each unlock step, and last the goods of each sheet. The daily deals
 * come from a table of their own and share only the prize test with the vendor. Nothing is kept
 * between steps; faults go to the ContentCheck that is passed in.
 */
namespace Vitrail.ContentChecks;

/// <summary>The vendor has stock from its first day on, and so have the daily deals.</summary>
public sealed class ShopVendorCheck : IContentCheck
{
    private const string File = "ShopVendorConfig";

    public void Run(ContentCheck check)
    {
        var vendor = check.Tables.GetConfig<ShopVendorConfig>();
        check.Expect(
            vendor.GetShopVendorRefreshInfo() is { Cooldown: > 0, MaxShopVendorRefresh: > 0 },
            File,
            "refreshInfo",
            "the goods never change"
        );
        check.Try(File, "freeTokenRefresh", () => vendor.GetFreeTokenCoolDown());

        var opening = new DungeonId(4, 1, Difficulty.Normal);
        check.Expect(
            vendor.GetListShopVendorProductInfos(opening).Count > 0,
            File,
            "itemUnlockInfos",
            $"the caravan is always open, but empty at {opening}"
        );
        // An unlock step has to name a dungeon that DungeonCheck accepts and a sheet that holds
        // goods.
        foreach (var step in vendor.GetShopVendorItemUnlockInfos())
        {
            DungeonCheck.Expect(check, File, step.ItemSheet, step.DungeonId.StringValue);
            check.Expect(vendor.GetListShopVendorProductInfos(step.ItemSheet).Count > 0, File, step.ItemSheet, "the sheet has no goods");
        }
        foreach (var (sheet, products) in vendor.GetAllShopVendorProductInfos())
        {
            // Product numbers must be unique within their sheet only. Numbers 1, 2, 2 leave two
            // distinct ones against a count of three, which is a fault for the sheet as a whole.
            check.Expect(
                products.DistinctBy(product => product.ProductId).Count() == products.Count,
                File,
                sheet,
                "two goods share a number"
            );
            foreach (var product in products)
            {
                check.Expect(
                    product.ResourcesType is ResourcesType.Soul or ResourcesType.Blood,
                    File,
                    $"{sheet} {product.ProductId}",
                    "only Soul and Blood are shown as prices"
                );
                check.Expect(product.Price > 0, File, $"{sheet} {product.ProductId}", "it costs nothing");
                RewardCheck.ExpectPrize(check, File, $"{sheet} {product.ProductId}", $"{product.ItemType}", product.Value);
            }
        }
        // The deals are read as raw rows, so a renamed column has to be renamed here too.
        foreach (var (key, deal) in check.Rows("DailyDealConfig", "season1"))
            RewardCheck.ExpectPrize(check, "DailyDealConfig", key, (string)deal["itemtype"]!, (int)deal["itemid"]!);
    }
}
