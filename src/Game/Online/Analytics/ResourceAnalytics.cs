/*
 * Reports stamina and vantle tokens that a hero gains or spends. Each method hands Metrics a
 * callback in place of finished data, so the hero is read inside its error guard and a failure is
 * logged, not thrown. Metrics runs the callback at once, so the event shows the hero as it is
 * during the call.
 */
namespace Vitrail.Online.Analytics;

/// <summary>Events about what a hero gains and spends.</summary>
public sealed class ResourceAnalytics(Metrics metrics)
{
    /// <param name="source">What was paid with.</param>
    public void SendStaminaIn(MainCharacterData hero, ConfigManager configManager, string source, int quantity) =>
        metrics.SendMetric(
            "resource_stamina_in",
            () => new DefaultData(DefaultDataType.Type3, hero, configManager).Add("source", source).Add("quantity", quantity)
        );

    /// <summary>
    /// The node is formatted inside the callback too, so an error there costs only this event.
    /// </summary>
    public void SendStaminaOut(MainCharacterData hero, ConfigManager configManager, int quantity, DungeonId dungeonId) =>
        metrics.SendMetric(
            "resource_stamina_out",
            () =>
                new DefaultData(DefaultDataType.Type3, hero, configManager)
                    .Add("quantity", quantity)
                    .Add("node_value", MetricsUtils.FormatNodeValue(dungeonId))
        );

    public void SendVantleTokenIn(MainCharacterData hero, ConfigManager configManager, AddReason source, int quantity) =>
        SendVantleToken("resource_vantle_token_in", hero, configManager, $"{source}", quantity);

    public void SendVantleTokenOut(MainCharacterData hero, ConfigManager configManager, ConsumeReason source, int quantity) =>
        SendVantleToken("resource_vantle_token_out", hero, configManager, $"{source}", quantity);

    /// <summary>
    /// The balance is read during the call, so whether it already includes the quantity depends on
    /// whether the caller changed the hero first.
    /// </summary>
    private void SendVantleToken(string key, MainCharacterData hero, ConfigManager configManager, string source, int quantity) =>
        metrics.SendMetric(
            key,
            () =>
                new DefaultData(DefaultDataType.Type2, hero, configManager)
                    .Add("source", source)
                    .Add("vantle_token", hero.GetVantleToken())
                    .Add("quantity", quantity)
        );
}
