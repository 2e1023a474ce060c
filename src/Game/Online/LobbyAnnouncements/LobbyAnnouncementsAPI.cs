namespace Vitrail.Online;

public static class LobbyAnnouncementsAPI
{
    /// <summary>The lobby asks by itself and at every visit, so playing offline is not reported.</summary>
    internal static ServerRequest Request { get; } =
        ServerRequest.Query with
        {
            OnError = code =>
            {
                if (code != ErrorCode.NO_INTERNET)
                    ServerRequest.ShowError(code);
            },
        };

    public static Task<string> FetchAllAnnouncements(MainCharacterData hero, string appVersion) =>
        ServerAPI.APISend(hero, new() { ["appVersion"] = appVersion }, "announcement-listAnnouncements");

    public static Task<string> GetChallengeMetaData(MainCharacterData hero) => ServerAPI.APISend(hero, [], "getLobbyInfo");
}
