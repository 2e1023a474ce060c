/*
 * Passes while the phase in the agent's blackboard differs from the chosen one; an agent starts in
 * Phase1.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/NotInPhaseCondition")]
public sealed class NotInPhaseCondition : Condition
{
    public AIPhase phase;

    public override string Title => string.IsNullOrEmpty(Name) ? $"Not In {phase}" : Name;

    public override bool Evaluate(AIAgent agent, float dt) => agent.AiBlackboard.GetValue<AIPhase>(BlackboardKey.AI_PHASE_KEY) != phase;
}
