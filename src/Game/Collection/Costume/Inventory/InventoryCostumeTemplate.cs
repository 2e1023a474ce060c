/*
 * Builds the nodes that InventoryCostumeView drives; the list of sets starts hidden, because it
 * shares its place with the grid and only one of them shows at a time.
 */
namespace Vitrail.Collection;

internal static class InventoryCostumeTemplate
{
    /// <summary>
    /// The names equal those of the view's [Child] fields, so a name must change in both places.
    /// </summary>
    public static SceneObject Make(string name, int width) =>
        Kit.Column(
                name,
                Kit.Group("tab", width, CostumeTabTemplate.Height),
                Kit.Text("lbTab", TextLook.Heading),
                Kit.Column("inventoryView", Kit.List("scrollView").Stretch()).Grow().With(new CostumeInventoryView()),
                Kit.List("scrollViewForSet", Kit.Column("tableForSet").Gap(8).Align(Pivot.Top)).Hidden()
            )
            .Gap(6)
            .Width(width)
            .Grow()
            .With(new InventoryCostumeView());
}
