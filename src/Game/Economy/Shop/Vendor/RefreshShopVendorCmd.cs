/*
 * Replaces the vendor's stock before its period ends, in return for a video. Execute checks the
 * refreshes left and starts the video; OnVideoWatched draws the stock, counts the refresh and only
 * then signals success, on which the shop redraws and the confirm popup closes.
 */
namespace Vitrail.Economy;

public sealed class RefreshShopVendorSignal : Signal;

public sealed class OnRefreshShopVendorSuccessSignal : Signal;

/// <summary>Renews the stock early, for a video.</summary>
public sealed class RefreshShopVendorCmd : AbsShopVendorStockCmd
{
    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private AdsCounter AdCounter { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private OnRefreshShopVendorSuccessSignal OnRefreshShopVendorSuccessSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        // With a maximum of 3 and 3 already used, 0 are left and no video starts.
        if (ShopUtils.GetShopVendorRefreshRemaining(Hero, ConfigManager) < 1)
        {
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("SHOP_VENDOR_NOT_ENOUGHT_REFRESH_TIME")));
            return;
        }
        WatchVideoSignal.Dispatch(new(AdRewardReason.CaravanRefresh, OnVideoWatched));
    }

    private void OnVideoWatched()
    {
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("ITEM_LIST_HAS_BEEN_REFRESH")));
        // The start time is now, so a newly drawn stock gets a full period.
        DrawStock(TimeUtils.CurrentTimeInSecond());
        Hero.shopVendorData.Refresh();
        OnRefreshShopVendorSuccessSignal.Dispatch();
        SoundManager.instance.PlaySfx(Sfx.ShopVendorStack);
        SaveAndLoadController.SaveFrame();
        AdCounter.OnWatchAds(AdRewardReason.VantleTicket);
    }
}
