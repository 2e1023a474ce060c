namespace Vitrail.Online;

/// <summary>Texts stored by node path.</summary>
public interface IRealtimeDatabase
{
    /// <summary>The node's value as JSON, or null if it has none.</summary>
    Task<string?> ReadRawJson(string node);

    Task SetValue(string node, string value);
}
