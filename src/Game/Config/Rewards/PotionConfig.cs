/*
 * Groups the potion rows by type so that the skills of one type can be listed for a hero group.
 * OnMapValue builds the groups and must run before GetAllSkills. The search for a potion's slot
 * goes through the table itself instead, comparing ids, and throws when none matches.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The potions and the skills that they cast.</summary>
public sealed class PotionConfig : Config
{
    [JsonInclude]
    private Dictionary<string, Data> infos = [];

    /// <summary>By the number of the <see cref="PotionType"/>.</summary>
    private readonly Dictionary<int, List<Data>> cache = [];

    public void OnMapValue(string text)
    {
        // Potions of one type share a list, so further rows extend it instead of colliding.
        foreach (var info in infos.Values)
            cache.GetOrAdd((int)info.PotionConfigId.potionType).Add(info);
    }

    /// <summary>
    /// A type without potions gives an empty list.
    /// </summary>
    public List<(PotionConfigId Id, SkillId Skill)> GetAllSkills(PotionType type, int heroGroupId) =>
        [.. cache.GetValueOrDefault((int)type, []).Select(potion => (potion.PotionConfigId, potion.SkillOf(heroGroupId)))];

    /// <summary>The slot that a potion is shown in.</summary>
    public EquipmentType GetEquipmentTypeBy(PotionConfigId id) =>
        infos.Values.FirstOrDefault(potion => potion.PotionConfigId.Equals(id))?.EquipmentType
        ?? throw new KeyNotFoundException("Not found config");

    public sealed class Data
    {
        [JsonInclude]
        private string potionType,
            skillCategory,
            equipmentType;

        [JsonInclude]
        private int potionId,
            minorId,
            level;

        /// <summary>
        /// Built from the row's text and number at each read; the type's name is parsed anew each
        /// time.
        /// </summary>
        public PotionConfigId PotionConfigId => new(potionType.Parse<PotionType>(), potionId);
        public EquipmentType EquipmentType => equipmentType.ToEquipmentType();

        /// <summary>
        /// Group 3, category "A", minor id 2 and level 1 give "3_A2_1". The text must match the
        /// skill ids exactly, separators included.
        /// </summary>
        internal SkillId SkillOf(int groupId) => new($"{groupId}_{skillCategory}{minorId}_{level}");
    }
}
