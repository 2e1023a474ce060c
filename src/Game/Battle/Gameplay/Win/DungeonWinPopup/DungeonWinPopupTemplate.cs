/*
 * Builds the scene trees of the win popups, choosing by asset path the view, its stars, its
 * sections and its buttons. Adventure adds what the tutorial and ordinary popups share, and Popup
 * puts the parts of each variant into the same column, with the header and frame above and the
 * buttons below. Many names given here equal [Child] fields of the views, such as btn_exit or
 * bottomContainer, and have to change together with them.
 */
namespace Vitrail.Battle;

/// <summary>The win popups stand at the right, beside the hero. Parts that appear later keep their room from the start.</summary>
[Template(AssetPaths.DUNGEON_WIN_POUP)]
[Template(AssetPaths.TUTORIAL_DUNGEON_WIN_POUP)]
[Template(AssetPaths.BOSS_MODE_DUNGEON_WIN_POUP)]
[Template(AssetPaths.BLOODTOWER_DUNGEON_WIN_POUP)]
internal sealed class DungeonWinPopupTemplate : ITemplate
{
    /// <summary>
    /// Shared by the column and its header, so that the header spans the column.
    /// </summary>
    private const int Width = 660;
    private const int ButtonHeight = 64;

    /// <summary>
    /// Paths without an arm of their own get the ordinary adventure popup. Sections are listed in
    /// the order in which each view's Present shows them, so the column fills downwards. The
    /// tower's continue and claim buttons start hidden because the popup later activates just one
    /// of them.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.BOSS_MODE_DUNGEON_WIN_POUP => Popup(
                new BossModeDungeonWinPopup(),
                Stars("starNoRuleContainer", new DungeonWinStarNoRuleContainer()),
                [HeroPanel(), DungeonWinRewardContainer.Build("dungeonWinRewardContainer")],
                Kit.Button("btn_exit", "CLAIM", width: 240, height: ButtonHeight)
            ),
            AssetPaths.BLOODTOWER_DUNGEON_WIN_POUP => Popup(
                new BloodTowerDungeonWinPopup(),
                Stars("starNoRuleContainer", new DungeonWinStarNoRuleContainer()),
                [NewBloodTowerRoomContainer.Build("roomNodeContainer"), DungeonWinRewardContainer.Build("dungeonWinRewardContainer")],
                Kit.Button("btn_exit", "EXIT", Tone.Violet).FadeIn(),
                Kit.Button("btnContinue", "BTN_CONTINUE", width: 240, height: ButtonHeight).FadeIn().Hidden(),
                Kit.Button("btnClaim", "CLAIM", width: 240, height: ButtonHeight).FadeIn().Hidden()
            ),
            AssetPaths.TUTORIAL_DUNGEON_WIN_POUP => Adventure(
                new TutorialDungeonWinPopup(),
                Kit.Button("btn_exit", "BTN_CONTINUE", width: 240, height: ButtonHeight)
            ),
            _ => Adventure(
                new DungeonWinPopup(),
                Kit.IconButton("btnInventory", "bag", Tone.Blue, 54),
                Kit.Button("btn_exit", "EXIT", Tone.Violet, width: 170),
                Kit.StaminaButton("btn_retry", "RETRY", Tone.Blue, "costStaminaRetryView"),
                Kit.StaminaButton("btn_next", "NEXT", Tone.Green, "costStaminaNextView")
                    .With(Kit.Text("lblRecommendedCP", TextLook.Value).Width(200).Dock(Pivot.Bottom, 0, -36))
            ),
        };

    /// <summary>
    /// Makes one condition row per possible star, and nests the first-time ads bonus inside the
    /// reward container. Buttons that are not passed in leave the view's nullable fields empty, as
    /// with the tutorial's single button.
    /// </summary>
    private static SceneObject Adventure(DungeonWinPopup view, params SceneObject[] buttons) =>
        Popup(
            view,
            Stars("starContainer", new DungeonWinStarContainer()),
            [
                Kit.Column(
                        "table_starCondition",
                        Enumerable
                            .Range(0, DungeonWinStarNoRuleContainer.MaxWinStar)
                            .Select(_ => DungeonGetStarConditionViewTemplate.Make("condition"))
                    )
                    .Gap(2),
                DungeonWinRewardContainer.Build(
                    "dungeonWinRewardContainer",
                    DungeonFirstTimeAdsBonusContainer.Build("dungeonFirstTimeAdsBonus")
                ),
                HeroPanel(),
            ],
            buttons
        );

    /// <summary>
    /// The outer bottom column has a fixed height of 64 + 24 = 88, so hiding bottomContainer inside
    /// it does not shift the frame above. The victory effect's group stands beside the container,
    /// not in it, and so stays active when a story hides the content.
    /// </summary>
    private static SceneObject Popup(DungeonWinPopup view, SceneObject stars, SceneObject[] sections, params SceneObject[] buttons) =>
        Kit.Group(view.GetType().Name)
            .Fill()
            .With(new Panel())
            .With(new CustomSound())
            .With(view)
            .With(
                Kit.Group("fxVictoryContainer"),
                Kit.Column(
                        "container",
                        stars.With(
                            Header(),
                            Kit.Frame("frame", [Kit.Text("lb_place", TextLook.Heading), .. sections]).Gap(7).Padding(Look.Margin, 16)
                        ),
                        Kit.Column("bottom", Kit.Column("bottomContainer", Kit.Row("table", buttons)).FadeIn())
                            .Align(Pivot.Top)
                            .Height(ButtonHeight + 24)
                    )
                    .Gap(8)
                    .Width(Width)
                    .Dock(Pivot.Right, 30)
                    .FadeIn()
            );

    /// <summary>The column that holds the stars and, below them, the frame with their conditions.</summary>
    private static SceneObject Stars(string name, Component view) => Kit.Column(name).Gap(6).With(view);

    /// <summary>
    /// Placed under the object that carries the star view, which therefore has these stars among
    /// its descendants. The outer two mirror each other, at -112 and 112 with tilts of 14 and -14,
    /// around a larger one in the middle.
    /// </summary>
    private static SceneObject Header() =>
        Kit.Group("header", Width, 156)
            .With(
                Kit.Group("fxContainer").At(0, 10).Scaled(0.7f),
                Kit.Ribbon("lb_title", 440, 66, "VICTORY").At(0, -46),
                Kit.Group("stars").With(Star(-112, 14, 88, tilt: 14), Star(0, 26, 108, tilt: 0), Star(112, 14, 88, tilt: -14))
            );

    private static SceneObject Star(float x, float y, int size, float tilt)
    {
        // Both tweens play on activation, so the star view only has to switch this icon on: it
        // shrinks from 2.6 times its size and turns back from 50 within 0.3 seconds.
        var lit = Kit.Icon("lit", "star", size)
            .With(
                new TweenScale
                {
                    From = Vector3.One * 2.6f,
                    Duration = 0.3f,
                    Easing = Easing.EaseOutBack,
                    PlaysOnActivation = true,
                }
            )
            .With(
                new TweenRotation
                {
                    From = 50,
                    Duration = 0.3f,
                    Easing = Easing.EaseOutCubic,
                    PlaysOnActivation = true,
                }
            )
            .FadeIn()
            .Hidden();
        // The socket is not hidden, so a star that was not won shows as an empty one.
        var star = Kit.Group("star", size, size).At(x, y).With(Kit.Icon("socket", "star-empty", size), lit);
        // The tilt goes on the parent because the tween animates the lit icon's own rotation; this
        // way the socket and the icon lean alike.
        star.Transform.LocalEuler = new(0, 0, tilt);
        return star;
    }

    private static SceneObject HeroPanel() => DungeonWinUserInfoContainer.Build("userInfoContainer");
}
