/*
 * Answers questions about equipment for callers who pass in the ConfigManager or the hero, so
 * nothing about a hero is remembered here between calls. The generation config depends on the
 * hero's group, while main stats and the top rarity come from the one EquipmentUniversalConfig.
 */
namespace Vitrail.Collection;

/// <summary>The rules of equipment.</summary>
public static partial class EquipmentUtils
{
    /// <summary>Heroes 2 to 5 have tables of their own.</summary>
    public static EquipmentGenerationConfig GetEquipmentGenerationConfig(CharacterId characterId, ConfigManager configManager) =>
        characterId.GroupId switch
        {
            2 => configManager.GetConfig<EquipmentGenerationConfigChar2>(),
            3 => configManager.GetConfig<EquipmentGenerationConfigChar3>(),
            4 => configManager.GetConfig<EquipmentGenerationConfigChar4>(),
            5 => configManager.GetConfig<EquipmentGenerationConfigChar5>(),
            _ => configManager.GetConfig<EquipmentGenerationConfig>(),
        };

    public static StatType GetMainStatType(EquipmentType type, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetMainStatType(type);

    /// <summary>In the order in which the developer tools lay out the slots.</summary>
    public static IReadOnlyList<EquipmentType> EquipmentTypes { get; } =
    [
        EquipmentType.Helmet,
        EquipmentType.Weapon,
        EquipmentType.ChestArmor,
        EquipmentType.Amulet,
        EquipmentType.Pant,
        EquipmentType.Ring,
        EquipmentType.Wing,
    ];

    public static Rarity MaxRarity(ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetConstantInfo().MaxRarity;

    /// <summary>
    /// Carries over type, rarity and visual id only, so pieces that agree in these three lead to
    /// the same visual.
    /// </summary>
    public static EquipmentVisualId GetEquipmentVisualId(EquipmentConfigId id) => new(id.equipmentType, id.rarity, id.visualId);

    /// <summary>
    /// The lock is recorded with the hero under the CollectId, not on the piece itself.
    /// </summary>
    public static bool IsLocked(ICollectData piece, MainCharacterData hero) => hero.equipmentLockData.IsLocked(piece.CollectId);
}
