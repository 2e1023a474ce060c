/*
 * Builds the scene tree of the pet screen: a page with a resource bar above one row of three
 * blocks, the pet's figure, the owned pets and the info sheet. Build is the entry; Stage, Owned
 * and Sheet each return one block, and SkillRow is repeated inside the sheet. The code here fixes
 * layout, node names and a few constant texts, and attaches a view to each node that needs live
 * data. PetPopup sits on the root.
 */
namespace Vitrail.Collection;

/// <summary>
/// The same path that ShowPetPopupCmd returns from GetAssetPath, so both have to change together.
/// </summary>
[Template(AssetPaths.PET_POPUP)]
internal sealed class PetPopupTemplate : ITemplate
{
    /// <summary>
    /// Taken from the inventory popup, so a change of width there also moves the blocks of this
    /// row.
    /// </summary>
    internal const int SheetWidth = InventoryPopupTemplate.SheetWidth;
    /// <summary>
    /// Shared by the tab group and the column around it, so that the tabs are as wide as the list.
    /// </summary>
    private const int GridWidth = 486;

    /// <summary>Fixed, so that the info panel lies over the sheet in a wide window too.</summary>
    private const int RowWidth = Interface.MinWidth - 2 * PageKit.SideMargin;

    /// <summary>Interface units for one unit of the figure.</summary>
    private const int FigureScale = 250;

    public SceneObject Build(string path) =>
        Kit.Page("PetPopup", Kit.ResourceBar("ARCANA_AEON"), Kit.Row(Stage(), Owned(), Sheet()).Width(RowWidth)).With(new PetPopup());

    /// <summary>
    /// Grows into the width that the other two blocks leave. With FigureScale at 250, a figure 2
    /// units tall takes 500 of the group's 530 units of height.
    /// </summary>
    private static SceneObject Stage() =>
        Kit.Column(
                Kit.Group("petFigure", 340, 530)
                    .With(
                        Kit.Pedestal("pedestal", 250).At(0, -235),
                        new SceneObject("figure").At(0, -230).Scaled(FigureScale),
                        Kit.Group("burst", 10, 10).At(0, -100)
                    )
                    .With(new PetFigureView()),
                Kit.Text("lbCp", TextLook.Title).Size(340, 40).Align(Pivot.Center).With(new PowerLabel())
            )
            .Grow()
            .Align(Pivot.Center);

    /// <summary>
    /// The tabContainer group stays empty here and only reserves space for the tabs.
    /// </summary>
    private static SceneObject Owned() =>
        Kit.Frame(
                "owned",
                Kit.Column(
                        Kit.Group("tabContainer", GridWidth, EquipmentTabTemplate.Height),
                        Kit.Column("inventoryView", Kit.List("scrollView").Stretch()).Grow().With(new PetInventoryView())
                    )
                    .Gap(8)
                    .Width(GridWidth)
                    .Grow(),
                Kit.InventoryTabs("inventoryTabView", "ARCANA_AEON", "EQUIPMENT")
            )
            .Padding(16)
            .Gap(6);

    /// <summary>
    /// The number of skill rows comes from PetBarInfoView, so that the view and the tree agree on
    /// it.
    /// </summary>
    private static SceneObject Sheet() =>
        Kit.Frame(
                "sheet",
                Kit.Column(
                        "petBarInfoView",
                        Kit.Row(
                            Kit.Icon("spFamily", "", 56),
                            Kit.Column(Kit.Text("lbName", TextLook.Heading), Kit.Text("lbLevel", TextLook.Strong)).Gap(2).Grow()
                        ),
                        Kit.Text("lbLore").Align(Pivot.Left),
                        Kit.Strip(
                                "stat",
                                Kit.Icon("sp_stat", "sword", 24),
                                Kit.Text("lb_stat", "STAT_Atk").Grow(),
                                Kit.Text("lbAttack", TextLook.Value)
                            )
                            .Gap(8),
                        Kit.Text("lb_skills", "SKILLS", TextLook.Heading).Align(Pivot.Left),
                        Kit.List(
                            "skills",
                            Kit.Column("skillRows", Enumerable.Range(0, PetBarInfoView.SkillRows).Select(_ => SkillRow()))
                                .Gap(8)
                                .Align(Pivot.Top)
                        )
                    )
                    .Gap(8)
                    .Grow()
                    .With(new PetBarInfoView())
            )
            .Width(SheetWidth);

    /// <summary>
    /// Node names repeat in every row, so a lookup has to start from the row and not from the
    /// sheet.
    /// </summary>
    private static SceneObject SkillRow() =>
        Kit.Row(
                Kit.Icon("spSkill", "", 44),
                Kit.Column(Kit.Text("lbSkillName", TextLook.Strong), Kit.Text("lbSkillDesc").Align(Pivot.Left)).Gap(0).Grow()
            )
            .Gap(8);
}
