namespace Vitrail.Collection;

/// <summary>What the bonuses of a piece do to a skill.</summary>
public enum SkillStatType
{
    DamageScaleBonus = 0,
    ChargeCountBonus = 1,
    AetherRequireReduce = 2,
    CooldownReduce = 3,
    ChargeReloadTime = 4,
}
