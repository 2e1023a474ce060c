namespace Vitrail.Foundation;

/// <summary>The tables of the game, in the order in which they are loaded. A record has the name of its table.</summary>
public static class ConfigTables
{
    public static readonly Type[] Records =
    [
        typeof(DungeonConfig),
        typeof(PotionConfig),
        typeof(HeroConfig),
        typeof(MonsterConfig),
        typeof(CharacterInitConfig),
        typeof(DungeonFirstTimeRewardConfig),
        typeof(CharacterLevelUpRewardConfig),
        typeof(GameConfigConstant),
        typeof(RewardConfig),
        typeof(RuneConfig),
        typeof(KeyConfig),
        typeof(FeatureUnlockConfig),
        typeof(InventoryConfig),
        typeof(StaminaShopConfig),
        typeof(RewardStarProgressConfig),
    ];

    public static Type? Find(string name) => Array.Find(Records, record => record.Name == name);
}
