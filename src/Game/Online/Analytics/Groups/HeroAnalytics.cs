using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the choice of a hero.</summary>
public sealed class HeroAnalytics(Metrics metrics)
{
    public void SendHeroPlay(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("hero_play", () => Type3(hero, configManager));
}
