/*
 * Turns the combatant to the configured side through Face and succeeds in the same tick.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Action/ChangeFace")]
public sealed class ChangeFace : Action
{
    public Direction direction = Direction.Right;

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        agent.Face(direction);
        return NodeStatus.Success;
    }
}
