namespace Vitrail.Modes;

public sealed class ShowBuyBloodTowerKeyPopupSignal : Signal;

public sealed class ShowBuyBloodTowerKeyPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<BuyBloodTowerTicketPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.BLOODTOWER_BUY_TICKET_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
