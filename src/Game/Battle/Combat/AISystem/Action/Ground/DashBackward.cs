/*
 * Presses backward and dash together on the first tick, and releases both once the DASH state
 * shows or the node is left. The pressed flag stays set after the release, which limits the node
 * to one dash per entry.
 */
namespace Vitrail.Battle.AI;

/// <summary>Dashes backwards once; it never ends by itself.</summary>
[AddNodeMenu("Action/DashBackward")]
public sealed class DashBackward : Action
{
    /// <summary>Faces the target first.</summary>
    public bool dashBachwardTarget;

    private bool hasPressed;

    protected override void OnEnter(AIAgent agent) => hasPressed = false;

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (!hasPressed)
            Press(agent);
        if (agent.StateName == StateName.DASH)
            Release(agent.Input);
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent)
    {
        // If the node is left before its first tick, it has pressed nothing and leaves the input
        // alone.
        if (hasPressed)
            Release(agent.Input);
    }

    private static void Release(DefaultUserInput input)
    {
        input.SetBackward(false);
        input.StopDash();
    }

    private void Press(AIAgent agent)
    {
        if (dashBachwardTarget && agent.Target != null)
        {
            // Turns to the target while the run direction is marked as backward, so the dash leads
            // away from it.
            agent.Input.SetRunDirection(agent.DirectionToTarget, isBackward: true);
            agent.Movement.FacingDirection = agent.DirectionToTarget;
        }
        agent.Input.SetBackward(true);
        agent.Input.StartDash();
        hasPressed = true;
    }
}
