namespace Vitrail.Modes;

/// <summary>The running season, as the server described it when the hero joined. Times are seconds since 1970.</summary>
public struct ArenaSeasonInfo
{
    public int seasonId;
    public int startTime;
    public int endTime;

    /// <summary>Tickets that can be had in a day for Soul, and for videos.</summary>
    public int buyTicketPerDay,
        freeAdsPerDay;

    /// <summary>What a lost duel costs.</summary>
    public int lossPoint;

    /// <summary>Tickets recharge up to this number.</summary>
    public int maximumTicket;

    /// <summary>Seconds in which one ticket recharges.</summary>
    public int timeResetTicketConfig;
}
