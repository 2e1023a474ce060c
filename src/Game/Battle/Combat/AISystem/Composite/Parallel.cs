namespace Vitrail.Battle.AI;

/// <summary>Runs all children in every tick.</summary>
[AddNodeMenu("Composite/Parallel")]
public sealed class Parallel : Composite
{
    /// <summary>A finished child counts with its old result for one more tick, then runs again.</summary>
    public bool resetChildWhenChildFinish = true;
    public bool FailOnAny = true;
    public bool SucceedOnAny;

    /// <summary>Decides when a failure and a success would both end the node in the same tick.</summary>
    public bool FailOnTie;

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        var (failures, successes) = (0, 0);
        foreach (var child in children)
        {
            var result = RunChild(child, agent, dt);
            if (result == NodeStatus.Failure)
                failures++;
            else if (result == NodeStatus.Success)
                successes++;
        }
        var succeeds = SucceedOnAny && successes > 0;
        if (FailOnAny && failures > 0)
            return SuccessIf(succeeds && !FailOnTie);
        if (succeeds || successes == children.Count)
            return NodeStatus.Success;
        return failures == children.Count ? NodeStatus.Failure : NodeStatus.Running;
    }

    private NodeStatus RunChild(AINode child, AIAgent agent, float dt)
    {
        var status = child.Status;
        if (status is NodeStatus.Running or NodeStatus.None)
            return child.Run(agent, dt);
        if (resetChildWhenChildFinish)
            child.OnReset();
        return status;
    }
}
