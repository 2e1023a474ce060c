/*
 * Sends aeon_enter when the pet screen is entered, with the Type2 hero block as its whole payload.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the pet screen.</summary>
public sealed class AeonAnalytics(Metrics metrics)
{
    public void SendEnterAeon(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("aeon_enter", () => Type2(hero, configManager));
}
