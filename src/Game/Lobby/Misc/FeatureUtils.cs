namespace Vitrail.Lobby;

public static class FeatureUtils
{
    private const string NoDungeon = "NULL";

    /// <summary>The feature is switched on, and the hero has won the battle that opens it.</summary>
    public static bool IsUnlockFeature(FeatureName feature, MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(feature) is { enable: true } info
        && (info.dungeonRequire == NoDungeon || hero.worldMapData.GetNodeProgress(new(info.dungeonRequire)).status > NodeStatus.Unlocked);
}
