/*
 * Builds the scene trees of the board of free rewards: the popup itself and the card that stands
 * for one reward. The popup stacks the level strip from Level, a grid and a bottom row, while the
 * card is a template of its own with its own asset path. Each tree ends by attaching the component
 * that drives it, so the named nodes exist by then.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.ADS_FREE_REWARD_POPUP)]
internal sealed class AdsFreeRewardPopupTemplate : ITemplate
{
    /// <summary>
    /// The grid of four columns gets no cards here; they come from the separate item template
    /// below.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Popup(
                "AdsFreeRewardPopup",
                "FREE_REWARDS_TITLE",
                Level(),
                Kit.Grid("tableItemView", 4).Gap(10),
                Kit.Row(Kit.Text("lb_note", "NOTHING_CHARGED").Grow(), Kit.Button("btn_link", "REMOVE_ADS", Tone.Violet, height: 44))
            )
            .Gap(14)
            .With(new AdsFreeRewardPopup());

    /// <summary>
    /// The middle column grows, so the progress bar takes whatever width the badge, the milestone
    /// and the button leave.
    /// </summary>
    private static SceneObject Level() =>
        Kit.Strip(
                "level",
                Kit.Badge("badge", label: "lbl_poolLevel"),
                Kit.Column(
                        Kit.Text("lb_desc", "FREE_REWARDS_DESC", TextLook.Strong),
                        Kit.Bar("sp_currentPrrogress", tone: Tone.Amber, height: 26, label: "lbl_currentProgress").Stretch()
                    )
                    .Gap(6)
                    .Grow(),
                Kit.Item("milestoneItemView", 76),
                Kit.Button("btn_rate", "RARITY_RATE", Tone.Blue, height: 44)
            )
            .Padding(16, 10)
            .Gap(Look.Margin);
}

[Template(AssetPaths.ADS_FREE_ITEM_VIEW)]
internal sealed class AdsFreeRewardItemViewTemplate : ITemplate
{
    /// <summary>
    /// Shared by both buttons and the claimed strip, so the card keeps its height whichever of them
    /// is visible.
    /// </summary>
    private const int ButtonHeight = 44;

    /// <summary>
    /// The claimed strip starts hidden. Its timer has a fixed width, so the centred strip doesn't
    /// shift as the digits change.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Glass(
                "AdsFreeRewardItemView",
                Kit.Row(Kit.Item("itemView"), Kit.Column(Kit.Text("lb_tier", TextLook.Heading), Kit.Text("lb_itemDesc")).Gap(2).Grow()),
                Kit.Button("btn_free", "FREE", height: ButtonHeight).Stretch(),
                Kit.Button("btn_ads", "WATCH", Tone.Blue, height: ButtonHeight).With(Kit.Icon("sp_video", "video", 28)).Stretch(),
                Kit.Strip("wg_claimed", Kit.Icon("sp_clock", "clock", 24), Kit.Text("lb_timer", TextLook.Strong).Width(90))
                    .Height(ButtonHeight)
                    .Align(Pivot.Center)
                    .Hidden()
            )
            .Width(250)
            .With(new AdsFreeRewardItemView());
}
