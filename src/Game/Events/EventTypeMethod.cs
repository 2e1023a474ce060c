namespace Vitrail.Events;

/// <summary>The server's names of the kinds of events.</summary>
public static class EventTypeMethod
{
    private static readonly string[] Names = ["recurring", "firstSevenDays", "paid", "communityCheckIn"];

    public static string ToString(EventType type) =>
        Names.ElementAtOrDefault((int)type) ?? throw new ArgumentException($"Not found event type {type}");

    public static EventType ToEventType(string text) => Find(text) ?? throw new ArgumentException($"Not found event string {text}");

    /// <summary>Null for a kind that this version doesn't know.</summary>
    public static EventType? Find(string text) => Array.IndexOf(Names, text) is >= 0 and var index ? (EventType)index : null;
}
