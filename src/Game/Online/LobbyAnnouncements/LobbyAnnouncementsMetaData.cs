namespace Vitrail.Online;

public sealed class LobbyAnnouncementsMetaData
{
    /// <summary>UTC seconds since 1970.</summary>
    public int lastTimeFetching;
    public bool isCheckNotShowAgain;
}
