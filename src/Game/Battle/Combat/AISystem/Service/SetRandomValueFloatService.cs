/*
 * Draws a number on each entry and writes that same number when PhasedService applies it.
 */
namespace Vitrail.Battle.AI;

[AddServiceMenu("SetRandomValueFloatService")]
public sealed class SetRandomValueFloatService : PhasedService
{
    public string key = BlackboardKey.DEFAULT;
    public RandomValue value = 1;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        // Must precede the base call, which may already apply the value.
        value.GenerateValue();
        base.OnEnter(agent, node);
    }

    protected override void Apply(AIAgent agent) => agent.AiBlackboard.SetValue(value.GetValue(), key);
}
