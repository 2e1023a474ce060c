namespace Vitrail.Backend;

/// <summary>The services around the game, played by the player's own machine. Nothing leaves it.</summary>
public static class LocalServices
{
    public static PlatformServices Create()
    {
        var events = new LocalEvents();
        return new()
        {
            Backend = new LocalKit(),
            SocialNetwork = new LocalKit(),
            PlayGames = new LocalKit(),
            AdConsent = new LocalKit(),
            Settings = new LocalSettings(),
            Ads = new LocalAds(events),
            Files = new LocalFiles(),
            Events = events,
            Notifications = new LocalNotifications(),
            Country = new LocalCountry(),
        };
    }

    /// <summary>Where players and testers can put files of their own, and find what the services would have got.</summary>
    internal static string PathOf(string file) => Path.Combine(Application.DataFolder, "services", file);
}
