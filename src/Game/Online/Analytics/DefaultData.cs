namespace Vitrail.Online.Analytics;

/// <summary>An event that starts with the common hero parameters.</summary>
public sealed class DefaultData : Data
{
    public DefaultData(DefaultDataType type, MainCharacterData hero, ConfigManager configManager) =>
        MetricsUtils.AddDefaultParam(this, type, hero, configManager);
}
