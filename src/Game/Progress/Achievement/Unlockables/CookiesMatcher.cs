namespace Vitrail.Progress.Unlockables;

/// <summary>Decides whether a report of a metric counts for a property.</summary>
public interface CookiesMatcher
{
    bool Match(int propertyId, Cookie[] propertyCookies, int metricId, Cookie[] metricCookies);
}

public sealed class DefaultCookiesMatcher : CookiesMatcher
{
    public bool Match(int propertyId, Cookie[] propertyCookies, int metricId, Cookie[] metricCookies) =>
        propertyCookies.SequenceEqual(metricCookies);
}
