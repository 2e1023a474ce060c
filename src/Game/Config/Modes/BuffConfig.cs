using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The buffs that each hero can get in the tower and in the boss mode, in a sheet for each hero.</summary>
public sealed class BuffConfig : Config
{
    [JsonInclude]
    private Dictionary<string, BuffSheetDefine> define = [];

    /// <summary>By the hero's group.</summary>
    private readonly Dictionary<int, List<BuffCharacterDetail>> cache = [];

    public void OnMapValue(string text)
    {
        var sheets = Json.ReadTable<Dictionary<string, Dictionary<string, BuffCharacterDetail>>>(text)!;
        foreach (var hero in define.Values)
            cache.Add(hero.Character, [.. sheets[hero.SheetName].Values]);
    }

    public BuffCharacterDetail[] GetArrayBuffByCharacter(CharacterId character) =>
        cache.TryGetValue(character.GroupId, out var buffs)
            ? [.. buffs]
            : throw new NullReferenceException($"Not exist buff data of character: {character.GroupId}");

    public BuffCharacterDetail GetBuffBy(CharacterId character, SkillId skill) =>
        Array.Find(GetArrayBuffByCharacter(character), buff => buff.SkillId.Equals(skill))
        ?? throw new NullReferenceException($"Not exist buff data with skill: {skill}");

    /// <summary>The buff one level higher; the first buff of the hero when there is no higher one.</summary>
    public BuffCharacterDetail GetNextBuffLevelByCharacter(CharacterId character, BuffCharacterDetail buff)
    {
        var buffs = GetArrayBuffByCharacter(character);
        var skill = buff.SkillId;
        return Array.Find(buffs, other => other.SkillId.CompareBuff(skill) && other.SkillId.Level == skill.Level + 1) ?? buffs[0];
    }
}

/// <summary>Which sheet holds the buffs of a hero.</summary>
public sealed class BuffSheetDefine
{
    [JsonInclude]
    private string sheetName;

    [JsonInclude]
    private int character;

    public string SheetName => sheetName;
    public int Character => character;
}

/// <summary>One buff at one level.</summary>
public sealed class BuffCharacterDetail
{
    [JsonInclude]
    private string name,
        icon,
        buffType,
        description,
        skillId,
        unitString,
        levelString;

    [JsonInclude]
    private double amount;

    /// <summary>A term whose text has a placeholder for the level.</summary>
    public string Name => name;
    public string Icon => icon;
    public BuffType BuffType => buffType.Parse<BuffType>();

    /// <summary>A term whose text has a placeholder for amount and unit.</summary>
    public string Description => description;
    public SkillId SkillId => new(skillId);
    public double Amount => amount;
    public string UnitString => unitString;
    public string LevelString => levelString;
}
