/*
 * Builds a column of a 100-unit item cell over a small name label, 138 units wide.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.RARITY_ITEM_VIEW_WRAP)]
internal sealed class RarityItemViewWrapTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Column("RarityItemViewWrap", Kit.Item("itemView", 100), Kit.Text("lb_name", TextLook.Small).Width(138))
            .Gap(4)
            .With(new RarityItemViewWrap());
}
