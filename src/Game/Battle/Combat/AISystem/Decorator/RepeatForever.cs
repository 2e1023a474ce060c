/*
 * Reruns its child in each tick and reports running whatever the result, so only something outside
 * the node can end it.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Decorator/Repeat Forever")]
public sealed class RepeatForever : Decorator
{
    public override string Title => NameOrServiceTitle() ?? "Repeat Forever";

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        RerunChild(agent, dt);
        return NodeStatus.Running;
    }
}
