/*
 * Builds the full-size reward view, with children named like the fields that DungeonRewardView
 * marks as children.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.DUNGEON_REWARD_ITEM_VIEW)]
internal sealed class DungeonRewardViewTemplate : ITemplate
{
    public const int CellSize = 72;

    private const int Width = 114;
    private const int NameHeight = 34;

    /// <summary>
    /// The height is 72 + 34 = 106: the cell, centred at 17, spans -19 to 53, and the name, centred
    /// at -36, spans -53 to -19.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Group("DungeonRewardItemView", Width, CellSize + NameHeight)
            .With(new PressArea())
            .With(new Button())
            .With(new DungeonRewardView())
            .With(
                Kit.Group("cell", CellSize, CellSize).At(0, NameHeight / 2f).With(ItemViewTemplate.Make("itemView", CellSize)),
                Kit.Text("lb_name", "", TextLook.Small, Width, NameHeight).At(0, -CellSize / 2f)
            );
}
