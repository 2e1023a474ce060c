/*
 * Writes a fixed phase to the agent's blackboard at the moment that PhasedService picks.
 */
namespace Vitrail.Battle.AI;

[AddServiceMenu("SetPhaseService")]
public sealed class SetPhaseService : PhasedService
{
    public AIPhase phase;

    public AIPhase AiPhase => phase;

    protected override void Apply(AIAgent agent) => agent.AiBlackboard.SetValue(phase, BlackboardKey.AI_PHASE_KEY);
}
