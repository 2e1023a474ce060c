/*
 * Builds the scene tree of the reward popup: rank tabs above the claim button in one column, and
 * beside it a frame with the kind tabs and a scrolling list of rows. Build attaches
 * ArenaRewardPopup, which finds the parts by name and addresses tabs and rows by index. The rows
 * are made once, up front, and the popup refills them at each selection.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_REWARD_POPUP)]
internal sealed class ArenaRewardPopupTemplate : ITemplate
{
    /// <summary>
    /// Rows may not be fewer than NewArenaUtils.MAX_TIER, as the popup gives each tier a row by
    /// index. It also limits how many bands of places can be listed.
    /// </summary>
    private const int Rows = 8,
        ItemsInRow = 8,
        TabsWidth = 260;

    /// <summary>
    /// Both sets of tabs have a fixed order: ranks are reversed because the popup counts down from
    /// GrandChampion, and kinds follow ArenaRewardType.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Page(
                "ArenaRewardPopup",
                Kit.ResourceBar("REWARDS"),
                Kit.Row(
                    Kit.Column(
                            Kit.SideTabs("tableTab", Enum.GetValues<ArenaRankName>().Reverse().Select(RankTab)).Width(TabsWidth),
                            Kit.Spacer(),
                            Kit.Button("btnClaim", "CLAIM", width: TabsWidth, height: 60)
                        )
                        .Width(TabsWidth),
                    Kit.Frame(
                            "content",
                            Kit.TabBar(
                                "kindTabs",
                                Kit.Tab("tabSeason", "SEASONAL", "trophy"),
                                Kit.Tab("tabTier", "ARENA_TAB_TIER", "arrow-rise"),
                                Kit.Tab("tabDaily", "ARENA_TAB_DAILY", "calendar").With(Kit.RedDot()).With(new ArenaRewardNotifyView())
                            ),
                            Kit.List("scrollViewItem", Kit.Column("tableItem", Enumerable.Range(0, Rows).Select(_ => Row())).Gap(6))
                        )
                        .Padding(18)
                        .Grow()
                )
            )
            .With(new ArenaRewardPopup());

    /// <summary>
    /// The enum's name yields both the node's name and the text key: Gold gives tabGold and GOLD.
    /// The icon is left empty at first, then set to the rank's badge from the atlas.
    /// </summary>
    private static SceneObject RankTab(ArenaRankName rank)
    {
        var tab = Kit.SideTab($"tab{rank}", $"{rank}".ToUpperInvariant(), icon: "");
        tab.FindChild("sp_icon")!.Size(42, 42).Get<Sprite>()!.Show(AtlasNames.ATLAS_ELEMENT, ArenaRankView.BadgeOf(rank));
        return tab;
    }

    /// <summary>
    /// The amber bed bears the name currentMask because ArenaRewardItemView switches it on for the
    /// player's own tier.
    /// </summary>
    private static SceneObject Row() =>
        Kit.Strip(
                "ArenaRewardItemView",
                ArenaKit.RowBed("currentMask", Tone.Amber),
                ArenaRankView.Build("rankView", 76),
                Kit.Column(Kit.Text("lbTitle", TextLook.Heading).Align(Pivot.Left), Kit.Text("lbDesc").Align(Pivot.Left)).Gap(2).Grow(),
                Kit.Items("tbItem", ItemsInRow, 76)
            )
            .Height(98)
            .Gap(16)
            .With(new ArenaRewardItemView());
}
