/*
 * Builds the row of a login provider with its icon, its name, the linked mark and the link button.
 * The mark starts hidden, and LinkProviderItemView.UpdateStatus later shows either the mark or the
 * button.
 */
namespace Vitrail.Online;

[Template(AssetPaths.LINK_PROVIDER_ITEM_VIEW)]
internal sealed class LinkProviderItemViewTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("LinkProviderItemView");

    public static SceneObject Make(string name) =>
        Kit.Strip(
                name,
                Kit.Icon("sp_icon", "user", 42),
                Kit.Text("lb_text", TextLook.Strong).Grow(),
                Kit.Row("linkedMark", Kit.Icon("sp_check", "check", 26), Kit.Text("lb_sub", "ACCOUNT_LINKED", TextLook.Growth))
                    .Gap(6)
                    .Hidden(),
                Kit.Button("btn_link", "ACCOUNT_LINK", height: 44)
            )
            .Height(60)
            .With(new LinkProviderItemView());
}
