namespace Vitrail.Backend;

/// <summary>The replies to a hero's last orders. An order that is sent again is not booked again.</summary>
public sealed class BookedOrders
{
    private const int Limit = 50;

    public List<BookedOrder> Latest { get; set; } = [];

    /// <param name="book">Returns the reply as JSON, or throws and books nothing.</param>
    public string Book(string id, Func<string> book)
    {
        if (Latest.Find(order => order.Id == id) is { } known)
            return known.Reply;
        var reply = book();
        Latest.Add(new(id, reply));
        Latest.RemoveRange(0, Math.Max(0, Latest.Count - Limit));
        return reply;
    }
}

public sealed record BookedOrder(string Id, string Reply);
