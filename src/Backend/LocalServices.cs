namespace Vitrail.Backend;

/// <summary>The services around the game, played by the player's own machine. Nothing leaves it.</summary>
public static class LocalServices
{
    public static PlatformServices Create() =>
        new()
        {
            Backend = new LocalKit(),
            SocialNetwork = new LocalKit(),
            PlayGames = new LocalKit(),
            AdConsent = new LocalKit(),
            Settings = new LocalSettings(),
            Events = new LocalEvents(),
            Notifications = new LocalNotifications(),
            Country = new LocalCountry(),
        };

    /// <summary>Where players and testers can put files of their own, and find what the services would have got.</summary>
    internal static string PathOf(string file) => Path.Combine(Application.DataFolder, "services", file);
}
