/*
 * Builds the row that UserDataCompareItemView fills, with node names equal to its child fields.
 * Build serves the asset path, while Make lets other templates embed the row under a name of their
 * own.
 */
namespace Vitrail.Online;

[Template(AssetPaths.USER_DATA_COMPARER_ITEM_VIEW)]
internal sealed class UserDataCompareItemViewTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("UserDataCompareItemView");

    /// <summary>
    /// The row starts in the owned state, with wg_lock hidden, until Show or Lock sets both panels.
    /// The fixed widths keep level and currency aligned across rows, while the name column takes
    /// the remaining space.
    /// </summary>
    public static SceneObject Make(string name) =>
        Kit.Strip(
                name,
                Kit.Icon("sp_avatar", "user", 56),
                Kit.Row(
                        "wg_info",
                        Lines(Kit.Text("lb_name", TextLook.Strong), Kit.Text("lb_worldMap", TextLook.Small)).Grow(),
                        Lines(Kit.Text("lb_level", TextLook.Value), Kit.Text("lb_lbPlayTime", TextLook.Small)).Width(72),
                        Lines(Kit.Price("blood", "ruby-dust", label: "lb_blood"), Kit.Price("soul", "sapphire", label: "lb_soul"))
                            .Width(130)
                    )
                    .Gap(6)
                    .Grow(),
                Kit.Row("wg_lock", Kit.Icon("sp_lock", "lock", 28)).Grow().Hidden()
            )
            .Height(72)
            .With(new UserDataCompareItemView());

    private static SceneObject Lines(SceneObject upper, SceneObject lower) =>
        Kit.Column(upper.Align(Pivot.Left), lower.Align(Pivot.Left)).Gap(2);
}
