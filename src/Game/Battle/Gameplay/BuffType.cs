namespace Vitrail.Battle;

/// <summary>The buffs of the tower and of the boss mode.</summary>
public enum BuffType
{
    ScaleDamage = 0,
    Lifesteal = 1,
    CdReduction = 2,
    SkillScale = 3,
    CritChance = 4,
    HealOvertime = 5,
    HPScale = 6,
    Block = 7,
    LowHPDamage = 8,
    FatalImmune = 9,
    StartDMGBuff = 10,
    StartDEFBuff = 11,
    Flamecloak = 12,
    HighHPDamage = 13,
    SummonSword = 14,
}
