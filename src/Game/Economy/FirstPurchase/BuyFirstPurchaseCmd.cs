/*
 * Decides whether a bundle may be sold, then collects payment in the way its ShopType asks for. A
 * free bundle is paid at once, while videos, resources and store purchases receive a callback, so
 * the grant waits for their result. Each successful route ends in OnPaid, which dispatches the
 * signal that grants the bundle.
 */
namespace Vitrail.Economy;

/// <summary>Pays for a bundle and grants it.</summary>
public sealed class BuyFirstPurchaseSignal : Signal<BundleProductInfo>;

public sealed class BuyFirstPurchaseCmd : Command
{
    [Inject]
    private BundleProductInfo Bundle { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private OnRefreshShopSignal OnRefreshShopSignal { get; set; }

    [Inject]
    private BuyFirstBundleSuccessSignal BuyFirstBundleSuccessSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    public override void Execute()
    {
        var contents = BundleContents.Find(Bundle, Hero, ConfigManager);
        // These checks must come before payment, as the grant command does not repeat them. The
        // purchase limit is tested first, so a bundle that also exceeds the token limit shows only
        // the first message. Empty contents are logged without telling the player.
        if (PackUtils.HasReachedLimitPurchased(Hero, Bundle))
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("PURCHASE_LIMITED")));
        else if (contents.Exists(item => ShopUtils.ExceedsTokenLimit(item.Reward, Hero)))
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("ARCANA_OVER_CAN_BUY")));
        else if (contents.Count == 0)
            Log.Error($"Bundle {Bundle.Id} is empty and is not sold");
        else
            BuyProcess();
    }

    private void BuyProcess()
    {
        // A ShopType without a case falls through: nothing is charged and nothing is granted.
        switch (Bundle.ShopType)
        {
            case ShopItemType.Free:
                OnPaid();
                break;
            case ShopItemType.Ad:
                ShowAdsRewardSignal.Dispatch(new(OnVideoEnded));
                break;
            case ShopItemType.Soul or ShopItemType.Blood:
                var currency = Bundle.ShopType == ShopItemType.Soul ? ResourcesType.Soul : ResourcesType.Blood;
                // The cast drops any fraction of the price, so 9.99 would be consumed as 9. OnPaid
                // is handed over as the callback and is not called here.
                CheckAndConsumeResourcesSignal.Dispatch(new(currency, (int)Bundle.Price, ConsumeReason.Pack, OnPaid));
                break;
            case ShopItemType.Money:
                PurchaseIAPSignal.Dispatch(new(Bundle.Sku, Bundle.Price, OnPaid));
                break;
        }
    }

    /// <summary>
    /// A video that was not watched to the end grants nothing; its message only goes to the log.
    /// </summary>
    private void OnVideoEnded(bool isWatched, string message)
    {
        if (isWatched)
            OnPaid();
        else
            DLog.Log(message);
    }

    /// <summary>
    /// The grant is dispatched before the refresh, so that the shop is redrawn with the purchase
    /// already counted.
    /// </summary>
    private void OnPaid()
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        BuyFirstBundleSuccessSignal.Dispatch(Bundle);
        OnRefreshShopSignal.Dispatch();
    }
}
