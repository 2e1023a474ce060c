/*
 * Turns loaded skills into a combatant's loadout by running a fixed series of steps over one list.
 * Each step picks skills by category, may cap their number or rebuild them as windowed or combo
 * skills, and hands them one by one to an add method of the loadout. Within a step the input order
 * stays, and a skill that no step picks is left out.
 */
using static Vitrail.Battle.SkillCategory;

namespace Vitrail.Battle;

/// <summary>Sorts loaded skills into the roles of a loadout by their categories.</summary>
public static class LoadoutBuilder
{
    /// <summary>The order of the steps is the order of the loadout's lists, which buttons and behaviour trees index.</summary>
    public static EquippedSkills CreateEquippedSkills(
        CharacterId characterId,
        IEnumerable<(SkillId Id, SkillFrameConfig Asset)> loaded,
        int[] spawnSkillLevelPool,
        Stats attackSpeed
    )
    {
        var loadout = new EquippedSkills(characterId);
        // The list is built once because the steps below walk it again and again; a lazy input
        // would otherwise load its assets anew each time.
        var all = loaded.Select(skill => new EquippedSkill(skill.Id, skill.Asset)).ToList();

        Add(Of(Dash), loadout.AddForwardDash);
        Add(Of(DashBackward).Take(1), loadout.AddBackwardDash);
        // An empty pool lets no entrance through, and the component that asked for the loadout
        // then rejects its creation promise.
        Add(Of(Spawn).Where(skill => spawnSkillLevelPool.Contains(skill.SkillId.Level)), loadout.AddSpawn);
        Add(Of(Move), loadout.AddForwardMove);
        Add(Of(MoveBackward), loadout.AddBackwardMove);
        Add(Of(AirDash), loadout.AddAirDash);
        Add(Of(SkillCategory.Jump).Take(1), loadout.AddJump);
        // Of three jumps, the first went to the step above, the second goes here and the third is
        // dropped.
        Add(Of(SkillCategory.Jump).Skip(1).Take(1), loadout.Add2ndJump);
        Add(Of(SuperJump).Take(1), loadout.AddSuperJump);
        Add(Of(Fall).Take(1), loadout.AddFall);
        Add(Of(DashAttack).Select(Windowed), loadout.AddDashAtk);
        Add(Of(DashBackwardAttack).Take(1), loadout.AddBackwardDashAtk);
        Add(Of(AirAttack).Select(Windowed), loadout.AddJumpAtk);
        Add(Of(ChargeAttack).Select(Windowed), loadout.AddChargeAttack);
        Add(Of(NormalAttack).Select(skill => EquippedSkill.Combo(skill.SkillId, skill.SkillConfig, attackSpeed)), loadout.AddCombo);
        Add(Of(SkillCategory.Skill, Healing, PetSummon).Select(Windowed), loadout.AddActive);
        Add(all.Where(skill => skill.SkillId.Category.ShowParentSkillCategory() == ParentSkillCategory.Passive), loadout.AddPassive);
        // Runs after the other AddActive step, so moving it would change the order of the actives.
        Add(Of(FinishMove, Resurrect, Swap, AirSwap), loadout.AddActive);
        return loadout;

        IEnumerable<EquippedSkill> Of(params SkillCategory[] categories) => all.Where(skill => categories.Contains(skill.SkillId.Category));
    }

    private static EquippedSkill Windowed(EquippedSkill plain) => EquippedSkill.Windowed(plain.SkillId, plain.SkillConfig);

    private static void Add(IEnumerable<EquippedSkill> skills, Action<EquippedSkill> add)
    {
        foreach (var skill in skills)
            add(skill);
    }
}
