/*
 * Computes the main stat of a piece and reads its other table values. The first value depends on
 * type, visual and rarity; enhancing and evolving each add a share of it through Growth, and
 * GetMainStatFinal sums the three. StatInfoOf is the common way to a piece's row, for the skills
 * and the weapon style too.
 */
namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    /// <summary>
    /// The preset gives the collect id and the inventory gives the piece. Because the preset is
    /// read on each call, the result follows the temporary preset that TryOn sets.
    /// </summary>
    public static EquipmentCollectData? GetEquippedEquipment(MainCharacterData hero, EquipmentType type) =>
        hero.inventoryData.GetEquipment(new(hero.pvePresetData.GetEquippedEquipmentCollectId(type)));

    /// <summary>
    /// Only the type decides, so essence and catalyst types derived from this do not vary with
    /// rarity or visual.
    /// </summary>
    public static StatType GetMainStatType(EquipmentConfigId id, ConfigManager configManager) =>
        GetMainStatType(id.equipmentType, configManager);

    /// <summary>The main stat before it was improved.</summary>
    public static int GetMainStatValue(EquipmentConfigId id, CharacterId characterId, ConfigManager configManager) =>
        StatInfoOf(id, characterId, configManager).GetMainStat(id.rarity);

    /// <summary>Levels beyond the table count as its last one.</summary>
    public static float GetStatFromEnhance(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager)
    {
        // An unimproved piece returns before the table is asked for a row.
        if (piece.enhanceLevel < 1)
            return 0;
        var step = configManager
            .GetConfig<EquipmentEnhanceConfig>()
            .GetEquipmentEnhanceInfo(piece.equipmentConfigId.rarity, piece.enhanceLevel);
        return Growth(step, piece, characterId, configManager);
    }

    /// <summary>
    /// The one row found gives the whole growth; rows of earlier evolutions are not added up.
    /// </summary>
    public static float GetStatFromEvolve(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentEvolveConfig>().GetEquipmentEvolveInfoByEvolveLevel(piece) is { } step
            ? Growth(step, piece, characterId, configManager)
            : 0;

    /// <summary>Both ways of improving a piece add shares of the same first value.</summary>
    public static float GetMainStatFinal(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager) =>
        GetStatFromEnhance(piece, characterId, configManager)
        + GetMainStatValue(piece.equipmentConfigId, characterId, configManager)
        + GetStatFromEvolve(piece, characterId, configManager);

    public static List<EquipmentSignatureStatInfo> GetSignatureStatInfos(
        EquipmentCollectData piece,
        CharacterId characterId,
        ConfigManager configManager
    ) =>
        GetEquipmentGenerationConfig(characterId, configManager)
            .GetEquipmentSignatureStatInfo(StatInfoOf(piece.equipmentConfigId, characterId, configManager).SignatureStyle);

    /// <summary>1 curved, 2 straight, 3 great.</summary>
    public static int GetWeaponStyle(EquipmentConfigId id, CharacterId characterId, ConfigManager configManager) =>
        StatInfoOf(id, characterId, configManager).WeaponStyle;

    /// <summary>A sub-stat of the piece can still grow.</summary>
    public static bool IsCanAscend(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager) =>
        piece.equipmentConfigId.rarity != Rarity.Common
        && SubStatsUtils.GetOpenSubStats(piece, hero, configManager).Exists(slot => SubStatsUtils.CanGrow(piece, slot, configManager));

    /// <summary>
    /// StatScale is a total factor, so 1 is taken off to leave the gain. With a first value of 200,
    /// scales of 1.5 and 1.25 add 100 and 50, so the final stat is 350, not the 375 of multiplied
    /// scales.
    /// </summary>
    private static float Growth(
        EquipmentUpgradeInfo step,
        EquipmentCollectData piece,
        CharacterId characterId,
        ConfigManager configManager
    ) => (float)((step.StatScale - 1) * GetMainStatValue(piece.equipmentConfigId, characterId, configManager));

    /// <summary>
    /// Rarity is not part of the key: pieces that differ only in rarity share a row, and
    /// GetMainStat tells them apart.
    /// </summary>
    private static EquipmentStatInfo StatInfoOf(EquipmentConfigId id, CharacterId characterId, ConfigManager configManager) =>
        GetEquipmentGenerationConfig(characterId, configManager).GetEquipmentStatInfo(id.equipmentType, id.visualId);
}
