/*
 * Compares an integer read from the agent's blackboard with a fixed limit. With a limit of 1, a
 * counter of 2 passes, while a counter of 1 needs the equal switch.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/ValueBiggerThanCondition")]
public sealed class ValueBiggerThanCondition : Condition
{
    public string key = BlackboardKey.DEFAULT;
    public int value = 1;

    /// <summary>An equal counter passes too.</summary>
    public bool equal;

    public override bool Evaluate(AIAgent agent, float dt) =>
        agent.AiBlackboard.GetValue<int>(key) is var counter && (counter > value || (equal && counter == value));
}
