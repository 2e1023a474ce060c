/*
 * Builds the object trees of the achievement popup, its rows and its chest box, chosen by asset
 * path. Each tree gets its view attached through With, and object names such as btn_claimAll or
 * lb_desc match the [Child] members of that view, so a name has to change on both sides. The chest
 * box is a template of its own and also a part of the popup.
 */
namespace Vitrail.Progress;

[Template(AssetPaths.ACHIEVEMENT_POPUP)]
[Template(AssetPaths.ACHIEVEMENT_ROW_VIEW)]
[Template(AssetPaths.BIG_QUEST_VIEW)]
internal sealed class AchievementPopupTemplate : ITemplate
{
    private const int RowWidth = 930;
    /// <summary>
    /// The list steps by RowHeight + 6, which is 98, and so leaves a gap of 6 between rows.
    /// </summary>
    private const int RowHeight = 92;
    private const int ItemSize = 72;
    private const int ClaimWidth = 170;
    private const int TabsWidth = 240;

    /// <summary>
    /// The popup is the default case, so a further [Template] path needs its own arm or it would
    /// yield the popup.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.ACHIEVEMENT_ROW_VIEW => Row(),
            AssetPaths.BIG_QUEST_VIEW => BigQuest("BigQuestView"),
            _ => Popup(),
        };

    /// <summary>
    /// The frame "content" holds the chest box and the list together, so that AchievementPopup can
    /// lay them out again when the box is shown or hidden. Its width adds 56 to the row: 36 for the
    /// padding of 18 on both sides, and 20 to spare.
    /// </summary>
    private static SceneObject Popup() =>
        Kit.Page(
                "AchievementPopup",
                Kit.ResourceBar("ACHIEVEMENT"),
                Kit.Row(
                    Kit.Column(
                            Kit.Group("tabContainer", TabsWidth, 70),
                            Kit.Spacer(),
                            Kit.Button("btn_claimAll", "CLAIM_ALL", width: TabsWidth, height: 60)
                        )
                        .Width(TabsWidth),
                    Kit.Frame(
                            "content",
                            BigQuest("bigQuestView"),
                            Kit.List("ScrollView", new("SimpleWrapContent", new SimpleWrapContent { ItemSize = RowHeight + 6 }))
                        )
                        .Padding(18)
                        .Width(RowWidth + 56)
                )
            )
            .With(new AchievementPopup());

    /// <summary>
    /// The text column grows into what the fixed parts leave. Of 930, the medal, bar, item and
    /// claim group take 72 + 200 + 72 + 170 = 514 and four gaps take 64, so 352 remain before any
    /// padding of the strip.
    /// </summary>
    private static SceneObject Row() =>
        Kit.Strip(
                "AchievementRowView",
                Kit.Medal("medal", ItemSize).With(Kit.Icon("sp_icon", "", 46)),
                Kit.Column(Kit.Text("lb_name", TextLook.Heading).Align(Pivot.Left), Kit.Text("lb_desc").Align(Pivot.Left))
                    .Gap(2)
                    .Align(Pivot.Left)
                    .Grow(),
                Kit.Bar("progressBar", 200, 26, Tone.Blue, label: "lb_progress"),
                Kit.Item("itemView", ItemSize),
                Claim("btn_claim")
            )
            .Size(RowWidth, RowHeight)
            .Gap(16)
            .With(new AchievementRowView());

    /// <summary>
    /// The name is a parameter because the popup looks for a child called "bigQuestView", while the
    /// separate template uses its own name. The chest has depth 1 to lie above the light effect,
    /// which BigQuestView plays at depth 0.
    /// </summary>
    private static SceneObject BigQuest(string name) =>
        Kit.Glass(
                name,
                Kit.Row(
                        Kit.Group("chest", ItemSize, ItemSize)
                            .With(Kit.Group("effectClaim").Scaled(0.6f), Kit.Icon("sp_chest", "chest", ItemSize).Depth(1)),
                        Kit.Column(
                                Kit.Text("lb_title", TextLook.Heading).Align(Pivot.Left),
                                Kit.Bar("slider", height: 26, tone: Tone.Amber, label: "lb_slider").Stretch(),
                                Kit.Text("lb_timeLeft", TextLook.Value).Align(Pivot.Left)
                            )
                            .Gap(4)
                            .Grow(),
                        Kit.Items("itemViews", 3, ItemSize),
                        Claim("btnClaim")
                    )
                    .Gap(16)
            )
            .Padding(Look.Margin, Look.Gap)
            .With(new BigQuestView());

    /// <summary>Keeps its room while neither the button nor the tick is shown.</summary>
    private static SceneObject Claim(string button) =>
        Kit.Group("claim", ClaimWidth, Look.ButtonHeight)
            .With(Kit.Button(button, "CLAIM", width: ClaimWidth), Kit.Icon("img_claimed", "check", 46));
}
