/*
 * Declares what is needed to open the node popup: a signal that carries the node's id, and a
 * command that names the asset and the camera group.
 */
namespace Vitrail.Lobby;

public sealed class ShowNodeInfoPopupSignal : Signal<ShowNodeInfoParameter>;

public sealed class ShowNodeInfoParameter(DungeonId dungeonId) : AbsShowPopupParameter
{
    public DungeonId DungeonId { get; } = dungeonId;
}

public sealed class ShowNodeInfoPopupCmd : AbsShowPopupCmd<NodeInfoPopup, ShowNodeInfoParameter>
{
    protected override string GetAssetPath() => AssetPaths.NODE_INFO_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
