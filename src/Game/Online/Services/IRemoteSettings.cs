namespace Vitrail.Online;

/// <summary>Values that can change without a new version of the game.</summary>
public interface IRemoteSettings
{
    /// <summary>Gets the newest values; until then there are none.</summary>
    Promise Fetch();

    /// <summary>The value of a key as text; null when the key isn't set from outside.</summary>
    string? Find(string key);
}
