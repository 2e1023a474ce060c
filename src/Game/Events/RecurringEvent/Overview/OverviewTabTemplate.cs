/*
 * Lays out the overview tab: the banner beside the name, details and leaderboard button, and the
 * featured items beneath. The names match the [Child] fields of OverviewTabContainer, which puts
 * in the event's own content later.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + "OverviewTab")]
internal sealed class OverviewTabTemplate : ITemplate
{
    /// <summary>
    /// The number of item slots built for featuringReward.
    /// </summary>
    private const int MaxFeatured = 6;

    /// <summary>
    /// No child passed in here is called timer, so the container's field of that name relies on
    /// Kit.EventTab to supply it.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.EventTab(
                "OverviewTab",
                "OVERVIEW",
                "DAILY_LOGIN_CLOSE_IN",
                Kit.Row(
                        Kit.EventBanner("bannerTexture", 608),
                        Kit.Column(
                                Kit.Text("lb_Name", TextLook.Title),
                                Kit.Text("lb_event_detail", TextLook.Strong),
                                Kit.Button("btnLeaderboard", "FESTIVAL_BOARDS", Tone.Blue).With(Kit.RedDot("notifyLeaderboard"))
                            )
                            .Gap(Look.Margin)
                            .Align(Pivot.Center)
                            .Grow()
                    )
                    .Gap(Look.Margin)
                    .Grow(),
                Kit.Glass(
                    "featured",
                    Kit.Text("lb_featured", "FESTIVAL_FEATURED", TextLook.Heading),
                    Kit.Items("featuringReward", MaxFeatured, 104).Gap(Look.Margin)
                )
            )
            .With(new OverviewTabContainer());
}
