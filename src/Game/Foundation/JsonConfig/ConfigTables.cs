/*
 * Fixes which JSON tables the game reads and ties each table's name to the record type it is
 * parsed into. ConfigManager takes the file names from the type names listed here, stores the
 * results in this order, and comes back by name for the type to parse a text into.
 */
namespace Vitrail.Foundation;

/// <summary>The tables of the game, in the order in which they are loaded. A record has the name of its table.</summary>
public static class ConfigTables
{
    /// <summary>
    /// An entry needs a table file with exactly its type's name, or loading rejects and lists it as
    /// missing. HeroConfig and MonsterConfig have to stay, as ConfigManager merges skills into both
    /// right afterwards.
    /// </summary>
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
        typeof(RandomDisplayNameConfig),
        typeof(GameConfigConstant),
        typeof(EquipmentEnhanceConfig),
        typeof(EquipmentUniversalConfig),
        typeof(EquipmentEvolveConfig),
        typeof(RewardConfig),
        typeof(RuneConfig),
        typeof(ShopResourceConfig),
        typeof(ShopVendorConfig),
        typeof(KeyConfig),
        typeof(ShopCardConfig),
        typeof(FeatureUnlockConfig),
        typeof(PetConfig),
        typeof(EquipmentGenerationConfigChar2),
        typeof(EquipmentGenerationConfigChar3),
        typeof(EquipmentGenerationConfigChar4),
        typeof(EquipmentGenerationConfigChar5),
        typeof(EquipmentGenerationConfig),
        typeof(CostumeConfig),
        typeof(IAAConfig),
        typeof(NewsPopupConfig),
        typeof(EquipmentSkillConfig),
        typeof(DailyDealConfig),
        typeof(EquipmentAscendConfig),
        typeof(InventoryConfig),
        typeof(PackConfig),
        typeof(StaminaShopConfig),
        typeof(SubStatsConfig),
        typeof(RewardStarProgressConfig),
        typeof(RemoveAdsPackConfig),
        typeof(SetEquipmentConfig),
    ];

    /// <summary>
    /// Compares case-sensitively; an unknown name gives null, which ConfigManager turns into an
    /// ArgumentException.
    /// </summary>
    public static Type? Find(string name) => Array.Find(Records, record => record.Name == name);
}
