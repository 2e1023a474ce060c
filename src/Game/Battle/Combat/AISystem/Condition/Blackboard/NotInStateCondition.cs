/*
 * Passes for an unset or unnamed state and from its end time on, a moment at which
 * InStateCondition passes too.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/NotInStateCondition")]
public sealed class NotInStateCondition : Condition
{
    public string stateName = BlackboardKey.DEFAULT;

    public override string Title => string.IsNullOrEmpty(stateName) ? base.Title : $"Not In {stateName}";

    public override bool Evaluate(AIAgent agent, float dt) => agent.HasStateEnded(stateName);
}
