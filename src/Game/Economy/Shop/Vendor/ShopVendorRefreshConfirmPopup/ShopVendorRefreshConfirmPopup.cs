/*
 * Asks whether to watch a video for a new vendor stock and tells how many refreshes are left. The
 * watch button only sends RefreshShopVendorSignal; the popup stays open until the mediator hears
 * of success, so it remains if the command refuses.
 */
namespace Vitrail.Economy;

public sealed class ShopVendorRefreshConfirmPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Label lbDesc;

    [Child]
    private readonly SceneObject mask;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btnCancel;

    [Child]
    private readonly Button btnWatch;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private RefreshShopVendorSignal RefreshShopVendorSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        BindCloseButton(btnCancel);
        mask.OnClick(() => Hide(mask));
        btnWatch.Clicked += () => RefreshShopVendorSignal.Dispatch();
    }

    /// <summary>
    /// The text takes the refreshes left as its first value and the maximum as its second: 2 used
    /// of 5 gives 3 and 5. A hero with time left on the remove-ads pack gets another text.
    /// </summary>
    protected override void OnShowPopup(EmptyShowPopupParameter parameter) =>
        lbDesc.Text = string.Format(
            LocalizationText.GetString(Hero.CheckHasRemainTimeRemoveAdsPack() ? "SHOP_VENDOR_REFRESH_FREE" : "SHOP_VENDOR_REFRESH_DESC"),
            ShopUtils.GetShopVendorRefreshRemaining(Hero, ConfigManager),
            ConfigManager.GetConfig<ShopVendorConfig>().GetShopVendorRefreshInfo().MaxShopVendorRefresh
        );
}

public sealed class ShopVendorRefreshConfirmPopupMediator : Mediator<ShopVendorRefreshConfirmPopup>
{
    [Inject]
    private OnRefreshShopVendorSuccessSignal OnRefreshShopVendorSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnRefreshShopVendorSuccessSignal, view.Hide);
}
