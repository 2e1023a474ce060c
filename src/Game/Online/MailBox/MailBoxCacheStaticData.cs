using System.Runtime.CompilerServices;

namespace Vitrail.Online;

/// <summary>The mails that were fetched in this run, for each hero.</summary>
public static class MailBoxCacheStaticData
{
    public const int maxItemInPage = 10;

    /// <summary>By object, because a loaded save may bring the same hero with earlier mail.</summary>
    private static readonly RunState<ConditionalWeakTable<MainCharacterData, MailboxCharacterCacheData>> Caches = new(() => []);

    public static MailboxCharacterCacheData Of(MainCharacterData hero) => Caches.Value.GetOrCreateValue(hero);
}
