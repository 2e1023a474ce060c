namespace Vitrail.Progress;

[Template(AssetPaths.BATTLE_PASS_POPUP)]
[Template(AssetPaths.BATTLE_PASS_ROW_VIEW)]
[Template(AssetPaths.BATTLE_PASS_QUEST_TAB_VIEW)]
[Template(AssetPaths.BATTLE_PASS_QUEST_ITEM_VIEW)]
internal sealed class BattlePassPopupTemplate : ITemplate
{
    private const int ItemSize = 78;
    private const int CellWidth = 112;
    private const int LevelHeight = 52;
    private const int FreeHeight = 136;
    private const int PremiumHeight = 210;
    private const int CellGap = 8;
    private const int SideWidth = 200;
    private const int ClaimWidth = 170;

    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.BATTLE_PASS_ROW_VIEW => Level("BattlePassRowView"),
            AssetPaths.BATTLE_PASS_QUEST_TAB_VIEW => WithDot(Kit.SideTab("BattlePassQuestTabView", "")).With(new BattlePassQuestTabView()),
            AssetPaths.BATTLE_PASS_QUEST_ITEM_VIEW => Quest(),
            _ => Popup(),
        };

    private static SceneObject Popup() =>
        Kit.Page(
                "BattlePassPopup",
                Kit.ResourceBar("BATTLE_PASS"),
                Kit.Column(
                    Kit.Row(
                        Kit.TabBar(
                                "tabs",
                                WithDot(Kit.Tab("rewardTab", "REWARDS", "gift")).Height(58).With(new BattlePassTabView()),
                                WithDot(Kit.Tab("questTab", "ACHIEVEMENT", "scroll")).Height(58).With(new BattlePassTabView())
                            )
                            .Width(420),
                        LevelProgress().Grow()
                    ),
                    Tracks().Grow(),
                    Quests().Grow().Hidden()
                )
            )
            .With(new BattlePassPopup());

    private static SceneObject WithDot(SceneObject tab) => tab.With(Kit.RedDot("notification"));

    private static SceneObject LevelProgress() =>
        Kit.Strip(
                "progressView",
                Kit.Icon("sp_crown", "crown", 52),
                Kit.Column(
                        Kit.Row(Kit.Text("lbLevel", TextLook.Heading), Kit.Spacer(), Kit.Text("lbTime", TextLook.Strong)),
                        Kit.Bar("spProgress", height: 26, tone: Tone.Amber, label: "lbProgress").Stretch()
                    )
                    .Gap(4)
                    .Grow(),
                Kit.Button("btnPurchase", "BATTLE_PASS_BUY_LEVELS", Tone.Blue)
            )
            .Padding(16, 10)
            .Gap(16)
            .With(new BattlePassProgressView());

    private static SceneObject Tracks() =>
        Kit.Frame(
                "contentView",
                Kit.Row(
                    TrackNames(),
                    Kit.List("scrollView", Kit.Row("table").Gap(CellGap), ScrollAxis.Horizontal).Grow(),
                    Level("battlePassRowView", Tone.Blue)
                ),
                Kit.Row(Kit.Text("lbHint", "BATTLE_PASS_HINT").Grow(), Kit.Button("btnClaimAll", "CLAIM_ALL", width: SideWidth))
                    .Height(Look.ButtonHeight)
            )
            .Padding(20)
            .With(new BattlePassContentView());

    private static SceneObject TrackNames() =>
        Kit.Column(
                Kit.Row(Kit.Text("lbLevels", "LEVEL", TextLook.Strong)).Height(LevelHeight),
                Kit.Glass("freeName", Kit.Icon("sp_free", "gift", 48), Kit.Text("lbFree", "FREE", TextLook.Heading))
                    .Gap(2)
                    .Padding(8)
                    .Height(FreeHeight),
                Kit.Glass(
                        "premiumName",
                        Kit.Icon("sp_premium", "crown", 64),
                        Kit.Text("lbPremium", "BATTLE_PASS_PREMIUM", TextLook.Heading),
                        Kit.Button("btnUnlockPremium", "BATTLE_PASS_UNLOCK", Tone.Amber).Stretch()
                    )
                    .Gap(4)
                    .Padding(10)
                    .Height(PremiumHeight)
            )
            .Gap(CellGap)
            .Width(SideWidth);

    private static SceneObject Level(string name, Tone tone = Tone.Dark) =>
        Kit.Column(
                name,
                Kit.Badge("badge", size: LevelHeight * 10 / 9 + 1, label: "lbLevel"),
                Cell("free", FreeHeight, tone),
                Cell("premium", PremiumHeight, tone == Tone.Dark ? Tone.Violet : tone)
            )
            .Gap(CellGap)
            .Width(CellWidth)
            .With(new BattlePassRowView());

    private static SceneObject Cell(string name, int height, Tone tone) =>
        Kit.Container(
                name,
                new GlassForm(Look.Of(tone)),
                new ColumnFlow(),
                [
                    new SceneObject("highlightOfBackground", new Shape { Form = new GlassForm(Look.Of(Tone.Amber)) }).Fill().Hidden(),
                    Kit.Grid("itemViews", 1, Kit.Item("item1", ItemSize), Kit.Item("item2", ItemSize)).Gap(6),
                    Kit.Icon("itemLocked", "lock", 28).Dock(Pivot.TopRight, 4, 4),
                ]
            )
            .Size(CellWidth, height)
            .With(new PressArea())
            .With(new Button())
            .With(new BattlePassItemView());

    private static SceneObject Quests() =>
        Kit.Frame(
                "questView",
                Kit.Row(
                        Kit.Column(Kit.Column("tableQuestTabView").Gap(8), Kit.Spacer(), Kit.Button("btnClaimAll", "CLAIM_ALL").Stretch())
                            .Width(SideWidth),
                        Kit.List("scrollViewItemView", Kit.Column("tableQuestItemView").Gap(6)).Stretch()
                    )
                    .Grow()
            )
            .Padding(20)
            .With(new BattlePassQuestView());

    private static SceneObject Quest() =>
        Kit.Strip(
                "BattlePassQuestItemView",
                Kit.Medal("medal", 58).With(Kit.Icon("spIcon", "", 38)),
                Kit.Text("lbTitle", TextLook.Strong).Align(Pivot.Left).Grow(),
                Kit.Bar("spProgress", 200, 26, Tone.Blue, label: "lbProgress"),
                Kit.Text("lbExp", TextLook.Growth).Width(100),
                Kit.Group("claim", ClaimWidth, Look.ButtonHeight)
                    .With(
                        Kit.Button("btnClaim", "CLAIM", width: ClaimWidth),
                        Kit.Icon("obProgress", "clock", 34),
                        Kit.Icon("obClaimed", "check", 46)
                    )
            )
            .Height(72)
            .Gap(16)
            .With(new BattlePassQuestItemView());
}
