/*
 * Asks AIUtils for a wall on the chosen side of the combatant. The probe length is drawn on entry,
 * not in each evaluation.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/NearWallCondition")]
public sealed class NearWallCondition : Condition
{
    /// <summary>The length of the probe.</summary>
    public RandomValue offset = 1;
    public Side side;

    public override bool Evaluate(AIAgent agent, float dt) => AIUtils.IsNearWall(agent.Movement, offset.GetValue(), side);

    protected override void OnEnter(AIAgent agent) => offset.GenerateValue();
}
