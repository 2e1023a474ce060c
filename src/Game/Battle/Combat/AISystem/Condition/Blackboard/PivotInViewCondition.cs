/*
 * Compares the pivot stored in the agent's blackboard with the chosen one; with none stored, the
 * type's default counts.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/PivotInViewCondition")]
public sealed class PivotInViewCondition : Condition
{
    public const string PIVOT_KEY = "pivot";

    public Pivot pivot;

    public override string Title => $"In {pivot}";

    public override bool Evaluate(AIAgent agent, float dt) => agent.AiBlackboard.GetValue<Pivot>(PIVOT_KEY) == pivot;
}
