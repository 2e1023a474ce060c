/*
 * Reruns its child after failures until it succeeds; without a child it succeeds at once.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Decorator/Until Success")]
public sealed class UntilSuccess : Decorator
{
    public override string Title => "Until Success";

    protected override NodeStatus OnExecute(AIAgent agent, float dt) => RunUntil(RerunChild(agent, dt) is null or NodeStatus.Success);
}
