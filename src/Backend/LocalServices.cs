namespace Vitrail.Backend;

/// <summary>Local stand-ins for the platform services. No data leaves the machine.</summary>
public static class LocalServices
{
    public static PlatformServices Create()
    {
        var events = new LocalEvents();
        return new()
        {
            Backend = new LocalKit(),
            Account = new LocalAccount(),
            Database = new LocalDatabase(),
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

    /// <summary>Moves a damaged file out of the way without deleting it.</summary>
    internal static void SetAside(string path, Exception error)
    {
        Log.Error($"{path} can't be read", error);
        File.Move(path, $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss}.kept", overwrite: true);
    }

    /// <summary>Where players and testers can put their own files, and find what would have been sent to the services.</summary>
    internal static string PathOf(string file) => Path.Combine(Application.DataFolder, RelativePathOf(file));

    internal static string RelativePathOf(string file) => Path.Combine("services", file);
}
