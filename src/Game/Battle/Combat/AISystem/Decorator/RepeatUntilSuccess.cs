/*
 * Fixes the required count on entry, then reruns its child tick by tick and counts the successes
 * until the count is reached.
 */
namespace Vitrail.Battle.AI;

/// <summary>Succeeds after so many successes of its child, however many failures come between. A count of 0 fails.</summary>
[AddNodeMenu("Decorator/RepeatUntilSuccess")]
public sealed class RepeatUntilSuccess : Decorator
{
    public RandomValue repeatCount = 1;

    [BeginGroup(hideWhileOff: true)]
    public bool getValueFromBlackboard;

    [EndGroup]
    public string keyToGetValueFromBlackboard = BlackboardKey.DEFAULT;

    private int currentIteration;
    private int count;

    protected override void OnEnter(AIAgent agent)
    {
        currentIteration = 0;
        // The cast drops the fraction: a draw of 2.9 asks for 2 successes, and 0.5 gives 0.
        count = (int)repeatCount.GenerateValue();
        if (getValueFromBlackboard)
            count = agent.AiBlackboard.GetValue<int>(keyToGetValueFromBlackboard);
    }

    /// <summary>
    /// The counter rises only after a success. With a count of 2, the second success takes it from
    /// 1 to 2 and ends the node.
    /// </summary>
    protected override NodeStatus OnExecute(AIAgent agent, float dt) =>
        count == 0
            ? NodeStatus.Failure
            : RunUntil(currentIteration < count && RerunChild(agent, dt) == NodeStatus.Success && ++currentIteration >= count);
}
