/*
 * Passes when the base class's search finds nobody; it never changes the agent's target.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/NotFoundTargetCondition")]
public sealed class NotFoundTargetCondition : TargetSearchCondition
{
    public override bool Evaluate(AIAgent agent, float dt) => FindNearest(agent) == null;
}
