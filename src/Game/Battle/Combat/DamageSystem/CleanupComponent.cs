namespace Vitrail.Battle;

/// <summary>An entity stays in the world while any ticket for it is held.</summary>
public sealed class CleanupComponent : IComponent
{
    private readonly List<int> tickets = [];
    private readonly int firstObtainedTicketId;
    private int ticketId;

    public CleanupComponent() => firstObtainedTicketId = Obtain();

    public bool IsEligibleToCleanup => tickets.Count == 0;

    public int Obtain()
    {
        tickets.Add(++ticketId);
        return ticketId;
    }

    /// <summary>Returns a ticket; false if it was already returned.</summary>
    public bool Consume(int ticket) => tickets.Remove(ticket);

    /// <summary>Releases the entity's own ticket.</summary>
    public bool ConsumeFirstObtainedTicket() => Consume(firstObtainedTicketId);
}
