/*
 * Builds the scene objects of the location popup and of a single row in its list, one class
 * serving both asset paths. The names of the parts are those of the [Child] fields in the attached
 * views, so a part and its field should be renamed together.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.EQUIPMENT_MATERIAL_LOCATION_POPUP)]
[Template(AssetPaths.EQUIPMENT_MATERIAL_LOCATION_ITEM_VIEW)]
internal sealed class EquipmentMaterialLocationPopupTemplate : ITemplate
{
    /// <summary>
    /// Any path but the popup's gives a row, so a third template path would need a branch of its
    /// own.
    /// </summary>
    public SceneObject Build(string path) => path == AssetPaths.EQUIPMENT_MATERIAL_LOCATION_POPUP ? Popup() : Source();

    /// <summary>
    /// The table column starts without children; the popup's ShowSources fills it with rows made by
    /// Source.
    /// </summary>
    private static SceneObject Popup() =>
        Kit.Popup(
                "EquipmentMaterialLocationPopup",
                "WHERE_TO_FIND",
                Kit.Row(
                        "resource",
                        Kit.Item("itemView"),
                        Kit.Column(Kit.Text("lb_name", TextLook.Heading), Kit.Text("lb_info")).Gap(4).Grow()
                    )
                    .Gap(16),
                Kit.Column("table").Gap(6),
                Kit.Button("btn_ok", "BTN_OK", Tone.Violet)
            )
            .Width(640)
            .With(new EquipmentMaterialLocationPopup());

    private static SceneObject Source() =>
        Kit.Strip(
                "EquipmentMaterialLocationItemView",
                Kit.Icon("sp_icon", "", 52),
                Kit.Column(Kit.Text("lb_difficulty", TextLook.Strong), Kit.Text("lb_mapName")).Gap(0).Grow(),
                Kit.Text("lb_availble"),
                Kit.Button("btn_go", "GO", height: 42)
            )
            .Padding(Look.Gap, 8)
            .With(new EquipmentMaterialLocationItemView());
}
