namespace Vitrail.Collection;

/// <summary>The panel lies exactly over the right column of the inventory.</summary>
[Template(AssetPaths.EQUIPMENT_COMPARE_POPUP)]
internal sealed class EquipmentComparePopupTemplate : ITemplate
{
    private const int PanelWidth = 318;

    public SceneObject Build(string path) =>
        EquipmentInfoViewTemplate
            .OverRightColumn("EquipmentComparePopup", EquipmentInfoViewTemplate.Make("infoView", PanelWidth))
            .With(new EquipmentComparePopup());
}
