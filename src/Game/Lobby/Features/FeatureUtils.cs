namespace Vitrail.Lobby;

/// <summary>Tells which features of the game are open to a hero.</summary>
public static class FeatureUtils
{
    private const string NoDungeon = "NULL";

    public static bool IsUnlockFeature(FeatureName feature, MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(feature) is { enable: true } info
        && (info.dungeonRequire == NoDungeon || IsUnlockFeature(info.dungeonRequire, hero));

    /// <summary>For what a battle opens by itself: whether the hero has won it.</summary>
    public static bool IsUnlockFeature(string dungeonId, MainCharacterData hero) =>
        hero.worldMapData.GetNodeProgress(new(dungeonId)).GetNodeStatus() > NodeStatus.Unlocked;
}
