/*
 * Lists the sprites of the atlas Kit.IconAtlas in sorted order in a scrolling grid, with the name
 * under each picture; the names come from the atlas itself, so a new sprite appears without a
 * change here.
 */
namespace Vitrail.Showroom;

/// <summary>All pictures of the common atlas with their names.</summary>
internal sealed class IconsPage : IGalleryPage
{
    /// <summary>
    /// 14 cells of 82 with gaps of 2 take 14 * 82 + 13 * 2 = 1174 across.
    /// </summary>
    private const int PerLine = 14;

    public string Name => "Icons";

    public SceneObject Build() =>
        Kit.Column(
            "all icons",
            Kit.Backdrop(),
            Kit.Frame(
                    "frame",
                    Kit.List("list", Kit.Grid("icons", PerLine, Atlas.Find(Kit.IconAtlas)!.SpriteNames.Order().Select(Icon)).Gap(2))
                )
                .Height(640)
        );

    private static SceneObject Icon(string name) =>
        Kit.Column(name, Kit.Icon("sp", name, 52), Kit.Text("lb", name, TextLook.Small)).Gap(4).Size(82, 82);
}
