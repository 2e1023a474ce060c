/*
 * Reruns its child, after successes too, until it fails, and then fails itself; without a child it
 * succeeds at once.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Decorator/Until Failure")]
public sealed class UntilFailure : Decorator
{
    public override string Title => "Until Failure";

    protected override NodeStatus OnExecute(AIAgent agent, float dt) =>
        RerunChild(agent, dt) switch
        {
            null => NodeStatus.Success,
            NodeStatus.Failure => NodeStatus.Failure,
            _ => NodeStatus.Running,
        };
}
