/*
 * The phase that SetPhaseService writes to the blackboard under AI_PHASE_KEY.
 */
namespace Vitrail.Battle.AI;

public enum AIPhase
{
    Phase1 = 0,
    Phase2 = 1,
    Phase3 = 2,
    Phase4 = 3,
}
