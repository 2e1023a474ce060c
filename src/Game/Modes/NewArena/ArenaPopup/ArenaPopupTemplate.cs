/*
 * Builds the scene tree of the arena's home screen: a resource bar, then a row with the player's
 * standing beside a frame of tabs and their contents. Build attaches the ArenaPopup that runs the
 * screen, while MyRank and Content attach the views for their own parts. The node names tie the
 * tree to those views: tbTab, tbContent and seasonEnd, for instance, are child fields of
 * ArenaPopup, so a name has to change in both places.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.NEW_MAIN_PVP)]
internal sealed class ArenaPopupTemplate : ITemplate
{
    /// <summary>
    /// The path is not read, because the class is registered for a single asset.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Page(
                "ArenaPopup",
                Kit.ResourceBar("ARENA"),
                Kit.Row(MyRank(), Kit.Frame("content", Tabs(), Contents().Grow()).Padding(18).Gap(8).Grow())
            )
            .With(new ArenaPopup());

    /// <summary>
    /// Keep these in the order of ArenaTab: ArenaPopup casts a tab's index to that enum. The quest
    /// tab has the red dot because UpdateStatus switches icon_notify there.
    /// </summary>
    private static SceneObject Tabs() =>
        Kit.TabBar(
            "tbTab",
            Kit.Tab("tabBattle", "ARENA_TAB_BATTLE", "swords"),
            Kit.Tab("tabHistory", "ARENA_TAB_HISTORY", "scroll"),
            Kit.Tab("tabRanking", "ARENA_TAB_RANKING", "crown"),
            Kit.Tab("tabShop", "SHOP", "laurel"),
            Kit.Tab("tabQuest", "ARENA_TAB_QUEST", "book").With(Kit.RedDot())
        );

    /// <summary>
    /// Same order as Tabs, since ArenaPopup shows the content with the selected tab's index: the
    /// ranking, at index 2, belongs to the third tab.
    /// </summary>
    private static SceneObject Contents() =>
        Kit.Column(
            "tbContent",
            Content(
                new ArenaContentBattle(),
                Kit.Column("opposites").Gap(4).Align(Pivot.Top).Grow(),
                Kit.Row(
                    Kit.Text("lbLoss").Align(Pivot.Left).Grow(),
                    Kit.Button("btnRefresh", "", Tone.Blue, width: 280, height: 44, label: "lbRefresh")
                )
            ),
            Content(
                new ArenaContentHistory(),
                Kit.Text("lbEmpty", "ARENA_NO_HISTORY", TextLook.Hint).Dock(Pivot.Center),
                Kit.List("scHistory", Kit.Column("tbHistory").Gap(4))
            ),
            Content(
                new ArenaContentRanking(),
                Kit.List("scRank", Kit.Column("tbRank").Gap(ArenaLeaderboardView.RowGap)),
                ArenaLeaderboardView.Build("currentUserRank")
            ),
            Content(new ArenaContentShop(), Kit.List("scShop", Kit.Grid("tbShop", 5).Gap(8)), Kit.Countdown("remain", "ARENA_REFRESH_IN")),
            Content(new ArenaContentQuest(), Kit.List("scQuest", Kit.Column("tbQuest").Gap(4)), Kit.Countdown("remain", "ARENA_REFRESH_IN"))
        );

    /// <summary>
    /// Starts hidden; ArenaPopup.SelectTab hides all contents and then shows the chosen one. The
    /// node is named after the view's runtime type.
    /// </summary>
    private static SceneObject Content(AbsArenaContent view, params IEnumerable<SceneObject> children) =>
        Kit.Column(view.GetType().Name, children).Gap(8).Grow().Hidden().With(view);

    /// <summary>
    /// The seasonEnd countdown sits in this frame, yet ArenaPopup holds and starts it. The dot on
    /// btnReward is driven by its own ArenaRewardNotifyView, not by MyRankView.
    /// </summary>
    private static SceneObject MyRank() =>
        Kit.Frame(
                "myRankView",
                Kit.Column(Kit.Text("lbName", "", TextLook.Title, 260, 36), Kit.Text("lbLevel", TextLook.Value)).Gap(0),
                ArenaProgressView.Build("rankProgress", roseSize: 230),
                Kit.Column(
                        Kit.Value("streak", "ARENA_WIN_STREAK", label: "lbWinStreak"),
                        Kit.Value("record", "ARENA_WINS_LOSSES", label: "lbLose")
                    )
                    .Gap(4),
                Kit.Spacer(),
                Kit.Column(Kit.Text("lb_season", "BOSSMODE_SEASON_ENDS_IN", TextLook.Small), Kit.Countdown("seasonEnd")).Gap(0),
                Kit.Row(
                        Kit.IconButton("btnHallOfFame", "trophy", size: 42),
                        Kit.Button("btnReward", "REWARDS", Tone.Amber, width: 166).With(Kit.RedDot()).With(new ArenaRewardNotifyView()),
                        Kit.IconButton("btnTooltip", "question", size: 42)
                    )
                    .Gap(6)
            )
            .Padding(18)
            .Gap(8)
            .Width(304)
            .With(new MyRankView());
}
