/*
 * Builds the scene for UpdateNewVersionPopup, whose field btn_update is bound to the button of
 * that name.
 */
namespace Vitrail.Events;

[Template(AssetPaths.UPDATE_NEW_VERSION_POPUP)]
internal sealed class UpdateNewVersionPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "UpdateNewVersionPopup",
                "EVENTS",
                Kit.Text("lb_desc", "UPGRADE_VERSION", TextLook.Question),
                Kit.Button("btn_update", "GO")
            )
            .With(new UpdateNewVersionPopup());
}
