/*
 * Answers small questions about pets, worn pieces, upgrade materials and rarities without changing
 * any data. The lookups by hero and by piece end in the same ReplaceEquipmentInfo, and MaterialId
 * turns the general entry of a cost or refund into the id of a concrete material.
 */
namespace Vitrail.Collection;

/// <summary>Small queries on what a hero owns.</summary>
public static class EquipmentDataExtensions
{
    public static CharacterId ToCharacterId(this PetConfigId pet) => new(pet.groupId, pet.subId);

    /// <summary>
    /// Goes from the slot to the id of the worn piece, then to the piece; if the inventory returns
    /// null, the overload below gives an empty info.
    /// </summary>
    public static ReplaceEquipmentInfo GetReplaceEquipmentInfo(this MainCharacterData hero, EquipmentType type) =>
        hero.inventoryData.GetEquipment(new(hero.pvePresetData.GetEquippedEquipmentCollectId(type))).GetReplaceEquipmentInfo();

    public static ReplaceEquipmentInfo GetReplaceEquipmentInfo(this EquipmentCollectData? item) =>
        item == null ? new() : new(item.equipmentConfigId.visualId, item.equipmentConfigId.rarity);

    /// <summary>Which material an upgrade of that piece means: essences and catalysts follow its main stat.</summary>
    public static IMaterialId? MaterialId(this MaterialInfo material, EquipmentVisualId piece, ConfigManager configManager)
    {
        // A fragment belongs to one type and look, so it needs no main stat; a type not listed
        // gives null, which the caller must handle.
        return material.Type switch
        {
            MaterialType.EquipmentFragment => new EquipmentFragmentID(piece.EquipmentType, material.Rarity, piece.VisualId),
            MaterialType.EquipmentEssence => new EquipmentEssenceId(MainStat().ToEquipmentEssenceType(), material.Rarity),
            MaterialType.EquipmentCatalyst => new EquipmentCatalystId(MainStat().ToEquipmentCatalystType(), material.Rarity),
            _ => null,
        };

        // A local function, so the config is read only for essences and catalysts.
        StatType MainStat() => EquipmentUtils.GetMainStatType(piece.EquipmentType, configManager);
    }

    public static bool IsContains(this EquipmentInfoContext[] contexts, EquipmentInfoContext context) => contexts.Contains(context);

    /// <summary>
    /// Common and any rarity not listed share the last arm.
    /// </summary>
    public static HUDTextType ToHudTextType(this Rarity rarity) =>
        rarity switch
        {
            Rarity.Uncommon => HUDTextType.EquipmentUncommon,
            Rarity.Magic => HUDTextType.EquipmentMagic,
            Rarity.Rare => HUDTextType.EquipmentRare,
            Rarity.Legendary => HUDTextType.EquipmentLegendary,
            Rarity.Ultimate => HUDTextType.EquipmentUltimate,
            _ => HUDTextType.EquipmentCommon,
        };
}
