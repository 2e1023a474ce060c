/*
 * Runs its child and succeeds as soon as the child is no longer running, even after a failure or
 * without a child.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Decorator/Always Succeed")]
public sealed class AlwaysSucceed : Decorator
{
    public override string Title => NameOrServiceTitle() ?? (Services.FirstOrDefault() as SetCooldownService)?.Title ?? "Always Succeed";

    protected override NodeStatus OnExecute(AIAgent agent, float dt) => RunUntil(child?.Run(agent, dt) != NodeStatus.Running);
}
