namespace Vitrail.Online;

/// <summary>The mails that were fetched in this run, for each hero.</summary>
public static class MailBoxCacheStaticData
{
    public const int maxItemInPage = 10;

    private static readonly RunState<Dictionary<string, MailboxCharacterCacheData>> userMailBoxCache = new(() => []);

    /// <summary>By user id: after a sign-out, the new player's hero has the same <see cref="CharacterId"/> but other mail.</summary>
    public static MailboxCharacterCacheData Of(MainCharacterData hero)
    {
        var userId = ServerAPI.UserId(hero);
        return userMailBoxCache.Value.TryGetValue(userId, out var cache) ? cache : userMailBoxCache.Value[userId] = new();
    }

    /// <summary>For a loaded save, which may bring the same heroes with earlier mail.</summary>
    public static void Clear() => userMailBoxCache.Value.Clear();
}
