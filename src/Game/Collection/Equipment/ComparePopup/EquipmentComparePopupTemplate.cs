namespace Vitrail.Collection;

/// <summary>The panel lies exactly over the right column of the inventory.</summary>
[Template(AssetPaths.EQUIPMENT_COMPARE_POPUP)]
internal sealed class EquipmentComparePopupTemplate : ITemplate
{
    private const int PanelWidth = 318;

    public SceneObject Build(string path) =>
        Kit.Column(
                "EquipmentComparePopup",
                Kit.Row().Height(PageKit.HeaderHeight),
                Kit.Row(Kit.Spacer(), EquipmentInfoViewTemplate.Make("infoView", PanelWidth))
                    .Width(Interface.MinWidth - 2 * PageKit.SideMargin)
                    .Grow()
            )
            .Padding(PageKit.SideMargin, PageKit.TopMargin)
            .Fill()
            .With(new Panel())
            .With(new EquipmentComparePopup());
}
