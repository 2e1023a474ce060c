/*
 * Shows an offer sold for real money. OnShow derives the price text, tag, bonus and sold-out state
 * from the bundle and the hero. A click only dispatches BuyFirstPurchaseSignal, so payment and
 * granting are left to its listeners.
 */
namespace Vitrail.Economy;

/// <summary>An offer of the store.</summary>
public sealed class MoneyShopItemView : BaseShopItemView
{
    [Child]
    private readonly Button btnShowDetail;

    [Child]
    private readonly Label lbBonus;

    [Child]
    private readonly SceneObject bought;

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private BuyFirstPurchaseSignal BuyFirstPurchaseSignal { get; set; }

    [Inject]
    private ShowFirstPurchasePopupSignal ShowFirstPurchasePopupSignal { get; set; }

    private bool IsSoulTab => Offer.ShopTabType == ShopTabType.Soul;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The tab's name must also be a PackCategory name. GenerateMapping yields offers only for
        // tabs where that holds.
        btnShowDetail.Clicked += () =>
            ShowFirstPurchasePopupSignal.Dispatch(
                new($"{Offer.ShopTabType}".Parse<PackCategory>(), ShowFirstPurchaseParameter.Source.Shop) { BundleId = BundleInfo.Id }
            );
    }

    protected override void OnShow()
    {
        bought.Active = PackUtils.HasReachedLimitPurchased(Hero, BundleInfo);
        btnBuy.Owner.Active = !bought.Active;
        btnBuy.ShowLocalizedPrice(Purchaser.GetPriceText(BundleInfo.Sku, BundleInfo.Price));
        btnShowDetail.Owner.Active = !IsSoulTab;
        lbBonus.Text = BundleInfo.Sale > 0 ? $"+{BundleInfo.Sale}%" : "";
        // Only one tag fits, so the first match wins: a doubled bundle hides both the extra and
        // the best tag.
        var tag =
            BundleContents.IsDoubled(BundleInfo, Hero, ConfigManager) ? "X2_VALUE"
            : BundleInfo.ExtraTag ? "STARTER_PACK_EXTRA_VALUE"
            : BundleInfo.BestTag ? "SHOP_BEST_VALUE"
            : null;
        if (tag != null)
            SetTag(LocalizationText.GetString(tag));
        // Index 0 exists because the grid skips offers without rewards. On the Soul tab, 500 with
        // a Sale of 20 gives a bonus of 100, written behind the base amount.
        var quantity = RewardLogics[0].Quantity();
        if (IsSoulTab && quantity * BundleInfo.Sale / 100 is > 0 and var bonus)
            lbNameCount.Text = $"{quantity.ToNumberQuantityFormat()}+{bonus.ToNumberQuantityFormat()}";
    }

    protected override void OnClick() => BuyFirstPurchaseSignal.Dispatch(BundleInfo);
}
