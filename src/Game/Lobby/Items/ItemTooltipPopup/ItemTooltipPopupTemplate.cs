/*
 * Lays out the item tooltip as a column 340 wide and attaches an ItemTooltipPopup to it. The part
 * names match that class's child fields, so rename both together; btn_sell starts hidden and is
 * switched on there when there is something to sell.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.ITEM_TOOLTIP_POPUP)]
internal sealed class ItemTooltipPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Tooltip(
                "ItemTooltipPopup",
                Kit.Column(
                        Kit.Row(
                            Kit.Item("itemView", 76),
                            Kit.Column(Kit.Text("lb_itemName", TextLook.Heading), Kit.Text("lb_type", TextLook.Small)).Gap(2).Grow()
                        ),
                        Kit.Text("lb_desc"),
                        Kit.Value("owned", "CURRENTLY_OWN", label: "lb_owned"),
                        Kit.Button("btn_sell", "BTN_SELL", Tone.Red, height: 46).Stretch().Hidden()
                    )
                    .Align(Pivot.Left)
                    .Width(340)
            )
            .With(new ItemTooltipPopup());
}
