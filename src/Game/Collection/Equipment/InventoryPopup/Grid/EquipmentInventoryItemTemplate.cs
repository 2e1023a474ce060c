/*
 * Builds the grid cell: the skill icons, and in the top right corner a lock, hidden at first,
 * beside the equipped mark, under the names that EquipmentInventoryItemView binds.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.NEW_BASE_INVENTORY_ITEM)]
internal sealed class EquipmentInventoryItemTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Cell("cell")
            .With(
                Kit.CellSkills(Look.CellSize),
                Kit.Row("marks", Kit.Icon("sp_locked", "lock", 20).Hidden(), Kit.EquippedMark("sp_equipped"))
                    .Gap(0)
                    .Dock(Pivot.TopRight, 3, 3)
            );
}
