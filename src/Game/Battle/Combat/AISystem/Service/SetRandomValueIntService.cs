/*
 * Draws an integer on each entry and writes it to the blackboard when PhasedService applies it.
 */
namespace Vitrail.Battle.AI;

[AddServiceMenu("SetRandomValueIntService")]
public sealed class SetRandomValueIntService : PhasedService
{
    public string key = BlackboardKey.DEFAULT;
    public RandomValueInt value = new() { minValue = 1 };

    public override void OnEnter(AIAgent agent, AINode node)
    {
        // Drawn before the base call, which already writes it in the OnEnter phase.
        value.GenerateValue();
        base.OnEnter(agent, node);
    }

    protected override void Apply(AIAgent agent) => agent.AiBlackboard.SetValue(value.GetValue(), key);
}
