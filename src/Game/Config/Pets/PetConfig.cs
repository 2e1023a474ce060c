/*
 * Holds the pet tables read from JSON and answers lookups on them. OnMapValue has to run once
 * after the tables are filled, because it builds the index by group and sub id; until then the
 * lookups by id find nothing. The others read the tables directly: growth steps by row key, names
 * and skill bonuses by scanning the rows.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The companions, how they grow, and what their skills gain.</summary>
public sealed class PetConfig : Config
{
    [JsonInclude]
    private Dictionary<string, PetStatInfo> pets = [];

    /// <summary>By the level that the step leads to.</summary>
    [JsonInclude]
    private Dictionary<string, PetEvolveUpgradeInfo> petUpgrades = [];

    /// <summary>By the level at which the pet evolves.</summary>
    [JsonInclude]
    private Dictionary<string, PetEvolveUpgradeInfo> petEvolves = [];

    [JsonInclude]
    private Dictionary<string, PetSkillBonusValue> activeSkills = [];

    [JsonInclude]
    private Dictionary<string, PetSkillBonusValue> buffSkills = [];

    [JsonInclude]
    private Dictionary<string, PetSkillBonusValue> traitSkills = [];

    [JsonInclude]
    private Dictionary<string, Common> commons = [];
    private readonly Dictionary<string, PetStatInfo> petsStatContainer = [];

    public void OnMapValue(string text)
    {
        // Add throws on a repeated key, so neither two rows with the same group and sub id nor a
        // second call is accepted.
        foreach (var pet in pets.Values)
            petsStatContainer.Add(CharacterId.ToStringValue(pet.GroupId, pet.SubId), pet);
    }

    public PetStatInfo? GetPetStatInfo(int groupId, int subId) =>
        petsStatContainer.GetValueOrDefault(CharacterId.ToStringValue(groupId, subId));

    public PetStatInfo? GetPetStatInfo(CharacterId id) => GetPetStatInfo(id.GroupId, id.SubId);

    /// <summary>By the name that players read.</summary>
    public PetStatInfo? GetPetStatInfo(string name) =>
        pets.Values.FirstOrDefault(pet => LocalizationText.GetString(pet.LocalizeName) == name);

    /// <summary>
    /// A pet without a row yields All instead of an error.
    /// </summary>
    public PetCategory GetFamilyCategory(int groupId, int subId) => GetPetStatInfo(groupId, subId)?.Family ?? PetCategory.All;

    public List<PetStatInfo> GetAllPets() => [.. pets.Values];

    /// <summary>The highest level of a pet.</summary>
    public int FindLimitLevel() => commons["limitLevel"].value;

    /// <summary>
    /// Levels past the limit read the limit's row: with a limit of 100, level 120 looks up "100". A
    /// level without a row gives null.
    /// </summary>
    public PetEvolveUpgradeInfo? GetPetUpgradeInfo(int level) => petUpgrades.GetValueOrDefault($"{Math.Min(level, FindLimitLevel())}");

    /// <summary>
    /// Matches the level exactly, without the cap used for upgrades; the result is null when found
    /// is false.
    /// </summary>
    public PetEvolveUpgradeInfo? GetPetEvolveInfo(int level, out bool found)
    {
        found = petEvolves.TryGetValue($"{level}", out var info);
        return info;
    }

    /// <summary>Pets of one group share their skill bonuses; without a row the bonus is zero.</summary>
    public PetSkillBonusValue GetPetSkillBonusValue(PetSkillBaseInfo skill, int level) =>
        GetDictSkillBonusValue(skill.PetSkillCategory)
            .Values.FirstOrDefault(bonus =>
                bonus.GroupId == skill.SkillId.GroupId && bonus.SkillId == skill.SkillId.MinorId && bonus.Level == level
            )
        ?? new();

    /// <summary>
    /// Hands out the loaded tables themselves, so a caller that changes one changes the config. An
    /// unlisted category gets a new empty table, which leads GetPetSkillBonusValue to its zero
    /// default.
    /// </summary>
    public Dictionary<string, PetSkillBonusValue> GetDictSkillBonusValue(PetSkillCategory category) =>
        category switch
        {
            PetSkillCategory.Active => activeSkills,
            PetSkillCategory.Trait => traitSkills,
            PetSkillCategory.Buff => buffSkills,
            _ => [],
        };

    public sealed class Common
    {
        public int value;
    }
}
