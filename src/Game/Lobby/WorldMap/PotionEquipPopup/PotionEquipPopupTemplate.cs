/*
 * Builds the potion popup with two alternatives, the text for no potions and the choice block, of
 * which PotionEquipPopup shows one at a time. The grid starts empty, because the popup adds item
 * views as the owned potions require. The object names, itemGird included, have to match the
 * [Child] names there.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.POTION_EQUIP_POPUP)]
internal sealed class PotionEquipPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "PotionEquipPopup",
                "",
                Kit.Text("wgNotifyNotExistAnyItem", "NO_POTION", TextLook.Question),
                Kit.Column(
                        "choice",
                        Kit.Grid("itemGird", 5).Align(Pivot.Center),
                        Kit.Glass(
                            "detail",
                            Kit.Row(
                                Kit.Item("itemView"),
                                Kit.Column(Kit.Text("lbTitle", TextLook.Heading).Align(Pivot.Left), Kit.Text("lbDesc").Align(Pivot.Left))
                                    .Gap(4)
                                    .Grow()
                            )
                        ),
                        Kit.Button("btnChange", "", Tone.Blue, label: "lb_change")
                    )
                    .Gap(18)
                    .Width(500)
            )
            .With(new PotionEquipPopup());
}
