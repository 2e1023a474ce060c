/*
 * Opens VantleTicketFullPopUp on camera group UI_3, borrowing the info panel's parameter because
 * the popup needs only its text.
 */
namespace Vitrail.Lobby;

public sealed class ShowVantleTicketFullPopUpSignal : Signal<ShowInfoPanelPopupParameter>;

public sealed class ShowVantleTicketFullPopUpCmd : AbsShowPopupCmd<VantleTicketFullPopUp, ShowInfoPanelPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.VANTLE_TICKET_FULL_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
