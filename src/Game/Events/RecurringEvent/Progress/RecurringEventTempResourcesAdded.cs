/*
 * Carries one amount earned for an event, with the name and icon to show for it.
 * RecurringEventProgressLocal files it in its reward cache under the key and adds later amounts of
 * the same key to value.
 */
namespace Vitrail.Events;

/// <summary>Something earned for an event, kept until it is shown.</summary>
public sealed class RecurringEventTempResourcesAdded
{
    public int value;
    public ItemType itemType;
    public string? iconName;
    public string? eventId;
    public string? eventName;
    public int eventStartAt;

    /// <summary>Entries of one key are added up.</summary>
    public string key;

    public RecurringEventTempResourcesAdded() { }

    public RecurringEventTempResourcesAdded(
        int value,
        ItemType itemType,
        string? iconName,
        string? eventId,
        string? eventName,
        int eventStartAt,
        string path,
        string challengeType
    )
    {
        this.value = value;
        this.itemType = itemType;
        this.iconName = iconName;
        this.eventId = eventId;
        this.eventName = eventName;
        this.eventStartAt = eventStartAt;
        // Server rewards pass an empty path and type, so they add up per event and item.
        key = $"{eventId}{path}{challengeType}{itemType}";
    }
}
