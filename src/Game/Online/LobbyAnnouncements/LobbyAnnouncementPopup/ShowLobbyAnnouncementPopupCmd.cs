/*
 * Opens the announcement popup on the UI_3 camera. The signal's parameter carries the
 * announcements, from which the popup builds its pages if it has none yet.
 */
namespace Vitrail.Online;

public sealed class ShowLobbyAnnouncementPopupSignal : Signal<ShowLobbyAnnouncementPopupParameter>;

public sealed class ShowLobbyAnnouncementPopupParameter(AnnouncementData[] announcementDatas) : AbsShowPopupParameter
{
    public AnnouncementData[] announcementDatas { get; } = announcementDatas;
}

public sealed class ShowLobbyAnnouncementPopupCmd : AbsShowPopupCmd<LobbyAnnouncementPopup, ShowLobbyAnnouncementPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.LOBBY_ANNOUNCEMENT_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
