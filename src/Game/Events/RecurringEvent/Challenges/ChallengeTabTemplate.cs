/*
 * Builds the challenge tab or one of its rows; every path but the row's gives the tab. The child
 * names are those of the fields in ChallengeTabContainer and RecurringEventChallengeView.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + "ChallengeTab")]
[Template(AssetPaths.RECURRING_EVENT_CHALLENGE_VIEW)]
internal sealed class ChallengeTabTemplate : ITemplate
{
    public SceneObject Build(string path) => path == AssetPaths.RECURRING_EVENT_CHALLENGE_VIEW ? Row() : Tab();

    /// <summary>
    /// The table starts empty and gets its rows from the container. The left column grows into the
    /// width that the preview leaves.
    /// </summary>
    private static SceneObject Tab() =>
        Kit.EventTab(
                "ChallengeTab",
                "",
                "RECURRING_EVENT_COUNT_1",
                Kit.Row(
                        Kit.Column(
                                Kit.Text("lb_spinsToday", TextLook.Strong).Align(Pivot.Left),
                                Kit.List("scrollView", Kit.Column("table").Gap(6))
                            )
                            .Grow(),
                        RecurringEventCostumePreview.Build("previewReward")
                    )
                    .Grow()
            )
            .With(new ChallengeTabContainer());

    /// <summary>
    /// Has three item cells, so a challenge with more rewards shows its first three.
    /// </summary>
    private static SceneObject Row() =>
        Kit.Strip(
                "RecurringEventChallengeView",
                Kit.Medal("medal", 64).With(Kit.Icon("sp_mode", "swords", 40)),
                Kit.Text("lbName", TextLook.Strong).Align(Pivot.Left).Grow(),
                Kit.Items("listItemView", 3, 72),
                Kit.Button("btnClaim", "GO", Tone.Blue, 140, 46, label: "lb_button")
            )
            .Padding(Look.Gap, 6)
            .With(new RecurringEventChallengeView());
}
