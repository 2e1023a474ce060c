/*
 * Swaps its child's success and failure and passes running on; a missing child counts as a
 * failure, so the node succeeds.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Decorator/Invert")]
public sealed class Invert : Decorator
{
    protected override NodeStatus OnExecute(AIAgent agent, float dt) =>
        child?.Run(agent, dt) switch
        {
            NodeStatus.Success => NodeStatus.Failure,
            NodeStatus.Running => NodeStatus.Running,
            _ => NodeStatus.Success,
        };
}
