/*
 * Builds the confirm popup's layout: the question, any details, the price and the row with both
 * answers. Make leaves out the popup component, so that MergeConfirmPopupTemplate can pass its own
 * sections and add a subclass of ConfirmPopup.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.CONFIRM_POPUP)]
internal sealed class ConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("ConfirmPopup").With(new ConfirmPopup());

    /// <param name="details">Stand between the question and the answers.</param>
    public static SceneObject Make(string name, params SceneObject[] details) =>
        Kit.Popup(
            name,
            "",
            [
                Kit.Text("lb_content", TextLook.Question),
                .. details,
                Kit.Price("priceBox", "sapphire"),
                Kit.Row(Kit.Button("btn_left", "", Tone.Violet, label: "lb_left"), Kit.Button("btn_right", "", label: "lb_right"))
                    .Gap(Look.Margin),
            ]
        );
}
