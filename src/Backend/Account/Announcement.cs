namespace Vitrail.Backend;

/// <summary>A kind of announcement in the file "Announcements".</summary>
public sealed record Announcement
{
    public static Dictionary<string, Announcement> All => BackendContent.Load<Dictionary<string, Announcement>>("Announcements");

    /// <summary>A text key, as the next.</summary>
    public string Title { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>A name in Pictures/Textures/BG.</summary>
    public string Picture { get; init; } = "";

    /// <summary>The name of a <see cref="QuickPathName"/>.</summary>
    public string Link { get; init; } = "";

    /// <summary>It appears by itself in so many last days of <see cref="Season"/>. With 0, a family has to announce it.</summary>
    public int LastDaysOfSeason { get; init; }
    public Cycle Season { get; init; }

    /// <summary>A page of the popup and a banner in the lobby. The caller may add a lobby button.</summary>
    /// <param name="key">Handed to the target of the link, such as the id of an event.</param>
    public AnnouncementData For(Period period, string key = "") =>
        new()
        {
            id = $"{Link}-{period.Number}",
            startedAt = period.Start,
            endedAt = period.End,
            title = Title,
            description = Description,
            path = new() { key = key, link = Link },
            bannerConfig = new() { isShow = true, backgroundImage = Picture },
            popupConfig = new()
            {
                isShow = true,
                backgroundImage = Picture,
                prefabId = LobbyAnnouncementSubPopup.DefaultTemplate,
            },
        };
}
