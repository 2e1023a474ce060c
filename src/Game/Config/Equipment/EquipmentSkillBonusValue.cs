using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What a skill has gained by a level, all levels before included.</summary>
public sealed class EquipmentSkillBonusValue
{
    [JsonInclude]
    private int skillId,
        level,
        playStyle;

    [JsonInclude]
    private double damageScaleBonus,
        chargeCountBonus,
        aetherReduce,
        cooldownReduce,
        chargeReloadTime;

    [JsonInclude]
    private string descLocalizeKey = "";

    public EquipmentSkillBonusValue() { }

    public EquipmentSkillBonusValue(
        int skillId,
        int level,
        int playStyle,
        double damageScaleBonus,
        double chargeCountBonus,
        double aetherReduce,
        double cooldownReduce,
        double chargeReloadTime,
        string descLocalizeKey
    )
    {
        (this.skillId, this.level, this.playStyle, this.descLocalizeKey) = (skillId, level, playStyle, descLocalizeKey);
        (this.damageScaleBonus, this.chargeCountBonus, this.aetherReduce) = (damageScaleBonus, chargeCountBonus, aetherReduce);
        (this.cooldownReduce, this.chargeReloadTime) = (cooldownReduce, chargeReloadTime);
    }

    public int SkillId => skillId;
    public int Level => level;
    public int PlayStyle => playStyle;

    /// <summary>Added to the skill's power.</summary>
    public double DamageScaleBonus => damageScaleBonus;
    public double ChargeCountBonus => chargeCountBonus;

    /// <summary>Subtracted from the skill's cost, like the next two, which are in seconds.</summary>
    public double AetherReduce => aetherReduce;
    public double CooldownReduce => cooldownReduce;
    public double ChargeReloadTime => chargeReloadTime;

    /// <summary>The term that describes this level's bonus; empty if the number is self-explanatory.</summary>
    public string DescLocalizeKey => descLocalizeKey;

    /// <summary>In the order in which screens look for what is new.</summary>
    public OrderedDictionary<SkillStatType, double> Stats =>
        new()
        {
            [SkillStatType.DamageScaleBonus] = damageScaleBonus,
            [SkillStatType.ChargeCountBonus] = chargeCountBonus,
            [SkillStatType.AetherRequireReduce] = aetherReduce,
            [SkillStatType.CooldownReduce] = cooldownReduce,
            [SkillStatType.ChargeReloadTime] = chargeReloadTime,
        };

    public EquipmentSkillBonusValue Clone() => (EquipmentSkillBonusValue)MemberwiseClone();

    public void AddCooldownReduction(double value) => cooldownReduce += value;

    public void AddChargeReloadTimeReduce(double value) => chargeReloadTime += value;

    public void AddDamageScaleBonus(double value) => damageScaleBonus += value;
}
