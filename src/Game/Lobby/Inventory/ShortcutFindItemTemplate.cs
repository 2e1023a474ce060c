namespace Vitrail.Lobby;

[Template(AssetPaths.SHORTCUT_FIND_ITEM)]
internal sealed class ShortcutFindItemTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Column(
                "ShortcutFindItem",
                Kit.Icon("sp_icon", "chest", 72),
                Kit.Text("lb_shortCut", TextLook.Heading),
                Kit.Button("btn_shortCut", "SHOP_CARD").Hidden()
            )
            .Width(400)
            .With(new ShortcutFindItem());
}
