namespace Vitrail.Battle.AI;

/// <summary>Tests the target against the box. Fails without a target.</summary>
public abstract class TargetRangeConstraint(bool holdsInRange) : AttackRangeConstraint
{
    /// <summary>Without it the box also counts mirrored behind the combatant.</summary>
    public bool checkInFrontOf;
    public VerticalType _verticalType = VerticalType.Up;

    protected override bool Evaluate(AIAgent agent, AINode node, float dt) =>
        agent.Target is { } target && _attackRangeInfo.Contains(agent.Self, target, checkInFrontOf, _verticalType) == holdsInRange;
}

[AddConstraintMenu("TargetInRangeConstraint")]
public sealed class TargetInRangeConstraint() : TargetRangeConstraint(holdsInRange: true);

[AddConstraintMenu("TargetOutOfRangeConstraint")]
public sealed class TargetOutOfRangeConstraint() : TargetRangeConstraint(holdsInRange: false);
