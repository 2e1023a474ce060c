namespace Vitrail.Online;

/// <summary>A notice of the server, which may appear as a page of the popup, as a banner and as a lobby button.</summary>
public sealed class AnnouncementData
{
    public string? id;

    /// <summary>UTC seconds since 1970, as the next.</summary>
    public int startedAt;
    public int endedAt;

    /// <summary>A text key, as the next.</summary>
    public string title = "";
    public string description = "";

    /// <summary>Where the page and the banner lead.</summary>
    public LinkData? path;
    public AnnouncementBannerConfig? popupConfig;
    public AnnouncementBannerConfig? bannerConfig;
    public AnnouncementBannerConfig? lobbyButtonConfig;

    /// <summary>Something waits where it leads, so the lobby's button there has a red dot.</summary>
    public bool isNotifyLobbyButton;
}

/// <summary>One of the places in which an announcement may appear.</summary>
public sealed class AnnouncementBannerConfig
{
    public bool isShow;
    public string? backgroundImage;

    /// <summary>The template of the page.</summary>
    public string? prefabId;

    /// <summary>Where the lobby button leads.</summary>
    public LinkData? path;
}
