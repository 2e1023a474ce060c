namespace Vitrail.Battle.AI;

/// <summary>Passes while the target is inside a rectangle of the world; nothing is drawn from the two ranges.</summary>
[AddNodeMenu("Condition/TargetPositionInRangeCondition")]
public sealed class TargetPositionInRangeCondition : Condition
{
    public RandomValue positionX = 0;
    public RandomValue positionY = new();

    public override bool Evaluate(AIAgent agent, float dt) =>
        agent.TargetMovement is { Position: var position } && positionX.Contains(position.X) && positionY.Contains(position.Y);
}
