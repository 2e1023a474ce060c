/*
 * Reads the phase from the agent's blackboard at each evaluation, so a change counts from the next
 * one.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/InPhaseCondition")]
public sealed class InPhaseCondition : Condition
{
    public AIPhase phase;

    public override string Title => string.IsNullOrEmpty(Name) ? $"In {phase}" : Name;

    public override bool Evaluate(AIAgent agent, float dt) => agent.AiBlackboard.GetValue<AIPhase>(BlackboardKey.AI_PHASE_KEY) == phase;
}
