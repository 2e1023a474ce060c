/*
 * Builds the scene trees for the popup and for the four kinds of view that its containers fill in.
 * Build picks the tree by asset path, and each tree ends by attaching the component that drives
 * it. Node names such as tabQuest, lbExp or btnBuy repeat the names of the [Child] fields in those
 * components, so a name has to be changed on both sides together.
 */
namespace Vitrail.Events;

[Template(AssetPaths.EVENT_7_DAY_POPUP)]
[Template(AssetPaths.EVENT_7_DAY_BUTTON)]
[Template(AssetPaths.EVENT_7_DAY_QUEST_VIEW)]
[Template(AssetPaths.EVENT_7_DAY_DEAL_VIEW)]
[Template(AssetPaths.EVENT_7_DAY_TREASURE_ITEM_VIEW)]
internal sealed class Event7DayPopupTemplate : ITemplate
{
    private const string PointIcon = "flame";

    /// <summary>
    /// MaxGoods is the number of item slots for a deal and for the big prize alike. ChestSize also
    /// sets the room kept free beside the point bar.
    /// </summary>
    private const int DayWidth = 190,
        DayHeight = 76,
        ChestSize = 68,
        MaxGoods = 3;

    /// <summary>
    /// The popup's own path falls to the last arm. A further path in the attributes needs an arm
    /// here too, or it would get the whole page.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.EVENT_7_DAY_BUTTON => Day(),
            AssetPaths.EVENT_7_DAY_QUEST_VIEW => Quest(),
            AssetPaths.EVENT_7_DAY_DEAL_VIEW => Deal(),
            AssetPaths.EVENT_7_DAY_TREASURE_ITEM_VIEW => Chest(),
            _ => Page(),
        };

    /// <summary>
    /// The days stand in a column of fixed width and the frame takes the rest. Inside it the menu
    /// grows above the point bar, with the big reward beside both.
    /// </summary>
    private static SceneObject Page() =>
        Kit.Page(
                "Event7DayPopup",
                Kit.ResourceBar("7_DAY_EVENT_TITLE"),
                Kit.Row(
                    Kit.Column("tbDay").Align(Pivot.Center).Width(DayWidth),
                    Kit.Frame("frame", Kit.Row(Kit.Column(Menu().Grow(), PointBar()).Grow(), BigReward()).Gap(Look.Margin).Grow()).Grow()
                )
            )
            .With(new Event7DayPopup());

    /// <summary>
    /// Both pages hold a scrollView with a table. Each container component sits on its own page's
    /// column, and the tab view sits above both because it switches them.
    /// </summary>
    private static SceneObject Menu() =>
        Kit.Column(
                "menu",
                Kit.TabBar("tabs", Kit.Tab("tabQuest", "7_DAY_EVENT_QUESTS", "scroll"), Kit.Tab("tabDeal", "7_DAY_EVENT_DEAL", "shop")),
                Kit.Column("questContainer", Kit.List("scrollView", Kit.Column("table").Gap(6))).Grow().With(new Event7DayQuestContainer()),
                Kit.Column("dealContainer", Kit.List("scrollView", Kit.Column("table").Gap(6))).Grow().With(new Event7DayDealContainer())
            )
            .With(new Event7DayMenuTabView());

    /// <summary>
    /// The highlight has the full size of the button, so it covers the dark glass when it is
    /// active. The lamp's three icons share one 48 by 48 group instead of taking room side by side.
    /// </summary>
    private static SceneObject Day() =>
        Kit.Container(
                "Event7DayButton",
                new GlassForm(Look.Of(Tone.Dark)),
                new RowFlow(),
                [
                    new SceneObject("highlight", new Shape(new GlassForm(Look.Of(Tone.Amber)), DayWidth, DayHeight)).At(0, 0),
                    Kit.Group("lamp", 48, 48)
                        .With(
                            Kit.Icon("active", "lantern"),
                            Kit.Icon("deactivate", "lock", 34),
                            Kit.Icon("claimAll", "check", 30).Dock(Pivot.BottomRight, -6, -4)
                        ),
                    Kit.Text("lbDay", "", TextLook.Button, 104, 40, Pivot.Left),
                    Kit.RedDot("notify"),
                ]
            )
            .Size(DayWidth, DayHeight)
            .With(new PressArea())
            .With(new Button())
            .With(new Event7DayButton());

    /// <summary>
    /// Shared by quests, deals and the point bar. The label is called lbExp in all three, as is the
    /// field in each of their components.
    /// </summary>
    private static SceneObject Points(int iconSize, TextLook look, int width) =>
        Kit.Column("points", Kit.Icon("sp_point", PointIcon, iconSize), Kit.Text("lbExp", look)).Gap(0).Align(Pivot.Center).Width(width);

    private static SceneObject Quest() =>
        Kit.Quest("Event7DayQuestView", 150, [Points(36, TextLook.Value, 44), Kit.Items("itemViews", 1, 72)], Kit.Icon("mask", "check", 46))
            .Padding(16, 11)
            .With(new Event7DayQuestView());

    /// <summary>
    /// The buy button and the check share a row of fixed height, so the view keeps its size when a
    /// purchase swaps one for the other.
    /// </summary>
    private static SceneObject Deal() =>
        Kit.Glass(
                "Event7DayDealView",
                Kit.Row(Kit.Text("lbName", TextLook.Title), Kit.Tag("sale", "lbSale").Stretch(false)),
                Kit.Showcase("showcase", Look.Bright(Tone.Amber), 580, 200)
                    .With(Kit.Row(Kit.Items("itemViews", MaxGoods, 128).Gap(Look.Margin), Points(72, TextLook.Title, 90)).Gap(Look.Margin)),
                Kit.Row(Kit.OfferButton("btnBuy").Width(220), Kit.Icon("hasBuyOb", "check", 52)).Height(64)
            )
            .Padding(Look.Margin)
            .With(new Event7DayDealView());

    /// <summary>
    /// The bar and the chests' container sit at the same point of the track, so a chest's offset
    /// counts from the middle of the bar. The chest at the last threshold is centred on the bar's
    /// right end and reaches 68 / 2 = 34 beyond it, which is the width that overhang reserves.
    /// </summary>
    private static SceneObject PointBar() =>
        Kit.Row(
                "treasureContainer",
                Points(52, TextLook.Title, 64),
                Kit.Group("track", Event7DayTreasureContainer.Length, 104)
                    .With(
                        Kit.Bar("spProgress", Event7DayTreasureContainer.Length, 24, Tone.Amber).At(0, 12),
                        Kit.Group("container").At(0, 12)
                    ),
                Kit.Group("overhang", ChestSize / 2, 1)
            )
            .With(new Event7DayTreasureContainer());

    /// <summary>
    /// The red dot is a child of the highlight, so switching the highlight switches both. The value
    /// stands at -68 / 2 - 18 = -52 from the centre, 18 beyond the chest's edge. The Button has to
    /// be on the root, where Event7DayTreasureItemView looks for it.
    /// </summary>
    private static SceneObject Chest() =>
        Kit.Group("Event7DayTreasureItemView", ChestSize, ChestSize)
            .With(
                new SceneObject("highlight", new Shape(new GlowForm(Look.Gold), ChestSize + 6, ChestSize + 6)).With(
                    Kit.RedDot(isShown: true)
                ),
                Kit.Medal("medal", ChestSize + 6),
                Kit.Icon("spChest", "chest", Event7DayTreasureItemView.IconSize),
                Kit.Icon("claimedObj", "check", 44),
                Kit.Text("lbValue", "", TextLook.Strong, ChestSize).At(0, -ChestSize / 2 - 18)
            )
            .With(new PressArea())
            .With(new Button())
            .With(new Event7DayTreasureItemView());

    /// <summary>
    /// The countdown stands in this panel, but Event7DayPopup holds it and starts it. The last row
    /// has a fixed height, so the panel doesn't depend on which of its three nodes are active.
    /// </summary>
    private static SceneObject BigReward() =>
        Kit.Glass(
                "rewardContainer",
                Kit.Countdown("timer", "DAILY_LOGIN_CLOSE_IN"),
                RecurringEventCostumePreview.Build("figure"),
                Kit.Text("lb_prize", "7_DAY_EVENT_PRIZE", TextLook.Heading),
                Kit.Items("prizes", MaxGoods, 76),
                Kit.Row(
                        Kit.Text("lbDecs", TextLook.Strong),
                        Kit.Button("btnClaimBig", "CLAIM", width: 220),
                        Kit.Icon("claimedObj", "check", 46)
                    )
                    .Height(Look.ButtonHeight)
            )
            .Align(Pivot.Center)
            .Width(290)
            .Stretch()
            .With(new Event7DayBigRewardContainer());
}
