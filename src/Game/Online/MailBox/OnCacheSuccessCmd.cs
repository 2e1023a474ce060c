namespace Vitrail.Online;

/// <summary>The cache was started afresh; the server is told which of its ids are stored.</summary>
public sealed class OnCacheSuccessSignal : Signal;

public sealed class OnCacheSuccessCmd : HeroCmd
{
    public override void Execute() =>
        ServerRequest.Background.Send(MailBoxAPI.CacheMailBoxSuccess(Hero, MailBoxCacheStaticData.Of(Hero).ClaimCacheIds));
}
