namespace Vitrail.Backend;

/// <summary>Lists the community's page once the settings name its link. It has no prizes and remembers nothing.</summary>
public sealed class Community(Calendar calendar) : IFunctionFamily, IListedEvent
{
    private const string EventId = "community";

    public Dictionary<string, Handler> Functions => new() { ["recurringEvent-getCommunityCheckinEvent"] = GetDetails };

    private static Announcement Announcement => Announcement.All["Community"];
    private static string Link =>
        Service.Get<PlatformServices>()?.Settings.Find(FirebaseRemoteConfigServices.key_community_event_link) ?? "";

    public EventActiveInfo? Describe(string userId) =>
        Link == ""
            ? null
            : new()
            {
                eventId = EventId,
                type = EventTypeMethod.ToString(EventType.COMMUNITY_CHECKIN),
                name = Announcement.Title,
                description = Announcement.Description,
                miniBanner = Announcement.Picture,
                startedAt = calendar.Of(userId, Cycle.Events).Start,
                endedAt = calendar.Of(userId, Cycle.Events).End,
                exchangeRewardDate = calendar.Of(userId, Cycle.Events).End,
                priority = -1,
            };

    private static EventCommunityServerData GetDetails(FunctionCall call) =>
        new()
        {
            eventId = EventId,
            name = Announcement.Title,
            description = Announcement.Description,
            miniBanner = Announcement.Picture,
            communityRewardItems =
            [
                new()
                {
                    image = "icon_community",
                    link = Link,
                    localizeKey = "COMMUNITY_VISIT",
                },
            ],
        };
}
