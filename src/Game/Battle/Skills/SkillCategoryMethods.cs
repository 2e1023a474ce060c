/*
 * Derives the broad family and the subfamily of a skill category, as extension methods on the
 * enum. The family comes from a table and the subfamily from a switch, and the two treat an
 * unlisted category differently: the table lookup throws, while the switch answers Undefined. A
 * new category therefore needs a row in the table, and a case in the switch only if it belongs to
 * a subfamily.
 */
namespace Vitrail.Battle;

/// <summary>What kind of kind a skill is.</summary>
public static class SkillCategoryMethods
{
    /// <summary>
    /// Built once and only read afterwards. The family does not always follow from the name: Spawn
    /// and Fall count as Move, while Buff, Die, Victory and GuardBreak count as Passive.
    /// </summary>
    private static readonly Dictionary<SkillCategory, ParentSkillCategory> Parents = new()
    {
        [SkillCategory.Undefined] = ParentSkillCategory.Undefined,

        [SkillCategory.AirAttack] = ParentSkillCategory.Combo,
        [SkillCategory.DashAttack] = ParentSkillCategory.Combo,
        [SkillCategory.DashBackwardAttack] = ParentSkillCategory.Combo,
        [SkillCategory.NormalAttack] = ParentSkillCategory.Combo,
        [SkillCategory.ChargeAttack] = ParentSkillCategory.Combo,

        [SkillCategory.AirDash] = ParentSkillCategory.Move,
        [SkillCategory.Dash] = ParentSkillCategory.Move,
        [SkillCategory.DashBackward] = ParentSkillCategory.Move,
        [SkillCategory.Jump] = ParentSkillCategory.Move,
        [SkillCategory.SuperJump] = ParentSkillCategory.Move,
        [SkillCategory.Move] = ParentSkillCategory.Move,
        [SkillCategory.MoveBackward] = ParentSkillCategory.Move,
        [SkillCategory.Spawn] = ParentSkillCategory.Move,
        [SkillCategory.Fall] = ParentSkillCategory.Move,

        [SkillCategory.Skill] = ParentSkillCategory.Active,
        [SkillCategory.FinishMove] = ParentSkillCategory.Active,
        [SkillCategory.Resurrect] = ParentSkillCategory.Active,
        [SkillCategory.Healing] = ParentSkillCategory.Active,
        [SkillCategory.Swap] = ParentSkillCategory.Active,
        [SkillCategory.AirSwap] = ParentSkillCategory.Active,
        [SkillCategory.PetSummon] = ParentSkillCategory.Active,

        [SkillCategory.Buff] = ParentSkillCategory.Passive,
        [SkillCategory.Passive] = ParentSkillCategory.Passive,
        [SkillCategory.PassiveEvent] = ParentSkillCategory.Passive,
        [SkillCategory.PassiveStat] = ParentSkillCategory.Passive,
        [SkillCategory.PassiveRecovery] = ParentSkillCategory.Passive,
        [SkillCategory.Die] = ParentSkillCategory.Passive,
        [SkillCategory.Victory] = ParentSkillCategory.Passive,
        [SkillCategory.GuardBreak] = ParentSkillCategory.Passive,
        [SkillCategory.PassiveTraitPoison] = ParentSkillCategory.Passive,
        [SkillCategory.PassiveTraitShock] = ParentSkillCategory.Passive,
        [SkillCategory.PassiveTraitBleed] = ParentSkillCategory.Passive,
        [SkillCategory.PassiveTraitDark] = ParentSkillCategory.Passive,
    };

    /// <summary>
    /// Throws KeyNotFoundException for a value without a row, such as a number cast to the enum
    /// that no member has.
    /// </summary>
    public static ParentSkillCategory ShowParentSkillCategory(this SkillCategory category) => Parents[category];

    /// <summary>
    /// Narrower than the Passive family: Buff, Die, Victory and GuardBreak have the parent Passive
    /// but end in the default case here. PassiveStat gives Passive, PassiveTraitShock gives
    /// PassiveTrait, and NormalAttack gives Undefined.
    /// </summary>
    public static SubParentSkillCategory ShowSubParentSkillCategory(this SkillCategory category) =>
        category switch
        {
            SkillCategory.Passive or SkillCategory.PassiveEvent or SkillCategory.PassiveStat or SkillCategory.PassiveRecovery =>
                SubParentSkillCategory.Passive,
            SkillCategory.PassiveTraitPoison
            or SkillCategory.PassiveTraitShock
            or SkillCategory.PassiveTraitBleed
            or SkillCategory.PassiveTraitDark => SubParentSkillCategory.PassiveTrait,
            _ => SubParentSkillCategory.Undefined,
        };
}
