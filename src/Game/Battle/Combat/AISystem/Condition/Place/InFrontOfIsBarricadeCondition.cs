/*
 * Asks AIUtils whether a barricade is in front of the combatant, within a distance that is drawn
 * on entry rather than per evaluation.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/InFrontOfIsBarricadeCondition")]
public sealed class InFrontOfIsBarricadeCondition : Condition
{
    public RandomValue distance = 1;

    public override bool Evaluate(AIAgent agent, float dt) => AIUtils.IsInFrontOfIsBarricade(agent.Self, distance.GetValue());

    protected override void OnEnter(AIAgent agent) => distance.GenerateValue();
}
