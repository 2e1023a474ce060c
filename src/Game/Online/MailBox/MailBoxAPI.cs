namespace Vitrail.Online;

public static class MailBoxAPI
{
    public static Task<string> GetMailBoxData(MainCharacterData hero, FetchMailBoxParameter request)
    {
        var parameters = new Dictionary<string, object?>
        {
            ["appVersion"] = Application.Version,
            ["page"] = request.page,
            ["limit"] = request.limit,
            ["lastTime"] = request.lastTime,
            ["lastTimestamp"] = request.lastTimestamp,
            ["lastPTime"] = request.lastPTime,
            ["lastPTimestamp"] = request.lastPTimestamp,
        };
        if (request.cacheIds is { Length: > 0 })
            parameters["cacheIds"] = request.cacheIds;
        return ServerAPI.APISend(hero, parameters, "mailbox-listMailbox");
    }

    public static Task<string> ClaimMailBoxReward(MainCharacterData hero, string id) =>
        ServerAPI.APISend(hero, new() { ["id"] = id }, "mailbox-claimReward");

    public static Task<string> ClaimAllMailBoxReward(MainCharacterData hero) => ServerAPI.APISend(hero, [], "mailbox-claimAllReward");

    public static Task<string> CacheMailBoxSuccess(MainCharacterData hero, string[] cacheIds) =>
        ServerAPI.APISend(hero, new() { ["cacheIds"] = cacheIds }, "mailbox-mailboxCache");
}
