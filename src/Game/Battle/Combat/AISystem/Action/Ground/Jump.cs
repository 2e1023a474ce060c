namespace Vitrail.Battle.AI;

/// <summary>Presses jump until the combatant is jumping.</summary>
[AddNodeMenu("Action/Jump")]
public sealed class Jump : Action
{
    /// <summary>Presses once and succeeds, also in the air.</summary>
    public bool canDoubleJump;

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (!canDoubleJump && agent.StateName == StateName.JUMP_FALL)
            return NodeStatus.Success;
        agent.Input.StartJump();
        return RunUntil(canDoubleJump);
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopJump();
}
