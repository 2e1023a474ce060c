namespace Vitrail.Lobby;

[Template(AssetPaths.INVENTORY_FILTER_VIEW)]
internal sealed class InventoryFilterTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Row("InventoryFilterView", Kit.Icon("spriteFilter", "gem", 30), Kit.DropDown("popupList_sort", 170))
            .With(new InventoryFilterView());
}
