/*
 * Builds the message dialog; its child names match the [Child] fields of SimpleMessagePopup, so
 * rename both together.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.SIMPLEMESSAGE_POPUP)]
internal sealed class SimpleMessagePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog("SimpleMessagePopup", "", Kit.Text("lb_content", TextLook.Question), Kit.Button("btn_confirm", "BTN_OK"))
            .With(new SimpleMessagePopup());
}
