/*
 * Builds the object tree of the dismantle screen: candidates on the left, an arrow, and the chosen
 * pieces with their preview on the right. The names given to the objects match the [Child] fields
 * of DissembleEquipmentPopup, so the two have to be renamed together.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.RECYCLE_EQUIPMENT_POPUP)]
internal sealed class DissembleEquipmentPopupTemplate : ITemplate
{
    /// <summary>
    /// Shared by the tab strip and both grids, which keeps the two panes equally wide inside.
    /// </summary>
    private const int ListWidth = 486;

    public SceneObject Build(string path) =>
        Kit.Page(
                "DissembleEquipmentPopup",
                Kit.ResourceBar("DISSEMBLE"),
                Kit.Row(Candidates(), Kit.Icon("sp_arrow", "arrow-right", 56), Chosen()).Gap(Look.Margin)
            )
            .With(new DissembleEquipmentPopup());

    private static SceneObject Candidates() =>
        Pane(
            "candidates",
            Kit.InventoryTabs("inventoryTabView", "EQUIPMENT", "COSTUME"),
            Kit.Group("tabContainer", ListWidth, EquipmentTabTemplate.Height),
            Cells("recycleInventory").With(new RecycleSelectionInventoryView()),
            Kit.Button("btnQuickSelect", "QUICK_SELECT", Tone.Blue)
        );

    /// <summary>
    /// The three items of "yield" correspond to the three rewards that SumYield returns; change
    /// both counts together.
    /// </summary>
    private static SceneObject Chosen() =>
        Pane(
            "chosen",
            Kit.Row(
                    Kit.Text("lb_heading", "DISSEMBLE_SELECTION", TextLook.Heading).Grow(),
                    Kit.Text("lb_count", TextLook.Strong),
                    Kit.CloseButton("btnClose")
                )
                .Padding(8, 4),
            Cells("trashInventory").With(new TrashInventoryView()),
            Kit.Glass("preview", Kit.Text("lb_heading", "REWARDS", TextLook.Heading), Kit.Items("yield", 3)).Gap(6),
            Kit.Row(Kit.Button("btnDeselect", "BTN_UNSELECT", Tone.Violet), Kit.Button("btnSell", "DISSEMBLE", Tone.Red))
                .Height(Look.ButtonHeight)
        );

    private static SceneObject Pane(string name, params IEnumerable<SceneObject> children) => Kit.Frame(name, children).Padding(16).Gap(8);

    /// <summary>
    /// The caller attaches the inventory view, so both grids share one layout but differ in
    /// behaviour.
    /// </summary>
    private static SceneObject Cells(string name) => Kit.Column(name, Kit.List("scrollView")).Width(ListWidth).Grow();
}
