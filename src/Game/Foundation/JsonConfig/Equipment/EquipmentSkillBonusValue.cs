/*
 * Holds one row of skill bonuses, filled either by the JSON serializer through the private fields
 * or by code through the long constructor. Readers get the values through properties without
 * setters; after construction only the damage scale, cooldown and charge reload amounts can
 * change, through the Add methods.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Foundation;

/// <summary>What a piece of equipment adds to one level of one skill.</summary>
public sealed class EquipmentSkillBonusValue
{
    [JsonInclude] private int skillId;
    [JsonInclude] private int level;
    [JsonInclude] private int playStyle;
    [JsonInclude] private double damageScaleBonus;
    [JsonInclude] private double chargeCountBonus;
    [JsonInclude] private double aetherReduce;
    [JsonInclude] private double cooldownReduce;
    [JsonInclude] private double chargeReloadTime;
    [JsonInclude] private string? descLocalizeKey;

    /// <summary>
    /// With several public constructors and none marked, System.Text.Json picks the parameterless
    /// one and then fills the JsonInclude fields, so it has to stay.
    /// </summary>
    public EquipmentSkillBonusValue()
    {
    }

    public EquipmentSkillBonusValue(int skillId, int level, int playStyle, double damageScaleBonus, double chargeCountBonus,
        double aetherReduce, double cooldownReduce, double chargeReloadTime, string? descLocalizeKey)
    {
        this.skillId = skillId;
        this.level = level;
        this.playStyle = playStyle;
        this.damageScaleBonus = damageScaleBonus;
        this.chargeCountBonus = chargeCountBonus;
        this.aetherReduce = aetherReduce;
        this.cooldownReduce = cooldownReduce;
        this.chargeReloadTime = chargeReloadTime;
        this.descLocalizeKey = descLocalizeKey;
    }

    /// <summary>The skill's number within its category.</summary>
    public int SkillId => skillId;
    public int Level => level;
    public int PlayStyle => playStyle;
    public double DamageScaleBonus => damageScaleBonus;
    public double ChargeCountBonus => chargeCountBonus;
    public double AetherReduce => aetherReduce;

    /// <summary>Seconds, like the one that follows.</summary>
    public double CooldownReduce => cooldownReduce;
    public double ChargeReloadTime => chargeReloadTime;
    public string? DescLocalizeKey => descLocalizeKey;

    /// <summary>
    /// Sums on this very instance: 1.5 followed by 0.5 leaves 2.0, and everyone who holds the
    /// object sees it. Clone first when the row must keep its own values.
    /// </summary>
    public void AddCooldownReduction(double value) => cooldownReduce += value;
    public void AddChargeReloadTimeReduce(double value) => chargeReloadTime += value;
    public void AddDamageScaleBonus(double value) => damageScaleBonus += value;

    /// <summary>
    /// A shallow copy is enough, because the fields are numbers and an immutable string; adding to
    /// the copy leaves this one as it was.
    /// </summary>
    public EquipmentSkillBonusValue Clone() => (EquipmentSkillBonusValue)MemberwiseClone();
}
