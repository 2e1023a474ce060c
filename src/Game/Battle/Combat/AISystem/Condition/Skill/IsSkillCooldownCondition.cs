namespace Vitrail.Battle.AI;

/// <summary>Passes when an active skill is off cooldown and can be cast in every other respect too.</summary>
[AddNodeMenu("Condition/IsSkill[Cooldown]Condition")]
public sealed class IsSkillCooldownCondition : EquippedSkillCondition
{
    public int groupId;
    public SkillCategory category;
    public int minorId;
    public int level;

    public override string Title => $"Cooldown {SkillId}";

    private SkillId SkillId => new(groupId, category, minorId, level);

    protected override SkillId? FindSkill(AIAgent agent) => agent.FindActiveSkill(SkillId);
}
