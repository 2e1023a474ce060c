/*
 * Passes a short list of events on to a collector as text. The constructor chains the registration
 * with the metrics hub onto the hub's promise, so Obtain gets nothing from the hub before that
 * resolves. Obtain filters by name and hands over to ForceObtain, which can also be called
 * directly to skip the filter.
 */
namespace Vitrail.Online.Analytics;

/// <summary>Sends a few events to the attribution service. It registers with the hub as soon as that exists.</summary>
public sealed class Appsflyer : Receiver, PlatformDependentService
{
    internal static readonly Color LogColor = new(1, 0.92156863f, 0.015686275f, 1);

    private static readonly string[] appsflyerMetricNames =
    [
        "general_log_in",
        "resource_stamina_in",
        "resource_soul_out",
        "equipment_merge",
        "equipment_upgrade",
        "iaa_response",
    ];

    /// <summary>
    /// May be null; events are then logged but not reported.
    /// </summary>
    private readonly IEventCollector? collector;
    private readonly Promise promise;

    public Appsflyer(MetricsPlatformDependentService metricService, IEventCollector? collector)
    {
        this.collector = collector;
        promise = metricService.Promise.Then(() => metricService.Metrics.AddReceiver(this));
    }

    /// <summary>
    /// Returns the promise made in the constructor, so initialising does not register the receiver
    /// again.
    /// </summary>
    public Promise InitForAndroidOrIos() => promise;

    public Promise InitForEditor() => promise;

    public static bool IsAllowedToSendMetric(string key) => appsflyerMetricNames.Contains(key);

    public void Obtain(string key, Data data)
    {
        if (IsAllowedToSendMetric(key))
            ForceObtain(key, data);
    }

    /// <summary>
    /// Entries without a value are left out, and the others are turned into strings whatever their
    /// kind.
    /// </summary>
    public void ForceObtain(string key, Data data)
    {
        DLog.Log($"AppsFlyer Tracking Obtain {key}", LogColor);
        collector?.Report(
            nameof(Appsflyer),
            key,
            from entry in data.Entries
            where entry.Value != null
            select KeyValuePair.Create<string, object?>(entry.Name, entry.Value!.ToString())
        );
    }
}
