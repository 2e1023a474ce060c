namespace Vitrail.Online;

/// <summary>Takes what the game tells about its use.</summary>
public interface IEventCollector
{
    /// <param name="service">Which of the collecting services the event is for.</param>
    void Report(string service, string name, IEnumerable<KeyValuePair<string, object?>> parameters);
}
