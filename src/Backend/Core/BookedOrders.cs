namespace Vitrail.Backend;

/// <summary>
/// The replies to a hero's last orders. An order that is sent again is not booked again. The last of each kind is kept for good, because it
/// may wait in the hero's save for the next try.
/// </summary>
public sealed class BookedOrders
{
    public static readonly StateSection<BookedOrders> Section = new("orders");

    private const int Limit = 50;

    public List<BookedOrder> Latest { get; set; } = [];

    /// <param name="kind">Of all orders of a kind, at most one waits.</param>
    /// <param name="book">Returns the reply as JSON, or throws and books nothing.</param>
    public string Book(string id, string kind, Func<string> book)
    {
        if (Latest.Find(order => order.Id == id) is { } known)
            return known.Reply;
        var reply = book();
        Latest.Add(new(id, reply, kind));
        if (Latest.Count > Limit && Latest.Find(order => Latest.FindLast(other => other.Kind == order.Kind) != order) is { } oldest)
            Latest.Remove(oldest);
        return reply;
    }
}

public sealed record BookedOrder(string Id, string Reply, string Kind = "");
