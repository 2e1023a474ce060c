namespace Vitrail.Showroom;

/// <summary>All pictures of the common atlas with their names.</summary>
internal sealed class IconsPage : IGalleryPage
{
    private const int PerLine = 14;

    public string Name => "Icons";

    public SceneObject Build()
    {
        var cells = Kit.Cells("icons", PerLine, 86, 84);
        foreach (var name in Atlas.Find(Kit.IconAtlas)?.SpriteNames.Order() ?? Enumerable.Empty<string>())
            cells.With(
                Kit.Group(name, 84, 82).With(Kit.Icon("sp", name, 52).At(0, 10), Kit.Text("lb", name, TextLook.Small, 82).At(0, -32))
            );
        return Kit.Group("all icons", 1280, 720).With(Kit.Backdrop(), Kit.Frame("frame", 1250, 640), Kit.List("list", 1210, 600, cells));
    }
}
