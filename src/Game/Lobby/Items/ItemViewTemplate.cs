namespace Vitrail.Lobby;

[Template(AssetPaths.ITEM_VIEW)]
internal sealed class ItemViewTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("ItemView");

    /// <summary>For templates that hold some.</summary>
    public static SceneObject Make(string name, int size = Look.CellSize) =>
        Kit.Group(name, size, size)
            .With(new ItemView())
            .With(
                Frame("sp_bg", "bg_rarity_base", size),
                new SceneObject("sp_icon", new Sprite()).At(0, size * 0.04f),
                Frame("sp_border", "border_rarity_base", size),
                new SceneObject("sp_fragment", new Sprite { Width = size / 4, Height = size / 4 }).At(size * 0.31f, size * 0.31f),
                Kit.Text("lb_quantity", "", size > Look.CellSize * 1.3f ? TextLook.Heading : TextLook.Value, size - 14, pivot: Pivot.Right)
                    .At(size / 2f - 9, 15 - size / 2f)
            );

    private static SceneObject Frame(string name, string picture, int size)
    {
        var sprite = new Sprite(AtlasNames.ATLAS_ELEMENT, picture);
        sprite.SetSize(size, size);
        return new(name, sprite);
    }
}
