/*
 * Lays out the purchase dialog under the child names that ConfirmConsumeResourcesPopup looks for.
 * The button captions are empty here because the popup writes them at each showing, and the number
 * of item views comes from its MaxItems.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.CONFIRM_CONSUME_RESOURCES_POPUP)]
internal sealed class ConfirmConsumeResourcesPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog(
                "ConfirmConsumeResourcesPopup",
                "",
                Kit.Text("lb_content", TextLook.Question),
                Kit.Items("itemViews", ConfirmConsumeResourcesPopup.MaxItems),
                Kit.Row(Kit.Button("btn_left", "", Tone.Violet, label: "lb_left"), Kit.PriceButton("btn_right", "", "", label: "lb_right"))
                    .Gap(Look.Margin)
            )
            .With(new ConfirmConsumeResourcesPopup());
}
