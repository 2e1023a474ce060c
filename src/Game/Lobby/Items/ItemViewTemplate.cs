/*
 * Builds one item cell: a square group with a press area, a button, the ItemView component and
 * named layers for background, icon, border, marks and quantity. Build serves the asset path at
 * the default size, while Make is the shared path for cells embedded in other templates. Sizes and
 * offsets derive from the size argument, so a cell of another size keeps its proportions.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.ITEM_VIEW)]
internal sealed class ItemViewTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("ItemView");

    /// <summary>Other templates call <c>Kit.Item</c>.</summary>
    public static SceneObject Make(string name, int size = Look.CellSize)
    {
        // The mark is cut to a whole number while the corner offset keeps its fraction: a size of
        // 76 gives 22 and 22.8.
        var (mark, corner) = (size * 3 / 10, size * 0.3f);
        var quantityLook = size > Look.CellSize * 1.3f ? TextLook.Heading : TextLook.Value;
        return Kit.Group(name, size, size)
            .With(new PressArea { Enabled = false })
            .With(new Button())
            .With(new ItemView())
            .With(
                new SceneObject("wg_select", new Shape(new GlowForm(Look.Focus), size, size)).Hidden(),
                Frame("sp_bg", "bg_rarity_base", size),
                new SceneObject("sp_icon", new Sprite()).At(0, size * 0.04f),
                Frame("sp_border", "border_rarity_base", size),
                new SceneObject("sp_fragment", new Sprite { Width = size / 4, Height = size / 4 }).At(corner, corner),
                Kit.Icon("wg_equipped", "user", mark).At(-corner, corner).Hidden(),
                Kit.Icon("sp_select", "check", size / 2).Hidden(),
                Kit.Text("lb_quantity", "", quantityLook, size - 14, pivot: Pivot.Right).At(size / 2f - 9, 15 - size / 2f)
            );
    }

    private static SceneObject Frame(string name, string picture, int size)
    {
        var sprite = new Sprite(AtlasNames.ATLAS_ELEMENT, picture);
        sprite.SetSize(size, size);
        return new(name, sprite);
    }
}
