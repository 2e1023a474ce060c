/*
 * Holds while a probe towards the chosen side meets no wall.
 */
namespace Vitrail.Battle.AI;

[AddConstraintMenu("NotNearWallConstraint")]
public sealed class NotNearWallConstraint : Constraint
{
    /// <summary>The length of the probe.</summary>
    public RandomValue offset = 1;
    public Side side;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        // Drawn once per entry, so the probe keeps one length for the whole run.
        offset.GenerateValue();
    }

    protected override bool Evaluate(AIAgent agent, AINode node, float dt) => !AIUtils.IsNearWall(agent.Movement, offset.GetValue(), side);
}
