/*
 * Goes through ShopCardConfig from the shared rarity rates down to the single look of a piece. Run
 * sets check and shop, which the other methods read, and calls CheckPack for each pack type but
 * Aeon. CheckPack passes ways that cost something to CheckToken and the slots that can be drawn to
 * CheckSlot. Extra rewards are left to RewardCheck.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every pack of the card shop can be paid and drawn, and its cards are pieces that exist.</summary>
public sealed class ShopCardCheck : IContentCheck
{
    private const string File = "ShopCardConfig";

    /// <summary>Free, for a video, one card, ten cards.</summary>
    private const int WaysToDraw = 4;

    private ContentCheck check;
    private ShopCardConfig shop;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        shop = check.Tables.GetConfig<ShopCardConfig>();
        // Paid and free draws have rates of their own, so each column needs a sum above zero;
        // single rates may be zero.
        check.Expect(
            shop.GetEquipmentRairityRateConfigs().Sum(rate => rate.Rate) > 0
                && shop.GetEquipmentRairityRateConfigs().Sum(rate => rate.RateFree) > 0,
            File,
            "rarityRate",
            "no rarity can be drawn"
        );
        foreach (var pack in Enum.GetValues<ShopCardPackType>().Except([ShopCardPackType.Aeon]))
            CheckPack(pack);
        foreach (var (sheet, rewards) in shop.GetAllIPack())
        foreach (var reward in rewards)
            RewardCheck.ExpectPrize(check, File, sheet, $"{reward.ItemType}", reward.Value);
    }

    private void CheckPack(ShopCardPackType pack)
    {
        var packages = shop.GetShopCardPackageInfos(pack);
        check.Expect(packages.Count == WaysToDraw, File, $"{pack}", $"there are {packages.Count} ways to draw instead of {WaysToDraw}");
        foreach (var package in packages)
        {
            check.Expect(package.Quantity > 0, File, $"{package.Id}", "the pack is empty");
            // Ways with a price of zero take no token, so there is no balance or token price to
            // look at.
            if (package.Price > 0)
                CheckToken(package);
        }

        check.Try(
            File,
            $"{pack}",
            () =>
                check.Expect(
                    shop.GetLowerGuaranteeConfig(pack).Element2 > 0,
                    File,
                    $"{pack}",
                    "screens show two rarities that come for certain"
                )
        );
        // A threshold of 1 or more is reported; anything below 1 is accepted.
        foreach (var rarity in shop.GetRaritiesNeedCheckDrawCount(pack))
            check.Expect(
                shop.GetThresholdEquipmentDraw(pack, rarity) < 1,
                File,
                $"{pack} {rarity}",
                "a threshold makes it rarer than the shop says"
            );

        var slots = shop.GetEquipmentTypeRateConfigs(pack)!;
        // Rates of 0, 0 and 5 are enough, since one slot can then be drawn; only a sum of zero
        // leaves nothing to draw.
        check.Expect(slots.Sum(slot => slot.Rate) > 0, File, $"{pack}", "no slot can be drawn");
        foreach (var slot in slots)
            check.Try(File, $"{pack}", () => CheckSlot(pack, slot));
    }

    private void CheckToken(ShopCardPackageInfo package)
    {
        var keys = check.Tables.GetConfig<KeyConfig>();
        // Only these three tokens have a maximum here. Any other currency gives null, which the
        // next check turns into a fault.
        var token = package.Currency switch
        {
            ResourcesType.VantleTicket => keys.GetVantleTicketConfig(),
            ResourcesType.GoldenCard => keys.GetGoldenCardConfig(),
            ResourcesType.WingToken => keys.GetWingTokenConfig(),
            _ => null,
        };
        // A player could never hold enough for a price above the maximum; 10 tokens at a maximum
        // of 10 still pass. If token is null, the comparison is false, so a priced way with
        // another currency is reported too.
        check.Expect(
            token?.Max >= package.Price,
            File,
            $"{package.Id}",
            $"{package.Price} {package.Currency} is above the maximum balance"
        );
        // The pattern also fails on null, so a token without a purchase entry is reported like one
        // with a price of zero or another currency.
        check.Expect(
            shop.GetShopCardPurchaseInfo(package.Currency) is { Price: > 0, Currency: ResourcesType.Soul },
            File,
            $"{package.Currency}",
            "missing tokens are offered for Soul, but the token has no Soul price"
        );
    }

    private void CheckSlot(ShopCardPackType pack, EquipmentTypeRateConfig slot)
    {
        // Three looks with the rates 5, 0 and 5 pass; three looks with two rates don't, nor do
        // rates that add up to zero.
        check.Expect(
            slot.VisualIds.Count == slot.RateVisualID.Count && slot.RateVisualID.Sum() > 0,
            File,
            $"{pack} {slot.EquipmentType}",
            "each look needs a rate"
        );
        // The look is searched for together with the type of the slot, so one that exists only for
        // another type is reported.
        foreach (var look in slot.VisualIds)
            check.Expect(
                check.Tables.GetConfig<EquipmentVisualConfig>().IsFoundEquipmentVisualInfo(slot.EquipmentType, look),
                File,
                $"{pack} {slot.EquipmentType}",
                $"there is no look {look}"
            );
    }
}
