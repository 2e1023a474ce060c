namespace Vitrail.Lobby;

/// <summary>The cell of all inventories. Marks that not every kind of thing has wait until they are switched on.</summary>
[Template(AssetPaths.BASE_INVENTORY_ITEM)]
[Template(AssetPaths.NEW_BASE_INVENTORY_ITEM)]
internal sealed class BaseInventoryItemTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Cell("cell")
            .With(
                Mark("sp_equipped", "check", Pivot.TopLeft),
                Mark("sp_fragment", "shard", Pivot.TopLeft),
                Mark("sp_watch_ad", "video", Pivot.TopRight)
            );

    private static SceneObject Mark(string name, string icon, Pivot corner) => Kit.Icon(name, icon, 24).Dock(corner, 3, 3).Hidden();
}
