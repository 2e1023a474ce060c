namespace Vitrail.Collection;

public enum EquipmentSkillType
{
    Active = 0,
    Passive = 1,
    Universal = 2,
}

/// <summary>What the bonuses of a piece do to a skill.</summary>
public enum SkillStatType
{
    DamageScaleBonus = 0,
    ChargeCountBonus = 1,
    AetherRequireReduce = 2,
    CooldownReduce = 3,
    ChargeReloadTime = 4,
}
