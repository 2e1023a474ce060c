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
        typeof(EquipmentVisualConfig),
        typeof(DungeonFirstTimeRewardConfig),
        typeof(CharacterLevelUpRewardConfig),
        typeof(GameConfigConstant),
        typeof(EquipmentEnhanceConfig),
        typeof(EquipmentUniversalConfig),
        typeof(EquipmentEvolveConfig),
        typeof(RewardConfig),
        typeof(RuneConfig),
        typeof(KeyConfig),
        typeof(FeatureUnlockConfig),
        typeof(PetConfig),
        typeof(EquipmentGenerationConfigChar2),
        typeof(EquipmentGenerationConfigChar3),
        typeof(EquipmentGenerationConfigChar4),
        typeof(EquipmentGenerationConfigChar5),
        typeof(EquipmentGenerationConfig),
        typeof(CostumeConfig),
        typeof(EquipmentSkillConfig),
        typeof(EquipmentAscendConfig),
        typeof(InventoryConfig),
        typeof(StaminaShopConfig),
        typeof(SubStatsConfig),
        typeof(RewardStarProgressConfig),
        typeof(SetEquipmentConfig),
    ];

    public static Type? Find(string name) => Array.Find(Records, record => record.Name == name);
}
