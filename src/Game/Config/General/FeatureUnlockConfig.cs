using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What has to be won before a feature of the lobby opens.</summary>
public sealed class FeatureUnlockConfig : Config, IConfigVersion
{
    [JsonInclude]
    private Dictionary<string, ConfigVersion> info = [];

    [JsonInclude]
    private Dictionary<string, FeatureUnlockInfo> features = [];

    public ConfigVersion ConfigVersion => info["a"];

    public void OnMapValue(string text) { }

    public FeatureUnlockInfo? GetFeatureUnlockInfo(FeatureName feature) => features.GetValueOrDefault(feature.ToString());
}

public sealed class FeatureUnlockInfo
{
    public string featureName;
    public bool enable { get; set; }

    /// <summary>The battle that opens the feature; "NULL" for none.</summary>
    public string dungeonRequire { get; set; }
    public bool enableNotify { get; set; }
    public string icon { get; set; }
    public string localizeFeatureName { get; set; }

    /// <summary>Of the icon, in interface units.</summary>
    public int height { get; set; }
}
