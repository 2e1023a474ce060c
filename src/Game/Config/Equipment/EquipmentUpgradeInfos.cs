using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What a step of a piece costs besides blood: up to four materials.</summary>
public abstract class EquipmentUpgradeInfo
{
    [JsonInclude]
    private MaterialInfo material1,
        material2,
        material3,
        material4;

    [JsonInclude]
    private string rarity;

    [JsonInclude]
    private double statScale;

    public Rarity Rarity => rarity.ToRarity();

    /// <summary>A step brings what this is above 1 times the main stat of the piece.</summary>
    public double StatScale => statScale;

    /// <summary>In the order of the table, without the empty ones.</summary>
    protected IEnumerable<MaterialInfo> Materials =>
        new[] { material1, material2, material3, material4 }.Where(material =>
            material is { Quantity: > 0 } && material.Type != MaterialType.None
        );

    protected static List<MaterialInfo> Sorted(IEnumerable<MaterialInfo> materials) =>
        [.. materials.OrderBy(material => material.Type).ThenBy(material => material.Rarity)];
}

/// <summary>The step to one enhance level.</summary>
public sealed class EquipmentEnhanceInfo : EquipmentUpgradeInfo
{
    [JsonInclude]
    private int levelEnhance;

    [JsonInclude]
    private double priceScale;

    public int LevelEnhance => levelEnhance;
    public double PriceScale => priceScale;

    public List<MaterialInfo> GetMaterials() => Sorted(Materials);
}

/// <summary>A threshold: a piece at that enhance level can evolve before it is enhanced further.</summary>
public sealed class EquipmentEvolveInfo : EquipmentUpgradeInfo
{
    [JsonInclude]
    private int enhance,
        evolve,
        levelHero;

    public int Enhance => enhance;

    /// <summary>How often the piece has evolved after this step.</summary>
    public int Evolve => evolve;
    public int LevelHeroRequire => levelHero;

    public List<MaterialInfo> GetMaterials() => [.. Materials];
}

/// <summary>The step to the next rarity.</summary>
public sealed class AscendInfo : EquipmentUpgradeInfo
{
    [JsonInclude]
    private double priceScale;

    public double PriceScale => priceScale;

    public List<MaterialInfo> GetMaterials() => Sorted(Materials.Where(material => material.Type != MaterialType.Equipment));
}

/// <summary>The skill levels that a piece has at one enhance level.</summary>
public sealed class EquipmentUnlockSkillInfo
{
    [JsonInclude]
    private ActiveSkill activeskill = new();

    [JsonInclude]
    private PassiveSkill passiveSkill = new();

    [JsonInclude]
    private int levelEnhance;

    [JsonInclude]
    private string rarity;

    public Rarity Rarity => rarity.ToRarity();
    public int LevelEnhance => levelEnhance;
    public ActiveSkill GetActiveSkill => activeskill;
    public PassiveSkill GetPassiveSkill => passiveSkill;
}

/// <summary>Of weapons.</summary>
public sealed class ActiveSkill
{
    [JsonInclude]
    private int skill1,
        skill2,
        skill3,
        skill4;

    public int Skill1 => skill1;
    public int Skill2 => skill2;
    public int Skill3 => skill3;
    public int Skill4 => skill4;
}

/// <summary>Of everything else.</summary>
public sealed class PassiveSkill
{
    [JsonInclude]
    private int skill1,
        skill2;

    public int Skill1 => skill1;
    public int Skill2 => skill2;
}
