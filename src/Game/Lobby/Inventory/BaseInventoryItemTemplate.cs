namespace Vitrail.Lobby;

/// <summary>The cell of all inventories. Marks that not every kind of thing has wait until they are switched on.</summary>
[Template(AssetPaths.BASE_INVENTORY_ITEM)]
internal sealed class BaseInventoryItemTemplate : ITemplate
{
    private const int PlateWidth = Look.CellSize - 6,
        PlateHeight = 20;

    public SceneObject Build(string path) =>
        Kit.Cell("cell")
            .With(
                NamePlate().Dock(Pivot.Top, 0, 3).Hidden(),
                Mark("sp_equipped", "check", Pivot.TopLeft),
                Mark("sp_fragment", "shard", Pivot.TopLeft),
                Mark("sp_watch_ad", "video", Pivot.TopRight),
                Kit.Row("wgSkills").Gap(2).Dock(Pivot.Left, 3, 0).Hidden()
            );

    private static SceneObject Mark(string name, string icon, Pivot corner) => Kit.Icon(name, icon, 24).Dock(corner, 3, 3).Hidden();

    private static SceneObject NamePlate() =>
        new SceneObject("sp_bgName", new Shape(new PlainForm(Look.Row), PlateWidth, PlateHeight)).With(
            Kit.Text("lb_name", "", TextLook.Small, PlateWidth, PlateHeight)
        );
}
