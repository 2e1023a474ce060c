/*
 * Runs its child and turns a finished result into failure, while a running child keeps it running;
 * without a child it fails at once.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Decorator/Always Fail")]
public sealed class AlwaysFail : Decorator
{
    public override string Title => "Always Fail";

    protected override NodeStatus OnExecute(AIAgent agent, float dt) =>
        child?.Run(agent, dt) == NodeStatus.Running ? NodeStatus.Running : NodeStatus.Failure;
}
