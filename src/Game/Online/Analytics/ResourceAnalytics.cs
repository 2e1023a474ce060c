namespace Vitrail.Online.Analytics;

/// <summary>Events about what a hero gains and spends.</summary>
public sealed class ResourceAnalytics(Metrics metrics)
{
    /// <param name="source">What was paid with.</param>
    public void SendStaminaIn(MainCharacterData hero, ConfigManager configManager, string source, int quantity) =>
        metrics.SendMetric("resource_stamina_in", new DefaultData(DefaultDataType.Type3, hero, configManager).Add("source", source).Add("quantity", quantity));

    public void SendStaminaOut(MainCharacterData hero, ConfigManager configManager, int quantity, DungeonId dungeonId) =>
        metrics.SendMetric("resource_stamina_out", new DefaultData(DefaultDataType.Type3, hero, configManager)
            .Add("quantity", quantity).Add("node_value", MetricsUtils.FormatNodeValue(dungeonId)));
}
