namespace Vitrail.Battle.AI;

/// <summary>Holds while no target is in view, wherever the box is.</summary>
[AddConstraintMenu("NoTargetInRangeConstraint")]
public sealed class NoTargetInRangeConstraint : AttackRangeConstraint
{
    public ViewRangeValue viewRange = new();

    [EditorLabel("Target Info")]
    public TargetInfo _targetInfo = new();
    public bool checkInFrontOf;

    /// <summary>Holds instead while the nearest one in view is inside the box.</summary>
    public bool reverse;

    protected override bool Evaluate(AIAgent agent, AINode node, float dt)
    {
        var nearest = BattleUtils.FindTarget(agent.Self, agent.World, viewRange, _targetInfo);
        return reverse ? _attackRangeInfo.Contains(agent.Self, nearest, checkInFrontOf, VerticalType.Up) : nearest == null;
    }
}
