/*
 * Advances the ticket count and charge timer held in NewArenaUtils by one step about every second,
 * then lets the base class draw the result in the same frame.
 */
namespace Vitrail.Lobby;

/// <summary>Recharges the arena's tickets while it is on screen. The server's next reply overwrites what it has counted.</summary>
public sealed class ArenaTagTicketView() : TicketView(TicketKind.ArenaTag)
{
    private float elapsed;

    internal static TicketCount Count =>
        new(NewArenaUtils.Ticket, NewArenaUtils.SeasonInfo.maximumTicket, IsFull ? 0 : Math.Max(1, NewArenaUtils.ChargeTicketRemainTimer));

    private static bool IsFull => NewArenaUtils.Ticket >= NewArenaUtils.SeasonInfo.maximumTicket;

    protected override void OnActivated()
    {
        // A full second is preset, so the first frame counts at once unless the tickets are full.
        elapsed = 1;
        base.OnActivated();
    }

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (elapsed >= 1 && !IsFull)
            CountOneSecond();
        base.OnFrame();
    }

    private void CountOneSecond()
    {
        elapsed = 0;
        var remaining = NewArenaUtils.ChargeTicketRemainTimer - 1;
        // With 1 second left the timer goes to 0; the next count gives -1, which adds a ticket and
        // restarts the timer at its configured length.
        if (remaining < 0)
        {
            remaining = NewArenaUtils.SeasonInfo.timeResetTicketConfig;
            NewArenaUtils.UpdateTicketInfo(NewArenaUtils.Ticket + 1);
        }
        NewArenaUtils.UpdateChargeTicket(remaining);
    }
}
