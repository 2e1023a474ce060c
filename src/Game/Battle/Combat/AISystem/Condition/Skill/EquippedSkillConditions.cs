namespace Vitrail.Battle.AI;

/// <summary>Passes when one skill, which is looked up at the start, is equipped and can be cast.</summary>
public abstract class EquippedSkillCondition : Condition
{
    private SkillId? skillId;

    public override bool Evaluate(AIAgent agent, float dt) => agent.CanCast(skillId);

    protected override void OnStart(AIAgent agent) => skillId = FindSkill(agent);

    protected abstract SkillId? FindSkill(AIAgent agent);
}

[AddNodeMenu("Condition/CanUseHealingSkill")]
public sealed class CanUseHealingSkill : EquippedSkillCondition
{
    protected override SkillId? FindSkill(AIAgent agent) => agent.FindHealingSkill();
}

[AddNodeMenu("Condition/CanUseRecoverySkill")]
public sealed class CanUseRecoverySkill : EquippedSkillCondition
{
    protected override SkillId? FindSkill(AIAgent agent) => agent.FindRecoverySkill();
}
