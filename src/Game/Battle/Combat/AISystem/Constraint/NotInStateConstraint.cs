/*
 * Holds when the agent reports that the state named by stateName has ended.
 */
namespace Vitrail.Battle.AI;

[AddConstraintMenu("NotInStateConstraint")]
public sealed class NotInStateConstraint : Constraint
{
    public string stateName = BlackboardKey.DEFAULT;

    protected override bool Evaluate(AIAgent agent, AINode node, float dt) => agent.HasStateEnded(stateName);
}
