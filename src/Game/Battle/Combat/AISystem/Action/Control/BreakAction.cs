namespace Vitrail.Battle.AI;

/// <summary>Sets a counter to 0. A timed state of the same name is not affected.</summary>
[AddNodeMenu("Action/BreakAction")]
public sealed class BreakAction : Action
{
    public string? stateName;

    public override string Title => $"Break {stateName}";

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (string.IsNullOrEmpty(stateName))
            return NodeStatus.Failure;
        agent.AiBlackboard.SetValue(0, stateName);
        return NodeStatus.Success;
    }
}
