namespace Vitrail.Battle.AI;

/// <summary>Runs its child until it has succeeded so many times; a failure ends it.</summary>
[AddNodeMenu("Decorator/Repeat")]
public sealed class Repeat : Decorator
{
    /// <summary>A fraction is rounded up.</summary>
    public RandomValue repeatCount = new();

    private int currentIteration;

    protected override void OnEnter(AIAgent agent)
    {
        currentIteration = 0;
        repeatCount.GenerateValue();
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        var count = repeatCount.GetValue();
        if (count <= currentIteration || RerunChild(agent, dt) is not { } result)
            return NodeStatus.Success;
        return result == NodeStatus.Success ? RunUntil(++currentIteration > count) : result;
    }
}
