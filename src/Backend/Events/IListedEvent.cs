namespace Vitrail.Backend;

/// <summary>A family whose event stands in the lobby's list; <see cref="EventList"/> asks all that implement it.</summary>
public interface IListedEvent
{
    /// <summary>Null while it doesn't run for this hero.</summary>
    EventActiveInfo? Describe(string userId);
}
