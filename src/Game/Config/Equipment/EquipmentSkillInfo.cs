/*
 * Describes a skill lent by a piece and works out its final numbers. EquipmentSkillTotalValue adds
 * and subtracts the bonus once, in its constructor, so later changes to the
 * EquipmentSkillBonusValue do not reach it.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>A skill that a piece lends to its wearer.</summary>
public sealed class EquipmentSkillInfo
{
    [JsonInclude]
    private int skillId;

    [JsonInclude]
    private int weaponPlayStyle;

    /// <summary>
    /// Held as the enum's name and parsed again at each read of EquipmentSkillType.
    /// </summary>
    [JsonInclude]
    private string equipmentSkillType;

    public EquipmentSkillInfo() { }

    public EquipmentSkillInfo(int skillId, int level, int weaponPlayStyle, EquipmentType equipmentType, int skillTypeVisual = 0)
    {
        Level = level;
        this.skillId = skillId;
        this.weaponPlayStyle = weaponPlayStyle;
        equipmentSkillType = equipmentType.ToEquipmentSkillType().ToString();
        EquipmentType = equipmentType;
        SkillTypeVisual = skillTypeVisual;
    }

    /// <summary>0 is still closed.</summary>
    public int Level { get; set; }
    public int SkillId => skillId;
    public int WeaponPlayStyle => weaponPlayStyle;
    public EquipmentSkillType EquipmentSkillType => equipmentSkillType.Parse<EquipmentSkillType>();
    /// <summary>
    /// Set by the constructor with arguments; after the parameterless one it stays at the enum's
    /// zero value.
    /// </summary>
    public EquipmentType EquipmentType { get; }
    public int SkillTypeVisual { get; }
}

/// <summary>A skill's effect and cost including all bonuses of the piece. Costs are not clamped to zero.</summary>
public sealed class EquipmentSkillTotalValue
{
    public EquipmentSkillTotalValue(HeroConfig.SkillStats skill, SkillStatsConfig.SkillResources? costs, EquipmentSkillBonusValue bonus)
    {
        DamageScale = skill.powerScale + bonus.DamageScaleBonus;
        // Without costs the four values below stay 0, and DamageScale alone is filled.
        if (costs == null)
            return;
        ChargeCount = costs.chargeCount + bonus.ChargeCountBonus;
        // A cost of 30 with a reduction of 40 gives -10, so callers must expect negative numbers.
        AetherRequire = costs.aetherRequired - bonus.AetherReduce;
        Cooldown = costs.cooldown - bonus.CooldownReduce;
        ChargeReload = costs.chargeReloadTime - bonus.ChargeReloadTime;
    }

    public double DamageScale { get; set; }
    public double ChargeCount { get; set; }
    public double AetherRequire { get; set; }
    public double Cooldown { get; set; }
    public double ChargeReload { get; set; }
}
