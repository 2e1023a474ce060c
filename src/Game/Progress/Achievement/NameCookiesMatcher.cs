using Vitrail.Progress.Unlockables;

namespace Vitrail.Progress;

/// <summary>Matches when the report has a cookie of each required name, whatever its value.</summary>
public sealed class NameCookiesMatcher : CookiesMatcher
{
    public bool Match(int propertyId, Cookie[] propertyCookies, int metricId, Cookie[] metricCookies) =>
        metricCookies.Length >= propertyCookies.Length
        && propertyCookies.All(required => metricCookies.Any(reported => reported.name == required.name));
}
