/*
 * Holds while the agent reports its target behind it, asked at each check.
 */
namespace Vitrail.Battle.AI;

[AddConstraintMenu("TargetBehindConstraint")]
public sealed class TargetBehindConstraint : Constraint
{
    protected override bool Evaluate(AIAgent agent, AINode node, float dt) => agent.IsTargetBehind;
}
