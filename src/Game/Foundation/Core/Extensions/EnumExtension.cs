/*
 * Translates the enumerations of equipment, stats, rewards, difficulties and errors into one
 * another, into numbers or into texts. Values without a partner are treated in different ways:
 * some methods throw, some return a neutral value such as Invalid or an empty list, and plain
 * arithmetic such as Increase checks nothing. Mappings that cast depend on the numbers of both
 * enumerations, the others only on names. Names don't always agree: ToStatType turns
 * PvEResistScale into BossDamageResistScale.
 */
using Vitrail.Battle.AI;

namespace Vitrail.Foundation;

/// <summary>Fixed mappings between the game's enumerations.</summary>
public static partial class EnumExtension
{
    /// <summary>
    /// The reverse of SeperateToEquipmentTypes. A new equipment type needs an entry in both;
    /// without one it throws here and is missing from the lists there.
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

    /// <summary>
    /// Makes a new list at each call, so a caller may change what it gets.
    /// </summary>
    public static List<EquipmentType> SeperateToEquipmentTypes(this EquipmentCategory category)
    {
        // SetItem is only logged here; it has no types of its own and ends in the empty list
        // below.
        if (category == EquipmentCategory.SetItem)
            Log.Info("set item - 2");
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
    /// Looks up the equipment config of this character first, even for tabs that don't read it. For
    /// the weapon style tabs the answer therefore depends on the character as well as on the
    /// visual.
    /// </summary>
    public static bool IsValid(
        this CharacterEquipmentSubTabType tab,
        EquipmentType type,
        int visualId,
        CharacterId characterId,
        ConfigManager configManager
    ) => tab.IsValid(type, visualId, EquipmentUtils.GetEquipmentGenerationConfig(characterId, configManager));

    /// <summary>
    /// Only these three stats have an essence. MiscExtension.MaterialId passes a piece's main stat
    /// through here, so a piece with another main stat would make it throw.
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
    /// Covers the same three stats as ToEquipmentEssenceType; a new one has to be added to both.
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
    /// The cast keeps the number, so the filters from Common to Ultimate must be numbered like the
    /// rarities. The range check keeps out filters that stand for no single rarity.
    /// </summary>
    public static Rarity ToRarity(this EquipmentRarityFilter filter) =>
        filter is >= EquipmentRarityFilter.Common and <= EquipmentRarityFilter.Ultimate ? (Rarity)filter : throw Undefined();

    /// <summary>
    /// Weapon to Ring keep their number, so both enumerations must list them with equal values;
    /// reordering one would change results without a compile error. Wing lies outside that run and
    /// is mapped by name.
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

    public static int ToInt(this Grade grade) => (int)grade;

    /// <summary>A stat of battles as equipment names it; <see cref="StatType.Invalid"/> for those that no equipment has.</summary>
    public static StatType ToStatType(this StatsType type) =>
        type switch
        {
            StatsType.AtkScale => StatType.AtkScale,
            StatsType.Atk => StatType.Atk,
            StatsType.CriticalDmgScale => StatType.CriticalDmgScale,
            StatsType.CriticalChanceScale => StatType.CriticalChanceScale,
            StatsType.CDReductionScale => StatType.CDReductionScale,
            StatsType.DamageUpScale => StatType.DamageUpScale,
            StatsType.PvEDamageScale => StatType.PvEDamageScale,
            StatsType.PvPDamageScale => StatType.PvPDamageScale,
            StatsType.SkillScale => StatType.SkillScale,
            StatsType.PiercingScale => StatType.PiercingScale,
            StatsType.Piecing => StatType.Piercing,
            StatsType.Aether => StatType.Aether,
            StatsType.MobDamageUp => StatType.MobDamageUp,
            StatsType.MobDamageScale => StatType.MobDamageScale,
            StatsType.BossDamageUp => StatType.BossDamageUp,
            StatsType.BossDamageScale => StatType.BossDamageScale,
            StatsType.DefScale => StatType.DefScale,
            StatsType.Def => StatType.Def,
            StatsType.DamageReductionScale => StatType.DamageReductionScale,
            StatsType.CriticalDmgResistScale => StatType.CriticalDmgResistScale,
            StatsType.PvEResistScale => StatType.BossDamageResistScale,
            StatsType.PvPResistScale => StatType.PvPResistScale,
            StatsType.SkillResistScale => StatType.SkillResistScale,
            StatsType.HpScale => StatType.HpScale,
            StatsType.Hp => StatType.Hp,
            StatsType.HealingUpScale => StatType.HealingUpScale,
            StatsType.AetherGainUpScale => StatType.AetherGainUpScale,
            StatsType.PowerUpDropRate => StatType.PowerUpDropRate,
            StatsType.ItemDropRate => StatType.ItemDropRate,
            _ => StatType.Invalid,
        };

    public static int ToInt(this Difficulty difficulty) => (int)difficulty;

    /// <summary>May leave the four that there are, as may <see cref="Previous"/>.</summary>
    public static Difficulty Next(this Difficulty difficulty) => difficulty + 1;

    /// <summary>
    /// Nothing stops it at the lowest difficulty. A value without a name turns into digits in
    /// ToString, and ToLocalizeName would look those up as its key.
    /// </summary>
    public static Difficulty Previous(this Difficulty difficulty) => difficulty - 1;

    /// <summary>
    /// Tests for equality with the highest playable difficulty, so a value beyond that also gives
    /// false.
    /// </summary>
    public static bool IsHighestDifficulty(this Difficulty difficulty) => difficulty == WorldMapUtils.GetHighestDifficultyPlayable();

    /// <summary>
    /// The key is the member's name in capitals, so renaming a member also changes the text it
    /// finds. Without a text the key itself is returned. The invariant culture keeps the key the
    /// same in each system language.
    /// </summary>
    public static string ToLocalizeName(this Difficulty difficulty) =>
        LocalizationText.GetString(difficulty.ToString().ToUpperInvariant(), returnKeyIfEmpty: true);

    /// <summary>What the player reads of a failure, with its number: "No connection(90)".</summary>
    public static string ToLocalize(this ErrorCode code) =>
        $"{LocalizationText.GetString(code.ToString().ToUpperInvariant(), returnKeyIfEmpty: true)}({(int)code})";

    /// <summary>
    /// Any level other than LOW and MEDIUM counts as the highest, 1.
    /// </summary>
    public static float ToAggressiveValue(this AggressiveLevel level) =>
        level switch
        {
            AggressiveLevel.LOW => 0,
            AggressiveLevel.MEDIUM => 0.5f,
            _ => 1,
        };

    /// <summary>False, and the first hero's group, for anyone else.</summary>
    public static bool ConvertToGroupId(this Character character, ref int groupId)
    {
        // Null keeps an unknown character apart from the first hero, whose group is also 1.
        int? known = character switch
        {
            Character.Davoziv => 1,
            Character.Durud => 2,
            Character.Zoriv => 3,
            Character.Morvak => 4,
            Character.Dazave => 5,
            _ => null,
        };
        // Overwrites groupId in both cases; the value passed in is never read. Durud gives 2 and
        // true, a character not listed gives 1 and false. Only the returned value tells the
        // fallback from a real 1.
        groupId = known ?? 1;
        return known != null;
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that the arms of a switch expression can
    /// write "throw Undefined()" and need no value.
    /// </summary>
    private static ArgumentException Undefined() => new("Undefined");
}
