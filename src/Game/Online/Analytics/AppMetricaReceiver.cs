namespace Vitrail.Online.Analytics;

/// <summary>Sends to the second analytics service, which takes values as they are but no name twice.</summary>
public sealed class AppMetricaReceiver(IEventCollector collector) : Receiver
{
    public void Obtain(string key, Data data)
    {
        DLog.Log($"AppMetrica Tracking Obtain {key}", Appsflyer.LogColor);
        try
        {
            collector.Report(nameof(AppMetricaReceiver), key, data.Entries.ToDictionary(entry => entry.Name, entry => entry.Value));
        }
        catch (Exception error)
        {
            DLog.Log(error);
        }
    }
}
