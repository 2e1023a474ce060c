/*
 * Lays out the name popup: the input beside the dice, then the rule and the confirm button. The
 * object names must match the child fields of ChangeDisplayNamePopup, which finds its controls by
 * them.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.CHANGE_DISPLAY_NAME_POPUP)]
internal sealed class ChangeDisplayNamePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "ChangeDisplayNamePopup",
                "CHOOSE_DISPLAY_NAME",
                Kit.Row(
                    Kit.TextInput("input", width: 320, limit: ChangeDisplayNamePopup.MaxLength),
                    Kit.IconButton("btn_dice", "refresh", Tone.Blue)
                ),
                Kit.Text("lb_rule"),
                Kit.Button("btn_confirm", "BTN_OK")
            )
            .With(new ChangeDisplayNamePopup());
}
