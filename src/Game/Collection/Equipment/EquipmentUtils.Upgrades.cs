namespace Vitrail.Collection;

/// <summary>When a piece can be enhanced, evolved or dismantled, and the materials that this takes and yields.</summary>
public static partial class EquipmentUtils
{
    /// <summary>0 for a rarity without a row.</summary>
    public static int GetMaxEnhanceLevel(Rarity rarity, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetEquipmentMaxEnhanceInfo(rarity)?.MaxEnhance ?? 0;

    public static int GetMaxEnhanceLevel(EquipmentCollectData piece, ConfigManager configManager) =>
        GetMaxEnhanceLevel(piece.equipmentConfigId.rarity, configManager);

    /// <summary>Clamped to the rarity's range. Prices, comparisons and texts use this level; stats use the stored one.</summary>
    public static int GetEnhanceLevel(EquipmentCollectData piece, ConfigManager configManager) =>
        Math.Clamp(piece.enhanceLevel, 0, GetMaxEnhanceLevel(piece, configManager));

    public static bool IsMaxEnhanceLevel(EquipmentCollectData piece, ConfigManager configManager) =>
        GetEnhanceLevel(piece, configManager) >= GetMaxEnhanceLevel(piece, configManager);

    public static EquipmentEnhanceInfo GetEquipmentEnhanceInfo(Rarity rarity, int level, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentEnhanceConfig>().GetEquipmentEnhanceInfo(rarity, level);

    /// <summary>The row of the next level.</summary>
    public static EquipmentEnhanceInfo GetEquipmentEnhanceInfo(EquipmentCollectData piece, ConfigManager configManager) =>
        GetEquipmentEnhanceInfo(piece.equipmentConfigId.rarity, GetEnhanceLevel(piece, configManager) + 1, configManager);

    /// <summary>The evolution that is due at the piece's level; null if there is none or the piece has taken it.</summary>
    public static EquipmentEvolveInfo? GetDueEvolveInfo(EquipmentCollectData piece, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentEvolveConfig>().GetEquipmentEvolveInfoByEnhanceLevel(piece) is { } step
        && piece.evolveCount < step.Evolve
            ? step
            : null;

    public static bool IsCanEvolve(EquipmentCollectData piece, ConfigManager configManager) =>
        GetDueEvolveInfo(piece, configManager) != null;

    /// <summary>No evolution is due. Callers test <see cref="IsMaxEnhanceLevel"/> as well.</summary>
    public static bool IsCanEnhance(EquipmentCollectData piece, ConfigManager configManager) => !IsCanEvolve(piece, configManager);

    public static EquipmentEssenceType GetEquipmentEssenceType(EquipmentConfigId id, ConfigManager configManager) =>
        GetMainStatType(id, configManager).ToEquipmentEssenceType();

    public static EquipmentCatalystType GetEquipmentCatalystType(EquipmentConfigId id, ConfigManager configManager) =>
        GetMainStatType(id, configManager).ToEquipmentCatalystType();

    public static EquipmentEssenceId ToEquipmentEssenceId(MaterialInfo material, EquipmentConfigId id, ConfigManager configManager) =>
        new(GetEquipmentEssenceType(id, configManager), material.Rarity);

    public static EquipmentFragmentID ToEquipmentFragmentId(MaterialInfo material, EquipmentConfigId id) =>
        new(id.equipmentType, material.Rarity, id.visualId);

    /// <summary>The item that meets a requirement for this piece; null if the requirement names no material.</summary>
    public static IMaterialId? GetMaterialId(MaterialInfo material, EquipmentCollectData piece, ConfigManager configManager) =>
        material.MaterialId(GetEquipmentVisualId(piece.equipmentConfigId), configManager);

    /// <summary>How much the hero holds. Fragments of every rarity and visual count.</summary>
    public static int GetMaterialRemain(
        EquipmentCollectData piece,
        MaterialInfo material,
        MainCharacterData hero,
        ConfigManager configManager
    ) =>
        GetMaterialId(material, piece, configManager) switch
        {
            EquipmentFragmentID id => hero.inventoryData.GetCountEquipmentFragmentCollectDataWithType(id.equipmentType),
            EquipmentEssenceId id => hero.inventoryData.GetEquipmentEssenceCollectData(id).Quantity,
            EquipmentCatalystId id => hero.inventoryData.GetEquipmentCatalystCollectData(id).Quantity,
            _ => 0,
        };

    /// <summary>False for an empty list. Each requirement is compared with the whole stock.</summary>
    public static bool IsEnoughMaterial(
        List<MaterialInfo> materials,
        EquipmentCollectData piece,
        MainCharacterData hero,
        ConfigManager configManager
    ) =>
        materials.Count > 0
        && materials.TrueForAll(material => GetMaterialRemain(piece, material, hero, configManager) >= material.Quantity);

    public static bool IsEnoughMaterialEnhance(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager) =>
        !IsMaxEnhanceLevel(piece, configManager)
        && IsEnoughMaterial(GetEquipmentEnhanceInfo(piece, configManager).GetMaterials(), piece, hero, configManager);

    public static bool IsEnoughMaterialEvolve(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager) =>
        GetDueEvolveInfo(piece, configManager) is { } step && IsEnoughMaterial(step.GetMaterials(), piece, hero, configManager);

    public static Rarity GetRarityRequireToDissemble(ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetConstantInfo().RarityCanDissemble;

    public static bool IsCanDissemble(EquipmentCollectData piece, ConfigManager configManager) =>
        piece.equipmentConfigId.rarity >= GetRarityRequireToDissemble(configManager);

    /// <summary>The rows of the levels that the piece has passed.</summary>
    public static List<EquipmentEnhanceInfo> GetDissembleEquipmentInfos(EquipmentCollectData piece, ConfigManager configManager) =>
        [.. EnhanceRows(piece.equipmentConfigId.rarity, GetEnhanceLevel(piece, configManager), configManager)];

    public static List<MaterialInfo> GetDissembleMaterialInfos(EquipmentCollectData piece, ConfigManager configManager) =>
        [.. GetDissembleEquipmentInfos(piece, configManager).SelectMany(row => row.GetMaterials())];

    /// <summary>The materials of those rows; equal items are not combined.</summary>
    public static (
        List<(EquipmentFragmentID Id, int Quantity)> Fragments,
        List<(EquipmentEssenceId Id, int Quantity)> Essences
    ) DissembleEquipment(EquipmentCollectData piece, ConfigManager configManager)
    {
        var (id, materials) = (
            piece.equipmentConfigId,
            GetDissembleMaterialInfos(piece, configManager).ToLookup(material => material.Type)
        );
        return (
            [.. materials[MaterialType.EquipmentFragment].Select(material => (ToEquipmentFragmentId(material, id), material.Quantity))],
            [
                .. materials[MaterialType.EquipmentEssence]
                    .Select(material => (ToEquipmentEssenceId(material, id, configManager), material.Quantity)),
            ]
        );
    }

    private static IEnumerable<EquipmentEnhanceInfo> EnhanceRows(Rarity rarity, int lastLevel, ConfigManager configManager) =>
        Enumerable.Range(1, Math.Max(0, lastLevel)).Select(level => GetEquipmentEnhanceInfo(rarity, level, configManager));
}
