/*
 * Releases attack, dash, jump and skill before it disables the input and the AIComponent, so that
 * none of these four is still held once the tree is off.
 */
namespace Vitrail.Battle.AI;

/// <summary>Switches the combatant's input and its tree off.</summary>
[AddNodeMenu("Action/StopBehaviorTree")]
public sealed class StopBehaviorTree : Action
{
    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        var input = agent.Input;
        input.StopComboAttack();
        input.StopDash();
        input.StopJump();
        input.StopSkill();
        input.EnableInput = false;
        agent.Self.GetComponent<AIComponent>()!.SetEnable(false);
        return NodeStatus.Success;
    }
}
