namespace Vitrail.Backend;

/// <summary>A family with something to announce in the lobby; <see cref="LobbyInfo"/> asks all that implement it.</summary>
public interface IAnnouncer
{
    /// <summary>See <see cref="Announcement.For"/>.</summary>
    IEnumerable<AnnouncementData> Announce(string userId);
}
