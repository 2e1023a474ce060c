/*
 * Writes a part of the view under the key that PivotInViewCondition declares, when PhasedService
 * applies it or SetPivot is called directly.
 */
namespace Vitrail.Battle.AI;

[AddServiceMenu("SetPivotService")]
public sealed class SetPivotService : PhasedService
{
    public Pivot pivot;

    public override string Title => pivot.ToString();

    public void SetPivot(AIAgent agent) => agent.AiBlackboard.SetValue(pivot, PivotInViewCondition.PIVOT_KEY);

    protected override void Apply(AIAgent agent) => SetPivot(agent);
}
