namespace Vitrail.Online;

/// <summary>Platform services other than the server's functions. Each responds in a later frame, and may fail or never respond.</summary>
public sealed record PlatformServices
{
    /// <summary>What everything online builds on.</summary>
    public required IPlatformKit Backend { get; init; }

    public required IAccountService Account { get; init; }
    public required IRealtimeDatabase Database { get; init; }
    public required IPlatformKit SocialNetwork { get; init; }
    public required IPlatformKit PlayGames { get; init; }

    /// <summary>Asks the player for advertising consent; ads can be shown afterwards.</summary>
    public required IPlatformKit AdConsent { get; init; }

    public required AdsService Ads { get; init; }
    public required IFileStore Files { get; init; }
    public required IRemoteSettings Settings { get; init; }
    public required IEventCollector Events { get; init; }
    public required INotificationCenter Notifications { get; init; }
    public required ICountryService Country { get; init; }
}
