namespace Vitrail.Backend;

/// <summary>A hero's tickets for one mode. Only <see cref="Tickets"/> changes them.</summary>
public sealed class TicketBalance
{
    public int Count { get; set; }

    /// <summary>When the running recharge began; the present while the tickets are full.</summary>
    public int RechargeAt { get; set; }

    /// <summary>The day that the allowances are for.</summary>
    public int Day { get; set; }

    public int PurchasesLeft { get; set; }
    public int VideosLeft { get; set; }
}
