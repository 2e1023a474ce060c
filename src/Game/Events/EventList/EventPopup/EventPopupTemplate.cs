/*
 * Builds two scene trees: the list's page and a single row of it. The names given to the row's
 * children, such as bannerTexture and btnOpen, are those of the child fields in
 * RecurringEventTabView, so a name has to change in both places.
 */
namespace Vitrail.Events;

[Template(AssetPaths.ALL_EVENT_POPUP)]
[Template(AssetPaths.EVENT_TAB_VIEW)]
internal sealed class EventPopupTemplate : ITemplate
{
    /// <summary>
    /// Every path but EVENT_TAB_VIEW gives the page, so another Template attribute would need its
    /// own case.
    /// </summary>
    public SceneObject Build(string path) =>
        path == AssetPaths.EVENT_TAB_VIEW
            ? Row()
            : Kit.Page("EventPopup", Kit.ResourceBar("EVENTS"), DailyEventContainer.Build("eventList")).With(new EventPopup());

    private static SceneObject Row() =>
        Kit.Strip(
                "RecurringEventTabView",
                Kit.EventBanner("bannerTexture", 400),
                Kit.Column(
                        Kit.Text("lbEventName", TextLook.Title).Align(Pivot.Left),
                        Kit.Text("lbEventDescription", TextLook.Strong).Align(Pivot.Left),
                        Kit.EventTimer("timer", "DAILY_LOGIN_CLOSE_IN").Align(Pivot.Left)
                    )
                    .Align(Pivot.Left)
                    .Grow(),
                Kit.Button("btnOpen", "GO", height: 60)
            )
            .Padding(Look.Margin, Look.Gap)
            .Gap(Look.Margin)
            .With(new PressArea())
            .With(new RecurringEventTabView());
}
