namespace Vitrail.Online.Analytics;

/// <summary>Writes events to the log, for runs without services.</summary>
public sealed class ConsoleLogReceiver : Receiver
{
    public void Obtain(string key, Data data) =>
        DLog.Log(string.Join('\n', data.Entries.Select(entry => $"{entry.Name} : {entry.Value}").Prepend($"Event: {key}")));
}
