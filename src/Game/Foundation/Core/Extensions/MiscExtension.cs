/*
 * Adds short lookups and conversions to heroes, pets, equipment, rewards and numbers. They keep no
 * state and change none of the records they are given. Several accept null or an unknown value and
 * answer with a default, so callers can chain them without a check of their own.
 */
namespace Vitrail.Foundation;

/// <summary>Small queries on the game's records.</summary>
public static partial class MiscExtension
{
    public static CharacterId CharacterId(this MainCharacterData hero) => new(hero.groupId, hero.subId);

    public static CharacterId ToCharacterId(this PetConfigId pet) => new(pet.groupId, pet.subId);

    /// <summary>
    /// Goes from the PvE preset to the inventory; when no item is found there, the overload below
    /// turns the null into an empty info.
    /// </summary>
    public static ReplaceEquipmentInfo GetReplaceEquipmentInfo(this MainCharacterData hero, EquipmentType type) =>
        hero.inventoryData.GetEquipment(new(hero.pvePresetData.GetEquippedEquipmentCollectId(type))).GetReplaceEquipmentInfo();

    public static ReplaceEquipmentInfo GetReplaceEquipmentInfo(this EquipmentCollectData? item) =>
        item == null ? new() : new(item.equipmentConfigId.visualId, item.equipmentConfigId.rarity);

    /// <summary>Which material an upgrade of that piece means: essences and catalysts follow its main stat.</summary>
    public static IMaterialId? MaterialId(this MaterialInfo material, EquipmentVisualId piece, ConfigManager configManager)
    {
        // A fragment belongs to one visual of one type, so the main stat is looked up only for
        // essences and catalysts. Other materials give null.
        return material.Type switch
        {
            MaterialType.EquipmentFragment => new EquipmentFragmentID(piece.EquipmentType, material.Rarity, piece.VisualId),
            MaterialType.EquipmentEssence => new EquipmentEssenceId(MainStat().ToEquipmentEssenceType(), material.Rarity),
            MaterialType.EquipmentCatalyst => new EquipmentCatalystId(MainStat().ToEquipmentCatalystType(), material.Rarity),
            _ => null,
        };

        StatType MainStat() => EquipmentUtils.GetMainStatType(piece.EquipmentType, configManager);
    }

    public static bool IsContains(this EquipmentInfoContext[] contexts, EquipmentInfoContext context) => contexts.Contains(context);

    /// <summary>
    /// Common and any value without a name share the common style.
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

    /// <summary>
    /// An empty list gives 0; a sum beyond the range of int throws.
    /// </summary>
    public static int GetTotalSoul(this List<CharacterLevelUpRewardInfo> rewards) => rewards.Sum(reward => reward.Soul);

    public static int GetTotalBlood(this List<CharacterLevelUpRewardInfo> rewards) => rewards.Sum(reward => reward.Blood);

    public static ShowRewardPopupParameter ToShowRewardPopupParameter(this AbsRewardLogic reward, Action? onHide = null) =>
        new(reward, onHide);

    /// <summary>Where the events of a skill are written.</summary>
    public static string ToSkillPath(this HeroConfig.SkillStats skill, CharacterId characterId) =>
        SkillLibrary.PathOf(characterId.GroupId, skill.SkillId, skill.playStyle);

    public static bool IsNullOrEmpty(this double[]? numbers) => numbers is null or [];

    /// <summary>Cuts towards zero after the given number of decimals.</summary>
    public static double Truncate(this double value, int digits)
    {
        // With 2 digits, 12.349 becomes 1234.9, then 1234, then 12.34; -1.259 becomes -1.25.
        var power = Math.Pow(10, digits);
        return Math.Truncate(value * power) / power;
    }

    /// <summary>
    /// The cast to double selects the overload above; without it the method would call itself
    /// without end.
    /// </summary>
    public static float Truncate(this float value, int digits) => (float)((double)value).Truncate(digits);
}
