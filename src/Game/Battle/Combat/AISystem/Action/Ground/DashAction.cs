/*
 * Holds run from tick 0 and presses dash from tick 2 until the DASH state shows; run is released
 * on tick 3, so the two overlap. OnExit releases both, as the node may be cut off at any step.
 */
namespace Vitrail.Battle.AI;

/// <summary>Takes a short run-up and dashes ahead once; it never ends by itself.</summary>
[AddNodeMenu("Action/DashAction")]
public sealed class DashAction : SteppedAction
{
    private const int DashTick = 2;
    private const int ReleaseRunTick = 3;

    private bool hasSeenDash;

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        var input = agent.Input;
        if (tick == 0)
        {
            hasSeenDash = false;
            agent.AlignMovementWithFacing();
            input.StartRun();
        }
        if (tick >= DashTick && !hasSeenDash)
            input.StartDash();
        if (tick == ReleaseRunTick)
            input.StopRun();
        if (agent.StateName == StateName.DASH)
        {
            input.StopDash();
            // Stops further presses, so the running node doesn't dash again.
            hasSeenDash = true;
        }
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent)
    {
        agent.Input.StopRun();
        agent.Input.StopDash();
    }
}
