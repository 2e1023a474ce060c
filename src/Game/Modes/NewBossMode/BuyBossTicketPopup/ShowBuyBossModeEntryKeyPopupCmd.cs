namespace Vitrail.Modes;

public sealed class ShowBuyBossModeEntryKeyPopupSignal : Signal;

public sealed class ShowBuyBossModeEntryKeyPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        if (Hero.newBossModeData is { limitTicketCanPurchase: < 1, limitTicketCanViewAds: < 1 })
        {
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("REACHED_LIMIT_BOSS_ENTRY_CAN_PURCHASE")));
            return;
        }
        GetInstance<BuyBossTicketPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        Metrics.ShopAndIap.SendTapBuyBossKey(Hero);
    }

    protected override string GetAssetPath() => AssetPaths.BOSS_MODE_BUY_ENTRY_KEY_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
