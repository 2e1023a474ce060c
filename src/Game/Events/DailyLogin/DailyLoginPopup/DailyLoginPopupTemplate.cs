/*
 * Builds the scene trees of the calendar popup and of its small day cell, chosen by asset path.
 * Menu stacks the tabs over the two pages, Calendar lays out a week, and Day makes both the small
 * cells and the big one. Node names such as lb_day and wg_today match the [Child] fields of the
 * views attached here, so a name must change in both places.
 */
namespace Vitrail.Events;

[Template(AssetPaths.NEW_DAILY_LOGIN_SEPARTE_POPUP)]
[Template(AssetPaths.ITEM_DAILY_LOGIN_VIEW)]
internal sealed class DailyLoginPopupTemplate : ITemplate
{
    /// <summary>
    /// Three small cells and two gaps make the table 3 * 220 + 2 * 16 = 692 wide.
    /// </summary>
    private const int CellWidth = 220,
        CellHeight = 186,
        CellGap = 16,
        BigCellWidth = 300,
        ArrowSize = 56;

    /// <summary>
    /// The small cell has its own path because DailyLoginPopup fills the table with copies of it,
    /// while the big cell is built into the page.
    /// </summary>
    public SceneObject Build(string path) =>
        path == AssetPaths.ITEM_DAILY_LOGIN_VIEW
            ? Day("ItemDailyLogin", isBig: false, CellWidth, CellHeight, Art(itemSize: 96, height: 104))
            : Kit.Page("DailyLoginPopup", Kit.ResourceBar("DAILY_LOGIN"), Menu()).With(new DailyLoginPopup());

    /// <summary>
    /// The calendar starts visible and the events hidden; DailyLoginMenuTabView then switches the
    /// two containers.
    /// </summary>
    private static SceneObject Menu() =>
        Kit.Column(
                "menu",
                Kit.TabBar(
                    "tabs",
                    Kit.Tab("tab_dailyReward", "DAILY_LOGIN", "calendar"),
                    Kit.Tab("tab_events", "EVENTS", "crown").With(Kit.RedDot()).With(new EventsIconNotify())
                ),
                Calendar().Grow(),
                DailyEventContainer.Build("eventContainer").Grow().Hidden()
            )
            .Gap(4)
            .With(new DailyLoginMenuTabView());

    /// <summary>
    /// The big cell is 2 * 186 + 16 = 388 high, as much as two rows of small cells with their gap,
    /// so it lines up with the six days in the table. The table itself starts empty.
    /// </summary>
    private static SceneObject Calendar() =>
        Kit.Frame(
            "dailyRewardContainer",
            Kit.Row(Kit.Text("lbTextWeek", TextLook.Title), Kit.Text("lb_tip", "DAILY_REWARD_TIP", TextLook.Heading)).Gap(Look.Margin),
            Kit.Row(
                    Arrow("btnPreviousWeek", "arrow-left"),
                    Kit.Grid("table", 3).Gap(CellGap).Width(3 * CellWidth + 2 * CellGap),
                    Day(
                        "bigDailyLoginDayView",
                        isBig: true,
                        BigCellWidth,
                        2 * CellHeight + CellGap,
                        Art(itemSize: 140, height: 280, Kit.Rose("window", 260))
                    ),
                    Arrow("btnNextWeek", "arrow-right")
                )
                .Gap(CellGap)
                .Grow(),
            Kit.Row(
                    Kit.Button("btn_today", "CLAIM", width: 300, height: 60),
                    Kit.Text("lb_tomorrow", "DAILY_LOGIN_TOMORROW", TextLook.Question)
                )
                .Height(60)
        );

    /// <summary>Keeps its room while it is hidden, so that the days stay in place.</summary>
    private static SceneObject Arrow(string name, string icon) =>
        Kit.Group("arrow", ArrowSize, ArrowSize).With(Kit.IconButton(name, icon, size: ArrowSize));

    /// <summary>
    /// DailyLoginDayView hands the light node to its effect and turns it on only while today's gift
    /// is unclaimed.
    /// </summary>
    private static SceneObject Art(int itemSize, int height, params IEnumerable<SceneObject> behind) =>
        Kit.Group("art", itemSize, height).With([.. behind, Kit.Group("light").Scaled(0.7f), Kit.Item("itemView", itemSize)]);

    /// <summary>
    /// The glow, the pane and the claimed shade all take the full cell size at the same position.
    /// The labels start empty because the view writes them, and isBig also goes to the view, where
    /// it allows the larger drawing of a pet.
    /// </summary>
    private static SceneObject Day(string name, bool isBig, int width, int height, SceneObject art) =>
        Kit.Column(
                name,
                new SceneObject("wg_today", new Shape(new GlowForm(Look.Gold), width, height)).At(0, 0),
                Kit.Showcase("pane", Look.Bright(isBig ? Tone.Amber : Tone.Violet), width, height).At(0, 0),
                Kit.Text("lb_day", "", isBig ? TextLook.Title : TextLook.Button, width - 2 * Look.Gap, isBig ? 40 : 28),
                art,
                Kit.Text("lb_gift", "", TextLook.Strong, width - 2 * Look.Gap, isBig ? 48 : 30),
                new SceneObject("wg_claimed", new Shape(new PlainForm(Look.Night.WithAlpha(0.6f), 12), width, height))
                    .At(0, 0)
                    .With(Kit.Icon("sp_check", "check", 72))
            )
            .Gap(4)
            .Align(Pivot.Center)
            .Size(width, height)
            .With(new DailyLoginDayView(isBig));
}
