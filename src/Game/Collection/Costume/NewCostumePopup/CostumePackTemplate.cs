/*
 * Builds one card of the shop's list, a pressable cell with picture, name, lock and count, and
 * attaches the CostumePackWrapItem that fills it and handles its click.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.COSTUME_PACK_VIEW)]
internal sealed class CostumePackTemplate : ITemplate
{
    /// <summary>
    /// The picture of 112 with the padding of 12 on both sides needs 136, which fits into the
    /// height of 140.
    /// </summary>
    private const int Width = 280,
        Height = 140;

    /// <summary>
    /// The chevron is docked to the card's corner, outside the row, so it takes no room from the
    /// name and count.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Pressable("CostumePackWrapItem", new CellForm(Look.Rarity(1)), Width, Height)
            .With(
                Kit.Row(
                        "content",
                        Kit.Group("picture", 112, 112).With(Kit.Icon("spIcon", "", 112).At(0, 0)),
                        Kit.Column(
                                Kit.Text("lbName", TextLook.Strong),
                                Kit.Row(Kit.Icon("iconLock", "lock", 22), Kit.Text("lbCount", TextLook.Value)).Gap(6)
                            )
                            .Gap(6)
                            .Align(Pivot.Left)
                            .Grow()
                    )
                    .Padding(12)
                    .Gap(8)
                    .Fill(),
                Kit.Icon("spHighlight", "chevron", 30).Dock(Pivot.BottomRight, 12, 12)
            )
            .With(new CostumePackWrapItem());
}
