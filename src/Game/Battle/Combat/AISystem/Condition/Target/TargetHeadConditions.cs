namespace Vitrail.Battle.AI;

/// <summary>Compares the combatant's height with that of the target's head.</summary>
public abstract class TargetHeadCondition(PositionYComparerType comparer) : Condition
{
    /// <summary>Added to the height of the head.</summary>
    public RandomValue offset = 0;

    public override bool Evaluate(AIAgent agent, float dt) =>
        agent.TargetHead is { } head && comparer.Holds(agent.Movement.Position.Y, head.Y + offset.GetValue());

    protected override void OnEnter(AIAgent agent) => offset.GenerateValue();
}

[AddNodeMenu("Condition/HigherThanTargetHeadCondition")]
public sealed class HigherThanTargetHeadCondition() : TargetHeadCondition(PositionYComparerType.Higher);

[AddNodeMenu("Condition/LowerThanTargetHeadCondition")]
public sealed class LowerThanTargetHeadCondition() : TargetHeadCondition(PositionYComparerType.Lower);
