/*
 * Counts its own successes and, once maxExecutions is reached, fails without running the child.
 * The count goes back to 0 in OnStart, not on entry.
 */
namespace Vitrail.Battle.AI;

/// <summary>Lets its child succeed only so many times.</summary>
[AddNodeMenu("Decorator/Limiter")]
public sealed class Limiter : Decorator
{
    public int maxExecutions;

    private int numberOfExecutions;

    protected override void OnStart(AIAgent agent)
    {
        numberOfExecutions = 0;
        base.OnStart(agent);
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt) =>
        child == null || numberOfExecutions >= maxExecutions ? NodeStatus.Failure : child.Run(agent, dt);

    protected override void OnExit(AIAgent agent)
    {
        // Failures and forced exits without success don't use up the limit.
        if (Status == NodeStatus.Success)
            numberOfExecutions++;
    }
}
