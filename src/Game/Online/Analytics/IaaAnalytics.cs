/*
 * Reports the request for a rewarded video and the response to it as two events that differ only
 * in their key. The data is built inside a callback, so an error while reading the hero is logged
 * by Metrics and does not reach the caller.
 */
namespace Vitrail.Online.Analytics;

/// <summary>Events about videos that are watched for something.</summary>
public sealed class IaaAnalytics(Metrics metrics)
{
    /// <param name="shop">The shop's tab; empty elsewhere.</param>
    public void SendIAARequest(MainCharacterData hero, ConfigManager configManager, AdRewardReason source, string shop = "") =>
        Send("iaa_request", hero, configManager, source, shop);

    public void SendIAAResponse(MainCharacterData hero, ConfigManager configManager, AdRewardReason source, string shop = "") =>
        Send("iaa_response", hero, configManager, source, shop);

    /// <summary>
    /// An empty shop is sent as the text "NULL", so the parameter is present either way.
    /// </summary>
    private void Send(string key, MainCharacterData hero, ConfigManager configManager, AdRewardReason source, string shop) =>
        metrics.SendMetric(
            key,
            () =>
                new DefaultData(DefaultDataType.Type3, hero, configManager)
                    .Add("source", $"{source}")
                    .Add("shop", shop == "" ? "NULL" : shop)
        );
}
