/*
 * Builds the scene trees for three template paths: the challenge tab, one quest entry and one
 * chest of points. Build picks the tree by path, and each tree ends by attaching the component
 * that drives it. The tab leaves "questTable" and "containerOfTemplate" empty, so quests and
 * chests come from the other two templates. Components find nodes by name, as SpriteSlideEffect
 * does with "vfx", so renaming a node here means changing the field that looks it up.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + "ProgressChallengeTab")]
[Template(AssetPaths.EVENT_CHALLENGE_QUEST_VIEW)]
[Template(AssetPaths.EVENT_CHALLENGE_CHEST_VIEW)]
internal sealed class ProgressChallengeTabTemplate : ITemplate
{
    /// <summary>
    /// Enumerable.Range(1, MaxDays) gives the day buttons "day_1" to "day_7", all built up front
    /// whatever the event's length.
    /// </summary>
    private const int MaxDays = 7,
        ButtonWidth = 170,
        ChestSize = 68;

    /// <summary>
    /// The tab is the fallback arm, so a further Template attribute needs its own arm or its path
    /// would build a tab.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.EVENT_CHALLENGE_QUEST_VIEW => Quest(),
            AssetPaths.EVENT_CHALLENGE_CHEST_VIEW => Chest(),
            _ => Tab(),
        };

    private static SceneObject Tab() =>
        Kit.EventTab(
                "ProgressChallengeTab",
                "PROGRESS_CHALLENGE",
                "RECURRING_EVENT_COUNT_1",
                Kit.Column(
                        "dayContainer",
                        Kit.TabBar("days", Enumerable.Range(1, MaxDays).Select(Day)),
                        Kit.Bar("dayBarUI", height: 10, tone: Tone.Amber).Stretch()
                    )
                    .Gap(4),
                Kit.Row(
                        Kit.Column(Kit.List("questScroll", Kit.Column("questTable").Gap(6)), Kit.Text("lbEventTimer", TextLook.Heading))
                            .Grow(),
                        RecurringEventCostumePreview.Build("previewReward")
                    )
                    .Grow(),
                PointBar()
            )
            .With(new ProgressChallengeTabContainer());

    private static SceneObject Day(int day) =>
        Kit.Tab($"day_{day}", "", "lock").With(Kit.RedDot("notify")).With(new EventChallengeTabButton());

    /// <summary>
    /// The track and its fill both take ChallengePointBar.Length, which keeps them on one scale.
    /// The overhang after the track is ChestSize / 2 = 34 wide, so half a chest fits past the end.
    /// The spark starts hidden, because SpriteSlideEffect shows it only while the bar moves.
    /// </summary>
    private static SceneObject PointBar() =>
        Kit.Column(
                "pointBar",
                Kit.Row(
                    Kit.Column(Kit.Icon("spIcon", "star", 56), Kit.Text("lbPoints", TextLook.Title)).Gap(0).Align(Pivot.Center).Width(96),
                    Kit.Group("track", ChallengePointBar.Length, 104)
                        .With(
                            Kit.Bar("spProgress", ChallengePointBar.Length, 24, Tone.Amber)
                                .At(0, 12)
                                .With(Kit.Icon("vfx", "star", 34).At(0, 0).Hidden())
                                .With(new SpriteSlideEffect()),
                            Kit.Group("containerOfTemplate").At(0, 12)
                        ),
                    Kit.Group("overhang", ChestSize / 2, 1)
                )
            )
            .With(new ChallengePointBar());

    /// <summary>
    /// The label sits at -68 / 2 - 16 = -50, 16 beyond the chest's edge. The glow is 6 larger than
    /// the chest and so shows 3 on each side.
    /// </summary>
    private static SceneObject Chest() =>
        Kit.Group("EventChallengeChestView", ChestSize, ChestSize)
            .With(
                new SceneObject("highlight", new Shape(new GlowForm(Look.Gold), ChestSize + 6, ChestSize + 6)),
                Kit.Item("itemView", ChestSize),
                Kit.Text("lbPoint", "", TextLook.Strong, ChestSize).At(0, -ChestSize / 2 - 16),
                Kit.Group("btnChest", ChestSize, ChestSize).With(new PressArea()).With(new Button()).With(Kit.RedDot(isShown: true))
            )
            .With(new EventChallengeChestView());

    private static SceneObject Quest() =>
        Kit.Quest(
                "EventChallengeQuestView",
                ButtonWidth,
                [Kit.Items("itemViews", 3, 80)],
                Kit.Button("btnAdClaim", "CLAIM", width: ButtonWidth).Gap(4).With(Kit.Icon("sp_video", "video", 28)).With(new VideoSign()),
                Kit.Icon("mask", "check", 46),
                Kit.Icon("maskLock", "lock", 40)
            )
            .With(new EventChallengeQuestView());
}
