/*
 * Holds off until the start-up timer made on entry reports its end, then presses run with the
 * facing direction read afresh in that tick; leaving the node stops the run.
 */
namespace Vitrail.Battle.AI;

/// <summary>Runs where the combatant faces; it never ends by itself.</summary>
[AddNodeMenu("Action/RunAction")]
public sealed class RunAction : Action
{
    /// <summary>Seconds.</summary>
    public float startUpTime;

    private StartupTime startup;

    protected override void OnEnter(AIAgent agent) => startup = new(startUpTime);

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (startup.IsFnishStartup(dt))
            agent.PressRun(agent.Movement.FacingDirection);
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopRun();
}
