/*
 * Builds the tree of the popup: two day columns with an arrow between them, the description and
 * the claim button. The names itemView, itemView2, lbDesc0 and btnClaim match the child fields of
 * ConfirmViewAdPopup, so both sides have to change together.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.VIEW_AD_CONFIRM_POPUP)]
internal sealed class ConfirmViewAdPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "ConfirmViewAdPopup",
                "FREE_REWARDS_TITLE",
                Kit.Row(Day("itemView", "SHOP_TODAY"), Kit.Icon("sp_arrow", "arrow-right", 44), Day("itemView2", "SHOP_TOMORROW"))
                    .Gap(Look.Margin),
                Kit.Text("lbDesc0", TextLook.Strong).Width(460),
                Kit.Button("btnClaim", "CLAIM")
            )
            .With(new ConfirmViewAdPopup());

    private static SceneObject Day(string item, string text) =>
        Kit.Column(Kit.Text("lb_day", text, TextLook.Heading), Kit.Item(item, 104)).Gap(6).Width(140);
}
