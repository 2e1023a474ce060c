using System.Text.Json.Serialization;

namespace Vitrail.Foundation;

/// <summary>What each enhance level of a piece costs and brings, its skills' levels included.</summary>
public sealed class EquipmentEnhanceConfig : Config
{
    [JsonInclude] private Dictionary<string, EquipmentEnhanceInfo> config = [];
    [JsonInclude] private Dictionary<string, EquipmentUnlockSkillInfo> skills = [];
    private readonly Dictionary<string, SkillSoft> skillSofts = [];
    private Dictionary<Rarity, List<EquipmentEnhanceInfo>> rarityToEnhanceInfo = [];

    public void OnMapValue(string text)
    {
        rarityToEnhanceInfo = config.Values.GroupBy(info => info.Rarity).ToDictionary(infos => infos.Key, infos => infos.ToList());
        foreach (var infos in rarityToEnhanceInfo.Values) infos.Sort(Comparer);
        foreach (var info in skills.Values)
        {
            var (active, passive) = (info.GetActiveSkill, info.GetPassiveSkill);
            var levels = new SkillSoft(info.Rarity, info.LevelEnhance, active.Skill1, active.Skill2, active.Skill3, active.Skill4, passive.Skill1, passive.Skill2);
            skillSofts.Add(levels.Key, levels);
        }
    }

    /// <summary>By enhance level.</summary>
    public List<EquipmentEnhanceInfo> GetListEquipmentEnhanceInfos(Rarity rarity) => rarityToEnhanceInfo.GetValueOrDefault(rarity) ?? [];

    /// <summary>The step to a level, counted from 1; the last one for all levels beyond.</summary>
    public EquipmentEnhanceInfo GetEquipmentEnhanceInfo(Rarity rarity, int level)
    {
        var infos = GetListEquipmentEnhanceInfos(rarity);
        return infos[Math.Min(level, infos.Count) - 1];
    }

    /// <summary>The level of the skill in each slot of a piece; 0 is still closed.</summary>
    public int[] GetUnlockEquipment(EquipmentType type, Rarity rarity, int enhanceLevel)
    {
        if (!skillSofts.TryGetValue(SkillSoft.KeyOf(rarity, enhanceLevel), out var levels)) return [0, 0, 0, 0];
        return type == EquipmentType.Weapon ? [levels.Skill1, levels.Skill2, levels.Skill3, levels.Skill4] : [levels.Skill5, levels.Skill6];
    }

    public static int Comparer(EquipmentEnhanceInfo x, EquipmentEnhanceInfo y) => x.LevelEnhance.CompareTo(y.LevelEnhance);

    public static int Comparer(EquipmentUnlockSkillInfo x, EquipmentUnlockSkillInfo y) => x.LevelEnhance.CompareTo(y.LevelEnhance);

    /// <summary>The skill levels of a piece: four for weapons, then two for everything else.</summary>
    private sealed record SkillSoft(Rarity Rarity, int LevelEnhance, int Skill1, int Skill2, int Skill3, int Skill4, int Skill5, int Skill6)
    {
        public string Key => KeyOf(Rarity, LevelEnhance);

        public static string KeyOf(Rarity rarity, int enhanceLevel) => $"{rarity}_{enhanceLevel}";
    }
}
