namespace Vitrail.Online.Analytics;

/// <summary>An event that begins with what most of them tell of the hero.</summary>
public sealed class DefaultData : Data
{
    public DefaultData(DefaultDataType type, MainCharacterData hero, ConfigManager configManager) =>
        MetricsUtils.AddDefaultParam(this, type, hero, configManager);
}
