/*
 * Aligns the movement with the current facing, without turning, and succeeds at once.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Action/SyncMovingWithFace")]
public sealed class SyncMovingWithFace : Action
{
    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        agent.AlignMovementWithFacing();
        return NodeStatus.Success;
    }
}
