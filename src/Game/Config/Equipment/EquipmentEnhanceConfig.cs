using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What each enhance level of a piece costs and brings, its skills' levels included.</summary>
public sealed class EquipmentEnhanceConfig : Config
{
    [JsonInclude]
    private Dictionary<string, EquipmentEnhanceInfo> config = [];

    [JsonInclude]
    private Dictionary<string, EquipmentUnlockSkillInfo> skills = [];
    private readonly Dictionary<int, Dictionary<int, EquipmentUnlockSkillInfo>> skillsOfRarity = [];
    private readonly Dictionary<int, List<EquipmentEnhanceInfo>> rarityToEnhanceInfo = [];

    public void OnMapValue(string text)
    {
        foreach (var info in config.Values)
            rarityToEnhanceInfo.GetOrAdd((int)info.Rarity).Add(info);
        foreach (var infos in rarityToEnhanceInfo.Values)
            infos.Sort(Comparer);
        foreach (var info in skills.Values)
            skillsOfRarity.GetOrAdd((int)info.Rarity).Add(info.LevelEnhance, info);
    }

    /// <summary>By enhance level.</summary>
    public List<EquipmentEnhanceInfo> GetListEquipmentEnhanceInfos(Rarity rarity) =>
        rarityToEnhanceInfo.GetValueOrDefault((int)rarity) ?? [];

    /// <summary>The step to a level, counted from 1; the last one for all levels beyond.</summary>
    public EquipmentEnhanceInfo GetEquipmentEnhanceInfo(Rarity rarity, int level)
    {
        var infos = GetListEquipmentEnhanceInfos(rarity);
        return infos[Math.Min(level, infos.Count) - 1];
    }

    /// <summary>The level of the skill in each slot of a piece; 0 is still closed.</summary>
    public int[] GetUnlockEquipment(EquipmentType type, Rarity rarity, int enhanceLevel)
    {
        if (skillsOfRarity.GetValueOrDefault((int)rarity)?.GetValueOrDefault(enhanceLevel) is not { } info)
            return [0, 0, 0, 0];
        var (active, passive) = (info.GetActiveSkill, info.GetPassiveSkill);
        return type == EquipmentType.Weapon
            ? [active.Skill1, active.Skill2, active.Skill3, active.Skill4]
            : [passive.Skill1, passive.Skill2];
    }

    public static int Comparer(EquipmentEnhanceInfo x, EquipmentEnhanceInfo y) => x.LevelEnhance.CompareTo(y.LevelEnhance);

    public static int Comparer(EquipmentUnlockSkillInfo x, EquipmentUnlockSkillInfo y) => x.LevelEnhance.CompareTo(y.LevelEnhance);
}
