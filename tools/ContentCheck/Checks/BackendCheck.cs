using Vitrail.Backend;

namespace Vitrail.ContentChecks;

/// <summary>What the local backend reads from content/Backend.</summary>
public sealed class BackendCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        check.Try("Backend/Tickets", "", () => CheckTickets(check));
    }

    private static void CheckTickets(ContentCheck check)
    {
        var tickets = BackendContent.Load<Dictionary<string, TicketRules>>("Tickets");
        foreach (var name in new[] { nameof(ItemType.ArenaTag), nameof(ItemType.BossEntryKey) })
            check.Expect(
                tickets.GetValueOrDefault(name) is { Free: > 0, RechargeSeconds: >= 0, PurchasesPerDay: >= 0, VideosPerDay: >= 0 },
                "Backend/Tickets",
                name,
                "it needs free tickets, and no number may be negative"
            );
    }
}
