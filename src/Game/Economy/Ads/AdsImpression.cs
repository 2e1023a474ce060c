/*
 * Carries the revenue data of one ad and reports it to two receivers, each with its own event name
 * and parameter names.
 */
using Vitrail.Online.Analytics;

namespace Vitrail.Economy;

/// <summary>What one shown ad earned. It goes to the collecting services directly, not through <see cref="Metrics"/>.</summary>
public sealed record AdsImpression(string adPlatform, string adNetwork, string adUnit, string adFormat, string currency, double revenue)
{
    public void Send(IEventCollector collector)
    {
        collector.Report(
            nameof(FirebaseReceiver),
            "ad_impression",
            [
                new("ad_platform", adPlatform),
                new("ad_source", adNetwork),
                new("ad_unit_name", adUnit),
                new("ad_format", adFormat),
                new("currency", currency),
                new("value", revenue),
            ]
        );
        // The platform goes out as the monetization network here; the ad source and format are
        // left out, and the revenue is the same number as above.
        collector.Report(
            nameof(Appsflyer),
            "ad_revenue",
            [new("monetization_network", adPlatform), new("revenue", revenue), new("currency", currency), new("ad_unit", adUnit)]
        );
    }
}
