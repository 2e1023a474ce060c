/*
 * Presses attack on each tick until something outside ends the node, and fails instead if the
 * combatant was already at death's door when OnStart ran; that answer isn't refreshed on entry.
 */
namespace Vitrail.Battle.AI;

/// <summary>Holds the attack button; it never ends by itself.</summary>
[AddNodeMenu("Action/ComboAttack")]
public sealed class ComboAttack : Action
{
    private bool startedInDeathDoor;

    protected override void OnStart(AIAgent agent) => startedInDeathDoor = agent.SkillHost.IsInDeathDoor;

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (startedInDeathDoor)
            return NodeStatus.Failure;
        agent.Input.StartComboAttack();
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopComboAttack();
}
