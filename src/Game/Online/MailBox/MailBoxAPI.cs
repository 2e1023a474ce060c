/*
 * Builds the server calls of the mailbox. Reading a page and confirming cache ids go through
 * ServerAPI.APISend, whereas the two claims return a ServerOrder that the claim commands start
 * with Place.
 */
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
        // Null and an empty array are both left out of the request. MailBoxIconNotify passes null,
        // and the cache passes an empty array while it holds no ids.
        if (request.cacheIds is { Length: > 0 })
            parameters["cacheIds"] = request.cacheIds;
        return ServerAPI.APISend(hero, parameters, "mailbox-listMailbox");
    }

    public static ServerOrder ClaimMailBoxReward(string id) => Claim("mailbox-claimReward", new() { ["id"] = id });

    public static ServerOrder ClaimAllMailBoxReward() => Claim("mailbox-claimAllReward", []);

    public static Task<string> CacheMailBoxSuccess(MainCharacterData hero, string[] cacheIds) =>
        ServerAPI.APISend(hero, new() { ["cacheIds"] = cacheIds }, "mailbox-mailboxCache");

    /// <summary>
    /// Both reply types call their reward list rewards, so this one nameof serves the single claim
    /// too. Keep the two field names equal.
    /// </summary>
    private static ServerOrder Claim(string function, Dictionary<string, object?> parameters) =>
        new(function, parameters) { goodsIn = nameof(ClaimAllMailBoxResponseData.rewards), reason = AddReason.AdsShop };
}
