/*
 * Builds the row that DungeonGetStarConditionView drives; the names sp_star and lb_desc match that
 * view's child fields. Build ignores its path.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.STAR_CONDITION_VIEW)]
internal sealed class DungeonGetStarConditionViewTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("DungeonStarConditionView");

    public static SceneObject Make(string name) =>
        Kit.Row(name, Kit.Icon("sp_star", "star-empty", 24), Kit.Text("lb_desc", TextLook.Strong).Grow())
            .Gap(8)
            .With(new DungeonGetStarConditionView());
}
