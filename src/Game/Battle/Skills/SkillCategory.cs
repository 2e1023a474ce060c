/*
 * Sorts skills at three levels of detail: the exact kind, its broad family and, for some passives,
 * a subfamily. SkillCategoryMethods maps the first to the other two.
 */
namespace Vitrail.Battle;

/// <summary>Skill ids are written with the name.</summary>
public enum SkillCategory
{
    /// <summary>
    /// SkillId parses these names back out of its text, where digits and underscores act as
    /// separators, so a name may contain neither.
    /// </summary>
    Undefined = 0,
    AirAttack = 1,
    DashAttack = 2,
    DashBackwardAttack = 3,
    NormalAttack = 4,
    AirDash = 5,
    Dash = 6,
    DashBackward = 7,
    Jump = 8,
    SuperJump = 9,
    Move = 10,
    MoveBackward = 11,
    Spawn = 12,
    Fall = 13,
    Buff = 14,
    Skill = 15,
    FinishMove = 16,
    Resurrect = 17,
    Healing = 18,
    Swap = 19,
    AirSwap = 20,
    PetSummon = 21,
    Passive = 22,
    PassiveEvent = 23,
    PassiveStat = 24,
    PassiveRecovery = 25,
    Die = 26,
    GuardBreak = 27,
    PassiveTraitPoison = 28,
    PassiveTraitShock = 29,
    PassiveTraitBleed = 30,
    PassiveTraitDark = 31,
    Victory = 32,
    ChargeAttack = 33,
}

public enum ParentSkillCategory
{
    Undefined = 0,
    Combo = 1,
    Move = 2,
    Active = 3,
    Passive = 4,
}

/// <summary>
/// Undefined also covers the kinds that have no subfamily.
/// </summary>
public enum SubParentSkillCategory
{
    Undefined = 0,
    Passive = 1,
    PassiveTrait = 2,
}
