namespace Vitrail.Online;

/// <summary>Receives the game's analytics events.</summary>
public interface IEventCollector
{
    /// <param name="service">Which of the collecting services the event is for.</param>
    void Report(string service, string name, IEnumerable<KeyValuePair<string, object?>> parameters);
}
