using Vitrail.Online.Analytics;

namespace Vitrail.Online;

/// <summary>Where the game tells what the player does. Every event goes to all receivers in turn.</summary>
public sealed class Metrics
{
    private readonly List<Receiver> receivers = [];
    private readonly List<(string Key, Data Data)> queue = [];

    public Metrics()
    {
        System = new(this);
        General = new(this);
        Resource = new(this);
        Equipment = new(this);
        IAA = new(this);
        ShopAndIap = new(this);
    }

    /// <summary>Technical moments of a run.</summary>
    public SystemAnalytics System { get; }

    public GeneralAnalytics General { get; }
    public ResourceAnalytics Resource { get; }
    public EquipmentAnalytics Equipment { get; }
    public IaaAnalytics IAA { get; }
    public ShopAnalytics ShopAndIap { get; }

    public IReadOnlyList<Receiver> Receivers => receivers;

    public void AddReceiver(Receiver? receiver)
    {
        if (receiver != null)
            receivers.Add(receiver);
    }

    public void SendMetric(string key, Data data) => SendMetric(key, () => data);

    /// <summary>For data that is collected from the game's state: an error in <paramref name="collect"/> is logged, not thrown.</summary>
    public void SendMetric(string key, Func<Data> collect) =>
        Guarded(() =>
        {
            var data = collect();
            foreach (var receiver in receivers)
                receiver.Obtain(key, data);
        });

    /// <summary>Keeps an event until <see cref="SendQueuedMetrics"/>.</summary>
    public void QueueMetric(string key, Data data) => queue.Add((key, data));

    public void QueueMetric(string key, Func<Data> collect) => Guarded(() => QueueMetric(key, collect()));

    public void SendQueuedMetrics()
    {
        foreach (var (key, data) in queue)
            SendMetric(key, data);
        queue.Clear();
    }

    /// <summary>For the attribution service alone, whatever it usually takes.</summary>
    public void SendMetricOnlyAppsFlyer(string key, Data data)
    {
        foreach (var receiver in receivers.OfType<Appsflyer>())
            Guarded(() => receiver.ForceObtain(key, data));
    }

    public void SendMetricOnlyFirebase(string key, Data data)
    {
        foreach (var receiver in receivers.OfType<FirebaseReceiver>())
            Guarded(() => receiver.Obtain(key, data));
    }

    /// <summary>A report that fails must not stop what it reports about.</summary>
    private static void Guarded(Action send)
    {
        try
        {
            send();
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }
}
