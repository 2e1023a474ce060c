/*
 * Builds the tree of objects for the battle's status display and attaches the views that drive it.
 * Build chooses between two hero panels for the arena and one hero panel with objectives and a
 * boss bar for other battles. The smaller methods each return one piece, which the panels nest.
 * Object names matter: fg_bar and bg_bar, for example, match the child fields of MultiBarView.
 */
namespace Vitrail.Battle;

/// <summary>The top left and top middle of the battle screen: hero panels, objectives and the boss's bar.</summary>
internal static class BattleStatusTemplate
{
    private const int Margin = 16;
    private const int PortraitSize = 80;
    private const int HealthWidth = 310;
    private const int BossWidth = 430;
    private const int BarHeight = 26;

    /// <summary>The clock and the pause button lie right of the opponent's panel.</summary>
    private const int OpponentMargin = 300;

    public static SceneObject Build(bool isArena) => Kit.Group("status").FillScreen().With(isArena ? ArenaPanels() : AdventurePanels());

    private static SceneObject[] AdventurePanels() =>
        [HeroPanel("mainInfoView", new MainInfoView(), GlowBar()).Dock(Pivot.TopLeft, Margin, 10), ObjectivesTemplate.Build(), BossPanel()];

    /// <summary>
    /// The opponent's panel passes no resource bar, so the spread in HeroPanel adds nothing and the
    /// status row comes straight after the health bar.
    /// </summary>
    private static SceneObject[] ArenaPanels() =>
        [
            HeroPanel("mainInfoView", new MainPvpInfoView(), GlowBar()).With(Rank()).Dock(Pivot.TopLeft, Margin, 10),
            HeroPanel("main2InfoView", new Main2PVPInfoView()).With(Rank()).Dock(Pivot.TopRight, OpponentMargin, 10),
        ];

    private static SceneObject GlowBar() => Kit.Group("skillResourceContainer", 240, 18);

    private static SceneObject Rank() => ArenaRankView.Build("rank", 40).Dock(Pivot.TopLeft, -10, -4);

    private static SceneObject HeroPanel(string name, MainInfoView view, params SceneObject[] resourceBars) =>
        Kit.Row(
                name,
                Portrait(),
                Kit.Column([
                        Kit.Text("lb_name", "", TextLook.Value, HealthWidth, pivot: Pivot.Left),
                        HealthBar(),
                        .. resourceBars,
                        Kit.Row(Kit.Group("table_Passive", 38, 42).Hidden(), Kit.Row("statusBar").Gap(6).With(new CharacterStatusBar()))
                            .Gap(6)
                            .Padding(0, 2)
                            .Align(Pivot.Left),
                    ])
                    .Gap(3)
                    .Align(Pivot.TopLeft)
            )
            .Gap(6)
            .Align(Pivot.TopLeft)
            .With(view);

    private static SceneObject Portrait() =>
        AvatarContainer
            .Build("avatarContainer", PortraitSize)
            .With(Kit.Text("lb_level", "", TextLook.Button, PortraitSize).At(0, -PortraitSize / 2));

    /// <summary>
    /// The shield view lies over the ordinary bar and starts hidden. The percentage is added last,
    /// outside the shield view, so it does not depend on whether the shield is shown. Its width is
    /// 310 * 3 / 5 = 186; the multiplication must come first, because 3 / 5 alone is zero in whole
    /// numbers.
    /// </summary>
    private static SceneObject HealthBar() =>
        SubHpBarView
            .BuildBar("hpBar", HealthWidth, BarHeight)
            .With(
                new SceneObject("shieldBarView", new ShieldBarView())
                    .Fill()
                    .With(
                        SubHpBarView.BuildFill("sp_originalHealth", Look.Bright(Tone.Red)),
                        SubHpBarView.BuildFill("sp_Shielddrop", Look.Bright(Tone.Blue)),
                        Kit.Text("shieldPercentLb", "", TextLook.Value, 56, pivot: Pivot.Right).Dock(Pivot.Right, 16)
                    )
                    .Hidden(),
                Kit.Text("lb_percen", "", TextLook.Strong, HealthWidth * 3 / 5)
            );

    /// <summary>
    /// The view sits on the outer group, which stays active while the inner column "wg" starts
    /// hidden. The bar uses BuildBed, which has no ProgressBar, so the trail finds no target to
    /// follow and BossTrackHpLogic moves it instead. The order of the fills counts: the trail lies
    /// between the full layer below and the current layer. Their plate colour is only a start,
    /// since MultiBarView.SetValue gives both a new form when it shows them.
    /// </summary>
    private static SceneObject BossPanel() =>
        Kit.Group("monsterInfoView")
            .FillScreen()
            .With(new MonsterInfoView())
            .With(
                Kit.Column(
                        "wg",
                        Kit.Text("lb_name", "", TextLook.Question, BossWidth * 3 / 4),
                        SubHpBarView
                            .BuildBed("multiBarView", BossWidth, BarHeight)
                            .With(new MultiBarView())
                            .With(
                                SubHpBarView.BuildFill("bg_bar", Look.Plate),
                                SubHpBarView.BuildTrail("tweenDrop"),
                                SubHpBarView.BuildFill("fg_bar", Look.Plate),
                                Kit.Text("lb_percent", "", TextLook.Strong, 80),
                                Kit.Text("lb_step", "", TextLook.Button, 60, pivot: Pivot.Right).Dock(Pivot.Right, 16)
                            )
                    )
                    .Gap(2)
                    .Dock(Pivot.Top, 0, 50)
                    .Hidden()
            );
}
