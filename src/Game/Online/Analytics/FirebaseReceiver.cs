/*
 * Holds events in a list until OnFirebaseAvailable is called, then sends them in the order they
 * came and lets later ones straight through. Entries without a value are dropped on sending.
 */
namespace Vitrail.Online.Analytics;

/// <summary>Sends to the backend's own analytics, and keeps events until the backend can be used.</summary>
public sealed class FirebaseReceiver(IEventCollector collector) : Receiver
{
    private readonly List<(string Key, Data Data)> queuedMetrics = [];
    private bool isFirebaseAvailable;

    public void Obtain(string key, Data data)
    {
        if (isFirebaseAvailable)
            Send(key, data);
        else
            queuedMetrics.Add((key, data));
    }

    public void OnFirebaseAvailable()
    {
        // Set before the loop, so an event arriving during it is sent directly instead of changing
        // the list being enumerated.
        isFirebaseAvailable = true;
        foreach (var (key, data) in queuedMetrics)
            Send(key, data);
        queuedMetrics.Clear();
    }

    /// <summary>
    /// Only entries of kind Text become strings; others keep their type, so a number stays a
    /// number.
    /// </summary>
    private void Send(string key, Data data) =>
        collector.Report(
            nameof(FirebaseReceiver),
            key,
            from entry in data.Entries
            where entry.Value != null
            select KeyValuePair.Create(entry.Name, entry.Kind == ParameterKind.Text ? entry.Value!.ToString() : entry.Value)
        );
}
