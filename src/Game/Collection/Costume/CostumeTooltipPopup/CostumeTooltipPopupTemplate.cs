/*
 * Builds the content of the shop tooltip: icon and name above two bonus lines. The names match the
 * [Child] fields of CostumeTooltipPopup, and each line hides itself when it has no bonus to show.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.COSTUME_TOOLTIP_POPUP)]
internal sealed class CostumeTooltipPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "CostumeTooltipPopup",
                "COSTUME",
                Kit.Column(
                        Kit.Row(Kit.Item("itemView", 96), Kit.Text("lbName", TextLook.Heading).Grow()),
                        CostumeStatView.Make("itemStat"),
                        CostumeStatView.Make("setStat")
                    )
                    .Gap(8)
                    .Width(380)
            )
            .With(new CostumeTooltipPopup());
}
