using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>A table that a newer one can replace while the game runs.</summary>
public interface IConfigVersion
{
    ConfigVersion ConfigVersion { get; }
}

/// <summary>The version of a table. A replacement never crosses major versions.</summary>
public sealed class ConfigVersion
{
    [JsonInclude]
    private int bigId;

    [JsonInclude]
    private int mainId;

    public ConfigVersion() { }

    public ConfigVersion(int bigId, int mainId) => (this.bigId, this.mainId) = (bigId, mainId);

    [JsonIgnore]
    public int BigId => bigId;

    [JsonIgnore]
    public int MainId => mainId;

    public static CompareResult CompareTo(ConfigVersion incoming, ConfigVersion current)
    {
        if (incoming.bigId > current.bigId)
            return CompareResult.Block;
        return incoming.bigId == current.bigId && incoming.mainId > current.mainId ? CompareResult.DownloadContinue : CompareResult.None;
    }
}
