namespace Vitrail.Battle.AI;

/// <summary>Passes for a duellist who has read his opponent.</summary>
[AddNodeMenu("Condition/StandsFirmCondition")]
public sealed class StandsFirmCondition : Condition
{
    public override bool Evaluate(AIAgent agent, float dt) => DuelSkill.StandsFirm(agent.SkillHost);
}
