/*
 * Sells one offer of the vendor's stock to the hero. Execute turns down an offer whose reward
 * cannot be read, that is sold out or that would exceed the token limit, then hands the price to
 * CheckAndConsumeResourcesSignal. The offer is marked as sold and the reward granted in OnPaid,
 * the callback passed along with that price. The success signal sent there makes ShopVendorPopup
 * draw its slots again.
 */
namespace Vitrail.Economy;

public sealed class BuyShopVendorItemSignal : Signal<ShopVendorItemData>;

public sealed class OnBuyShopVendorSuccessSignal : Signal;

public sealed class BuyShopVendorItemCmd : Command
{
    [Inject]
    private ShopVendorItemData ItemData { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnBuyShopVendorSuccessSignal OnBuyShopVendorSuccessSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    private ShopVendorProductInfo Product => ItemData.productInfo;

    public override void Execute()
    {
        if (ItemData.Reward() is not { } reward)
            return;
        // Both refusals come before the price is asked, so they cost nothing; if both apply, the
        // sold-out text is shown.
        if (ItemData.soldOut || ShopUtils.ExceedsTokenLimit(reward, Hero))
        {
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(ItemData.soldOut ? "ITEM_WAS_SOLD" : "ARCANA_OVER_CAN_BUY")));
            return;
        }

        // The callback carries the reward read above, because Reward() builds a new object at each
        // call and the one checked is to be the one granted.
        var price = new CheckAndConsumeResourcesParameter(
            Product.ResourcesType,
            Product.Price,
            ConsumeReason.BuyCaravan,
            () => OnPaid(reward)
        );
        CheckAndConsumeResourcesSignal.Dispatch(price.ListenOnFailure(() => SoundManager.instance.PlaySfx(Sfx.BuyItemShopFailure)));
    }

    private void OnPaid(AbsRewardLogic reward)
    {
        // Marked first, so that the save and the redraw below both find the offer sold.
        ItemData.SoldOut();
        AddRewardFromItemInfoSignal.Dispatch(new(reward, () => { }, showPopup: true, AddReason.BuyCaravan));
        AchievementLogic?.UpdateMetric(MetricName.TRADE_A_VENDOR, 1, new Cookie(CookieName.Undefined, ""));
        SaveAndLoadController.SaveFrame();
        OnBuyShopVendorSuccessSignal.Dispatch();
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        Metrics.ShopAndIap.SendBuyCaravan(Hero, ConfigManager, Product.Quantity, Product.ResourcesType, Product.ItemType, Product.Value);
        Metrics.ShopAndIap.SendCaravan(Hero, ConfigManager, Product.ProductId);
    }
}
