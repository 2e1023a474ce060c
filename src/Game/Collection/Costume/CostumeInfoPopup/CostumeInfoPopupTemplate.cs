/*
 * Builds the panel of an owned costume as two sheets with the same content, one at each edge, of
 * which CostumeInfoPopup activates one. The node names match the [Child] fields of
 * CostumeInfoPopup and CostumeInfoView, so a name must be changed in both places.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.COSTUME_INFO_POPUP)]
internal sealed class CostumeInfoPopupTemplate : ITemplate
{
    /// <summary>
    /// Applies to the left sheet only; the right one takes the width of the inventory's own sheet.
    /// </summary>
    private const int LeftWidth = 384;

    public SceneObject Build(string path) =>
        EquipmentInfoViewTemplate
            .OverRightColumn(
                "CostumeInfoPopup",
                Kit.Row(Sheet("left", LeftWidth), Kit.Spacer(), Sheet("right", InventoryPopupTemplate.SheetWidth))
                    .Gap(0)
                    .Width(Interface.MinWidth - 2 * PageKit.SideMargin)
                    .Stretch()
            )
            .With(new CostumeInfoPopup());

    /// <summary>
    /// Holds both equip buttons, since CostumeInfoView.Show leaves just one of them active. The
    /// set's icons and its bonus share containerBonus, so they can be hidden together. ShowPieces
    /// pairs icons with pieces one to one, so the two icons here limit how many pieces can be seen.
    /// </summary>
    private static SceneObject Sheet(string name, int width) =>
        Kit.Frame(
                name,
                Kit.Row(Kit.Item("itemView"), Kit.Column(Kit.Text("lbName", TextLook.Heading), Kit.Text("lbKind")).Gap(2).Grow()).Gap(10),
                Kit.Text("lbDesc").Align(Pivot.Left),
                CostumeStatView.Make("itemStat"),
                Kit.Text("lbNote", "COSTUME_BONUS_NOTE", TextLook.Small),
                Kit.Column("containerBonus", Kit.Items("setItemViews", 2, 72).Align(Pivot.Center), CostumeStatView.Make("setStat")).Gap(8),
                Kit.Spacer(),
                Kit.Button("btnEquip", "BTN_EQUIP").Stretch(),
                Kit.Button("btnUnEquip", "BTN_UNEQUIP", Tone.Blue).Stretch(),
                Kit.IconButton("btnClose", "close", Tone.Red, 36).Dock(Pivot.TopRight, -6, -8)
            )
            .Width(width)
            .Stretch()
            .Padding(16)
            .Gap(10)
            .With(new CostumeInfoView());
}
