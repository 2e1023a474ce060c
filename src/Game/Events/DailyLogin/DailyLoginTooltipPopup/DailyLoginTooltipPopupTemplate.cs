/*
 * Builds the tooltip with a left-aligned column, whose lb_name and lb_des nodes match the popup's
 * [Child] fields.
 */
namespace Vitrail.Events;

[Template(AssetPaths.LOGIN_REWARD_ITEM_VIEW)]
internal sealed class DailyLoginTooltipPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Tooltip(
                "DailyLoginTooltipPopup",
                Kit.Column(Kit.Text("lb_name", TextLook.Heading), Kit.Text("lb_des")).Align(Pivot.Left).Width(320)
            )
            .With(new DailyLoginTooltipPopup());
}
