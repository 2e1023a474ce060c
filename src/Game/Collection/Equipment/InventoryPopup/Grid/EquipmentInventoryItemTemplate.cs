namespace Vitrail.Collection;

[Template(AssetPaths.NEW_BASE_INVENTORY_ITEM)]
internal sealed class EquipmentInventoryItemTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Cell("cell")
            .With(
                Kit.CellSkills(Look.CellSize),
                Kit.Row("marks", Kit.Icon("sp_locked", "lock", 20).Hidden(), Kit.Icon("sp_equipped", "check", 26).Hidden())
                    .Gap(0)
                    .Dock(Pivot.TopRight, 3, 3)
            );
}
