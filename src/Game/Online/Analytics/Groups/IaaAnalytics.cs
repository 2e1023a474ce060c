/*
 * Reports the request for a rewarded video and the response to it, with equal fields so that the
 * two can be compared. Neither event says how the video ended.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about rewarded videos.</summary>
public sealed class IaaAnalytics(Metrics metrics)
{
    /// <param name="shop">The shop's tab, for the shop's own videos.</param>
    public void SendIAARequest(MainCharacterData hero, ConfigManager configManager, AdRewardReason source, string? shop = null) =>
        metrics.SendMetric("iaa_request", () => [.. Type3(hero, configManager), ("source", source), Shop(shop)]);

    public void SendIAAResponse(MainCharacterData hero, ConfigManager configManager, AdRewardReason source, string? shop = null) =>
        metrics.SendMetric("iaa_response", () => [.. Type3(hero, configManager), ("source", source), Shop(shop)]);

    /// <summary>
    /// Null and empty both become the text "NULL", so the field is present for videos outside the
    /// shop too.
    /// </summary>
    private static Parameter Shop(string? tab) => ("shop", string.IsNullOrEmpty(tab) ? "NULL" : tab);
}
