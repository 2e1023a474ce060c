namespace Vitrail.Battle;

/// <summary>The minimum time between two sounds, by interval id.</summary>
public sealed class IntervalConfig
{
    private readonly Dictionary<string, IntervalConfigEntry> entries = [];

    /// <summary>Replaces an entry of the same id.</summary>
    public void AddEntry(IntervalConfigEntry entry) => entries[entry.Id] = entry;

    public IntervalConfigEntry? FindEntry(string id) => entries.GetValueOrDefault(id);
}

/// <param name="Interval">Seconds.</param>
public sealed record IntervalConfigEntry(string Id, float Interval);
