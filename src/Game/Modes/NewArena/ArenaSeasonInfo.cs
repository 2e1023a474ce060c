namespace Vitrail.Modes;

/// <summary>The running season, as the server described it when the hero joined.</summary>
public struct ArenaSeasonInfo
{
    // NotBuilt.Yet(): the season's id, times and daily limits.
    public int maximumTicket;

    /// <summary>Seconds in which one ticket recharges.</summary>
    public int timeResetTicketConfig;
}
