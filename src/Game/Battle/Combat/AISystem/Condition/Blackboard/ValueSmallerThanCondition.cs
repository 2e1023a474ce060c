/*
 * Passes while the integer under the blackboard key is strictly below the limit, so a counter that
 * equals it fails.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/ValueSmallerThanCondition")]
public sealed class ValueSmallerThanCondition : Condition
{
    public string key = BlackboardKey.DEFAULT;
    public int value = 1;

    public override bool Evaluate(AIAgent agent, float dt) => agent.AiBlackboard.GetValue<int>(key) < value;
}
