/*
 * Converts between the enumerations of slots, categories, tabs, stats, materials and rewards, and
 * decides which pieces a tab accepts. Some conversions name each case, while others cast the
 * number and rely on both enumerations being numbered alike, so renumbering one can break them
 * silently. Most inputs without a counterpart throw an ArgumentException, but
 * SeperateToEquipmentTypes returns an empty list and IsValid returns false.
 */
namespace Vitrail.Collection;

/// <summary>Fixed mappings between the enumerations of equipment.</summary>
public static class EquipmentEnumExtensions
{
    /// <summary>
    /// SeperateToEquipmentTypes is the reverse, so a new slot has to be added to both: Ring gives
    /// Accessory, and Accessory gives Amulet and Ring.
    /// </summary>
    public static EquipmentCategory ToEquipmentCategory(this EquipmentType type) =>
        type switch
        {
            EquipmentType.Weapon => EquipmentCategory.Weapon,
            EquipmentType.Helmet or EquipmentType.ChestArmor or EquipmentType.Pant => EquipmentCategory.Armor,
            EquipmentType.Amulet or EquipmentType.Ring => EquipmentCategory.Accessory,
            EquipmentType.Wing => EquipmentCategory.Wing,
            _ => throw new ArgumentException($"Unfinifed {type}"),
        };

    public static List<EquipmentType> SeperateToEquipmentTypes(this EquipmentCategory category)
    {
        if (category == EquipmentCategory.SetItem)
            Log.Info("set item - 2");
        // A category without slots of its own, such as SetItem, gives an empty list, so a caller
        // that loops over the result does nothing.
        return category switch
        {
            EquipmentCategory.Weapon => [EquipmentType.Weapon],
            EquipmentCategory.Armor => [EquipmentType.Helmet, EquipmentType.ChestArmor, EquipmentType.Pant],
            EquipmentCategory.Accessory => [EquipmentType.Amulet, EquipmentType.Ring],
            EquipmentCategory.Wing => [EquipmentType.Wing],
            _ => [],
        };
    }

    /// <summary>Whether a piece belongs under a tab. The tabs of weapon styles check only the style.</summary>
    public static bool IsValid(
        this CharacterEquipmentSubTabType tab,
        EquipmentType type,
        int visualId,
        EquipmentGenerationConfig generationConfig
    ) =>
        tab switch
        {
            CharacterEquipmentSubTabType.All => true,
            CharacterEquipmentSubTabType.AllWeapon => type == EquipmentType.Weapon,
            CharacterEquipmentSubTabType.WeaponStyle1 => generationConfig.GetEquipmentStatInfo(type, visualId).WeaponStyle == 1,
            CharacterEquipmentSubTabType.WeaponStyle2 => generationConfig.GetEquipmentStatInfo(type, visualId).WeaponStyle == 2,
            CharacterEquipmentSubTabType.WeaponStyle3 => generationConfig.GetEquipmentStatInfo(type, visualId).WeaponStyle == 3,
            CharacterEquipmentSubTabType.AllArmor => type is EquipmentType.Helmet or EquipmentType.ChestArmor or EquipmentType.Pant,
            CharacterEquipmentSubTabType.Helmet => type == EquipmentType.Helmet,
            CharacterEquipmentSubTabType.ChestArmor => type == EquipmentType.ChestArmor,
            CharacterEquipmentSubTabType.Pant => type == EquipmentType.Pant,
            CharacterEquipmentSubTabType.AllAccessory => type is EquipmentType.Amulet or EquipmentType.Ring,
            CharacterEquipmentSubTabType.Amulet => type == EquipmentType.Amulet,
            CharacterEquipmentSubTabType.Ring => type == EquipmentType.Ring,
            CharacterEquipmentSubTabType.AllWing => type == EquipmentType.Wing,
            _ => false,
        };

    /// <summary>
    /// Finds the generation config of the character first and then asks the overload above. The
    /// lookup happens for every tab, even for those that check only the slot.
    /// </summary>
    public static bool IsValid(
        this CharacterEquipmentSubTabType tab,
        EquipmentType type,
        int visualId,
        CharacterId characterId,
        ConfigManager configManager
    ) => tab.IsValid(type, visualId, EquipmentUtils.GetEquipmentGenerationConfig(characterId, configManager));

    /// <summary>
    /// Accepts only the three stats that have an essence. The tabs of the dismantle popup use just
    /// these, so its preview does not reach the throw.
    /// </summary>
    public static EquipmentEssenceType ToEquipmentEssenceType(this StatType type) =>
        type switch
        {
            StatType.Atk => EquipmentEssenceType.Atk,
            StatType.Def => EquipmentEssenceType.Def,
            StatType.Hp => EquipmentEssenceType.Hp,
            _ => throw Undefined(),
        };

    /// <summary>
    /// Must accept the same stats as the essence conversion, because callers use both on one main
    /// stat.
    /// </summary>
    public static EquipmentCatalystType ToEquipmentCatalystType(this StatType type) =>
        type switch
        {
            StatType.Atk => EquipmentCatalystType.Atk,
            StatType.Def => EquipmentCatalystType.Def,
            StatType.Hp => EquipmentCatalystType.Hp,
            _ => throw Undefined(),
        };

    /// <summary>
    /// The cast keeps the number, so both enumerations must number Common to Ultimate alike. A
    /// filter outside that range, such as one that means no single rarity, throws.
    /// </summary>
    public static Rarity ToRarity(this EquipmentRarityFilter filter) =>
        filter is >= EquipmentRarityFilter.Common and <= EquipmentRarityFilter.Ultimate ? (Rarity)filter : throw Undefined();

    /// <summary>
    /// Weapon to Ring, 0 to 5, keep their numbers: Ring becomes the reward type numbered 5. Wing,
    /// 6, is mapped by name and does not depend on the number of its reward type.
    /// </summary>
    public static EquipmentRewardType ToEquipmentRewardType(this EquipmentType type) =>
        type switch
        {
            >= EquipmentType.Weapon and <= EquipmentType.Ring => (EquipmentRewardType)type,
            EquipmentType.Wing => EquipmentRewardType.Wing,
            _ => throw Undefined(),
        };

    /// <summary>
    /// Mapped by name, so the two enumerations may be numbered differently.
    /// </summary>
    public static EssenceRewardType ToEssenceRewardType(this EquipmentEssenceType type) =>
        type switch
        {
            EquipmentEssenceType.Atk => EssenceRewardType.Atk,
            EquipmentEssenceType.Def => EssenceRewardType.Def,
            EquipmentEssenceType.Hp => EssenceRewardType.Hp,
            _ => throw Undefined(),
        };

    /// <summary>The next one; what follows the highest has no name.</summary>
    public static Rarity Increase(this Rarity rarity) => rarity + 1;

    /// <summary>
    /// The way back from ToGrade in EquipmentNumberExtensions; the number is unchanged.
    /// </summary>
    public static int ToInt(this Grade grade) => (int)grade;

    /// <summary>
    /// Returns the exception instead of throwing it, so that the throw stays in the switch arm and
    /// the compiler sees that the arm yields no value.
    /// </summary>
    private static ArgumentException Undefined() => new("Undefined");
}
