namespace Vitrail.Backend;

/// <summary>Lists the running events, the highest priority first. It remembers nothing itself.</summary>
public sealed class EventList(IEnumerable<IListedEvent> events) : IFunctionFamily
{
    public Dictionary<string, Handler> Functions => new() { ["recurringEvent-listEvents"] = ListEvents };

    private EventActiveInfo[] ListEvents(FunctionCall call) =>
        [.. events.Select(each => each.Describe(call.UserId)).OfType<EventActiveInfo>().OrderByDescending(info => info.priority)];
}
