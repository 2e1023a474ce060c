/*
 * Builds a tooltip with a single label, 320 wide; BonusEquipmentPopUpTemplate calls Make to get
 * the same layout for its own popup.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.INFO_POPUP)]
internal sealed class InfoPanelPopupTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("InfoPanelPopup").With(new InfoPanelPopup());

    public static SceneObject Make(string name) => Kit.Tooltip(name, Kit.Column(Kit.Text("lb_Description")).Align(Pivot.Left).Width(320));
}
