namespace Vitrail.Online;

/// <summary>The hero's tickets for the three challenge modes.</summary>
public sealed class ChallengeMetaData
{
    public ChallengeModeData arena = new();
    public ChallengeModeData bossMode = new();
    public ChallengeModeData bloodTower = new();
}

public sealed class ChallengeModeData
{
    /// <summary>The <see cref="currentTicket"/> of a mode that has no count to show.</summary>
    public const int NoTicketCount = -200;

    public int currentTicket;
}
