/*
 * Gives the agent a named state for stateDuration when PhasedService applies it.
 */
namespace Vitrail.Battle.AI;

/// <summary>Begins a timed state.</summary>
[AddServiceMenu("SetStateService")]
public sealed class SetStateService : PhasedService
{
    public string stateName = BlackboardKey.DEFAULT;
    public float stateDuration = 0.02f;
    public bool checkHasExecute = true;

    /// <summary>
    /// Matters only in the OnExit phase, as the others don't ask for it.
    /// </summary>
    protected override bool AppliesWithoutExecution => !checkHasExecute;

    protected override void Apply(AIAgent agent) => agent.SetState(stateName, stateDuration);
}
