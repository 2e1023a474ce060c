/*
 * Builds one row for SubStatsItemView: glow, dot, description, value and level. The part names
 * must match the view's child fields. The description grows to take the free width, which keeps
 * the value and level at the right.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.SUB_STATS_ITEM_VIEW)]
internal sealed class SubStatsItemViewTemplate : ITemplate
{
    private const int RowHeight = 25;

    public SceneObject Build(string path)
    {
        var row = Kit.Strip(
                "SubStatsItemView",
                Highlight(),
                Kit.Icon("sp_dot", "diamond", 16),
                Kit.Text("lb_desc", TextLook.Small).Grow(),
                Kit.Text("lb_stat", TextLook.Value),
                Kit.Text("lb_level", TextLook.Small).Width(36).Align(Pivot.Right)
            )
            .Padding(6, 2)
            .Gap(6)
            .With(new SubStatsItemView());
        row.Get<Flow>()!.MinHeight = RowHeight;
        return row;
    }

    /// <summary>
    /// Hidden until the view activates it, which plays the fade from 1 to 0. It ends at 0.8
    /// seconds, shortly before the view's one-second colour tween.
    /// </summary>
    private static SceneObject Highlight() =>
        new SceneObject("fx", new Shape { Form = new GlowForm(Look.Growth, 4) })
            .Fill()
            .With(
                new TweenAlpha
                {
                    From = 1,
                    To = 0,
                    Duration = 0.8f,
                    PlaysOnActivation = true,
                }
            )
            .Hidden();
}
