/*
 * Builds four assets with one class: the leaderboard, its row, the prize popup and its band of
 * ranks. Build chooses by path, both popups share Boards, and Row serves as list item as well as
 * the hero's own row. Object names match the [Child] fields of the view attached to each tree.
 */
namespace Vitrail.Events;

[Template(AssetPaths.RECURRING_EVENT_LEADERBOARD_POPUP)]
[Template(AssetPaths.RECURRING_EVENT_LEADERBOARD_ITEM_VIEW)]
[Template(AssetPaths.RANKING_REWARD_POPUP)]
[Template(AssetPaths.RANKING_REWARD_ROW)]
internal sealed class LeaderboardTemplate : ITemplate
{
    private const int ListWidth = 620;

    /// <summary>
    /// The last arm takes whatever is left, which among the four registered paths is
    /// RANKING_REWARD_ROW. A further template needs its own arm above it.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.RECURRING_EVENT_LEADERBOARD_POPUP => Leaderboard(),
            AssetPaths.RECURRING_EVENT_LEADERBOARD_ITEM_VIEW => Row("RecurringEventLeaderboardItemView"),
            AssetPaths.RANKING_REWARD_POPUP => Kit.Popup("RankingRewardPopup", "REWARDS", Boards(420)).With(new RankingRewardBoard()),
            _ => Band(),
        };

    /// <summary>
    /// The hero's own row joins the column after the list, outside scrollView, so it stays in place
    /// while the table scrolls.
    /// </summary>
    private static SceneObject Leaderboard() =>
        Kit.Popup(
                "RecurringEventLeaderboardPopup",
                "FESTIVAL_BOARDS",
                Boards(340).With(Row("userLeaderboardRow")),
                Kit.Row(
                    Kit.Button("btnShowRankingReward", "REWARDS", Tone.Blue),
                    Kit.Button("btnClaim", "CLAIM").With(Kit.RedDot("notifyClaimReward"))
                )
            )
            .With(new RecurringEventLeaderboardPopup());

    /// <summary>
    /// The table starts empty inside scrollView; the popups fill it with rows in PasteData.
    /// </summary>
    private static SceneObject Boards(int height) =>
        Kit.Column(
                Kit.TabBar("boards", Kit.Tab("dailyButton", "FESTIVAL_BOARD_DAILY"), Kit.Tab("totalButton", "FESTIVAL_BOARD_TOTAL")),
                Kit.List("scrollView", Kit.Column("table").Gap(4)).Size(ListWidth, height)
            )
            .Gap(8);

    /// <summary>
    /// The gold badge is only the starting form, since the row's Show sets a medal or clears it.
    /// </summary>
    private static SceneObject Row(string name) =>
        Kit.Strip(
                name,
                new SceneObject("rankIcon", new Shape(new BadgeForm(Look.Gold), 58, 38)).With(Kit.Text("lb_rank", "", TextLook.Strong, 50)),
                Kit.Text("lb_name", TextLook.Strong).Align(Pivot.Left).Grow(),
                Kit.Text("lb_token", TextLook.Strong),
                Kit.Icon("tokenIcon", "coin", 32)
            )
            .With(new RecurringEventLeaderboardItemView());

    private static SceneObject Band() =>
        Kit.Strip("RankingRewardRow", Kit.Text("lb_rank", TextLook.Heading).Align(Pivot.Left).Grow(), Kit.Items("ItemViews", 4, 68))
            .Padding(Look.Margin, 4)
            .With(new RankingItemRow());
}
