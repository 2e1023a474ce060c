/*
 * Turns the combatant to the opposite of its current facing and succeeds at once.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Action/ReverseMovingDirection")]
public sealed class ReverseMovingDirection : Action
{
    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        agent.Face(agent.Movement.FacingDirection.Opposite());
        return NodeStatus.Success;
    }
}
