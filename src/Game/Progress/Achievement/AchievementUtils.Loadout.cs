/*
 * Reads what a hero wears and returns it as plain values: visual ids, main stats, attached skills
 * and the equipped pet. The lookups are left to EquipmentUtils and PetUtils. The methods that take
 * a slot first fetch the item in it and then hand it to NameAndPower or to the overload that takes
 * an item. An empty slot or a missing pet gives a default value instead of an error.
 */
namespace Vitrail.Progress;

// Describes the hero's equipment and pet for analytics events.
public static partial class AchievementUtils
{
    /// <summary>
    /// (0, 0) stands for a hero without a pet.
    /// </summary>
    public static (int Level, int CollectId) GetPetInfo(MainCharacterData hero) =>
        PetUtils.GetPetEquipped(hero) is { } pet ? (pet.enhanceLevel, pet.collectId) : (0, 0);

    /// <summary>
    /// A missing pet is the text "no" here, not 0 as in the other overload, and the power is read
    /// either way.
    /// </summary>
    public static (int Power, string CollectId) GetPetInfo(MainCharacterData hero, ConfigManager configManager) =>
        (PetUtils.GetCurrentAeonPower(hero, configManager), PetUtils.GetPetEquipped(hero) is { } pet ? $"{pet.collectId}" : "no");

    /// <summary>The visual id and the final main stat; "" and 0 for an empty slot.</summary>
    public static (string Name, int Power) GetNameAndPowerOfEquipment(
        MainCharacterData hero,
        ConfigManager configManager,
        EquipmentType slot
    ) => NameAndPower(EquipmentUtils.GetEquippedEquipment(hero, slot), hero, configManager);

    public static (string Name, int Power) GetNameAndPowerOfSubWeapon(MainCharacterData hero, ConfigManager configManager) =>
        NameAndPower(EquipmentUtils.GetSubWeapon(hero), hero, configManager);

    /// <summary>
    /// An empty slot gives an empty list, which GetAllNameSkillAttachEquipment turns into "".
    /// </summary>
    public static List<SkillId> GetAllSkillAttachEquipment(MainCharacterData hero, ConfigManager configManager, EquipmentType slot) =>
        EquipmentUtils.GetEquippedEquipment(hero, slot) is { } item ? GetAllSkillAttachEquipment(hero, configManager, item) : [];

    public static List<SkillId> GetAllSkillAttachEquipment(MainCharacterData hero, ConfigManager configManager, EquipmentCollectData item)
    {
        var (id, characterId) = (item.equipmentConfigId, hero.CharacterId());
        var category = id.equipmentType.ToSkillCategory(configManager);
        // The style becomes part of each SkillId, next to the hero's group, the category of the
        // equipment type and the skill's own id.
        var style = EquipmentUtils.GetWeaponStyle(id, characterId, configManager);
        return
        [
            .. EquipmentUtils
                .GetEquipmentSkillInfo(item, hero, configManager)
                .Select(skill => new SkillId(hero.groupId, category, skill.SkillId, style)),
        ];
    }

    /// <summary>Each id is followed by a blank.</summary>
    public static string GetAllNameSkillAttachEquipment(MainCharacterData hero, ConfigManager configManager, EquipmentType slot) =>
        string.Concat(GetAllSkillAttachEquipment(hero, configManager, slot).Select(skill => $"{skill} "));

    /// <summary>
    /// The null check comes first because the id and the stat are both read from the item.
    /// </summary>
    private static (string Name, int Power) NameAndPower(EquipmentCollectData? item, MainCharacterData hero, ConfigManager configManager) =>
        item == null
            ? ("", 0)
            : (
                $"{item.equipmentConfigId.visualId}",
                Numbers.ToInt(EquipmentUtils.GetMainStatFinal(item, hero.CharacterId(), configManager))
            );
}
