namespace Vitrail.Battle.AI;

/// <summary>Looks skills up in the loadout of an agent's combatant; each search returns null when nothing is equipped.</summary>
public static class AgentSkillMethods
{
    public static bool CanCast(this AIAgent agent, SkillId? skillId) => skillId != null && agent.SkillHost.IsSkillCastable(skillId);

    public static SkillId? FindActiveSkill(this AIAgent agent, SkillId skillId) => Find(agent.Loadout?.Actives, skillId.Equals);

    public static SkillId? FindHealingSkill(this AIAgent agent) => Find(agent.Loadout?.Actives, id => id.Category == SkillCategory.Healing);

    public static SkillId? FindRecoverySkill(this AIAgent agent) =>
        Find(agent.Loadout?.Passives, id => id.Category == SkillCategory.PassiveRecovery);

    private static SkillId? Find(List<EquippedSkill>? skills, Predicate<SkillId> isWanted) =>
        skills?.Find(skill => isWanted(skill.SkillId))?.SkillId;
}
