namespace Vitrail.Lobby;

/// <summary>The cell of all inventories. Marks that not every kind of thing has wait until they are switched on.</summary>
[Template(AssetPaths.BASE_INVENTORY_ITEM)]
[Template(AssetPaths.NEW_BASE_INVENTORY_ITEM)]
internal sealed class BaseInventoryItemTemplate : ITemplate
{
    private const int Mark = 24,
        Corner = Look.CellSize / 2 - 15;

    public SceneObject Build(string path) =>
        Kit.Cell("cell")
            .With(
                Kit.Icon("sp_equipped", "check", Mark).At(-Corner, Corner).Hidden(),
                Kit.Icon("sp_fragment", "shard", Mark).At(-Corner, Corner).Hidden(),
                Kit.Icon("sp_watch_ad", "video", Mark).At(Corner, Corner).Hidden()
            );
}
