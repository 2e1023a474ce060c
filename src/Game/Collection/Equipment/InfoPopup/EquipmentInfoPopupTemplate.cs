/*
 * Builds the widget tree of the equipment popup in code. The names btn_mask and infoView equal
 * those of the popup's Child fields, so rename them together.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.EQUIPMENT_INFO_POPUP)]
internal sealed class EquipmentInfoPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Container(
                "EquipmentInfoPopup",
                null,
                new ColumnFlow { FitsScreen = true },
                [Kit.Mask("btn_mask").FadeIn(), EquipmentInfoViewTemplate.Make("infoView", 400).Grow()]
            )
            .With(new Panel { GrowsIn = true })
            .With(new EquipmentInfoPopup());
}
