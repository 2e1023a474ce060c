/*
 * Defines the shop's signals and the command that opens its popup. The parameter travels with
 * ShowShopResourceSignal to ShopResourcePopup, which resolves the tab and reports the reason.
 */
namespace Vitrail.Economy;

public sealed class ShowShopResourceSignal : Signal<ShowShopResourceParameter>;

/// <summary>What the resource shop offers has changed.</summary>
public sealed class OnRefreshShopSignal : Signal;

public sealed class BuyShopDailyDealSuccessSignal : Signal;

public sealed class ShowShopResourceParameter(ShopTabType tab, TriggerReason triggerReason) : AbsShowPopupParameter
{
    /// <summary>
    /// May be a main tab; the popup turns it into a sub tab where there are any.
    /// </summary>
    public ShopTabType ShopTabType { get; } = tab;
    public TriggerReason TriggerReason { get; } = triggerReason;
}

public sealed class ShowShopResourcePopupCmd : AbsShowPopupCmd<ShopResourcePopup, ShowShopResourceParameter>
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    /// <summary>
    /// Reports the opening once per command; the popup reports the views of single tabs itself.
    /// </summary>
    public override void Execute()
    {
        base.Execute();
        Metrics.ShopAndIap.SendViewShop(Hero, ConfigManager);
    }

    protected override string GetAssetPath() => AssetPaths.SHOP_RESOURCE_POPUP;
}
