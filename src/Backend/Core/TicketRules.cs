namespace Vitrail.Backend;

/// <summary>How the tickets of one mode come.</summary>
public sealed record TicketRules
{
    /// <summary>A hero starts with so many, and is filled up to it for free.</summary>
    public int Free { get; init; }

    /// <summary>Seconds for each free ticket; 0 fills them up at once each day.</summary>
    public int RechargeSeconds { get; init; }

    /// <summary>How many can be bought with Soul in a day.</summary>
    public int PurchasesPerDay { get; init; }

    public int VideosPerDay { get; init; }

    /// <summary>Numbers that the game shows from its own tables are taken from there, the others from the file "Tickets".</summary>
    public static TicketRules Of(ItemType ticket)
    {
        if (ticket == ItemType.BloodTowerTicket)
        {
            var tower = BackendContent.Table<NewBloodTowerConfig>();
            return new()
            {
                Free = tower.GetTicketDefaultReset(),
                PurchasesPerDay = tower.GetBuyLimitedTicket(),
                VideosPerDay = tower.GetBuyLimitedTicket(),
            };
        }
        var rules = BackendContent.Load<Dictionary<string, TicketRules>>("Tickets")[$"{ticket}"];
        return ticket == ItemType.ArenaTag
            ? rules with
            {
                PurchasesPerDay = BackendContent.Table<NewArenaConfig>().GetBuyLimitedTicket(),
            }
            : rules;
    }
}
