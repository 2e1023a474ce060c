/*
 * Passes while the agent reports that its target is behind it.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/TargetBehindCondition")]
public sealed class TargetBehindCondition : Condition
{
    public override bool Evaluate(AIAgent agent, float dt) => agent.IsTargetBehind;
}
