namespace Vitrail.Battle.AI;

/// <summary>Tests the target against a box that is drawn anew on every entry. Fails without a target.</summary>
public abstract class TargetRangeCondition(bool passesInRange) : Condition
{
    /// <summary>Without it the box also counts mirrored behind the combatant.</summary>
    public bool checkInFrontOf;
    public VerticalType _verticalType = VerticalType.Up;
    public AttackRangeInfo _attackRangeInfo = new();

    public override bool Evaluate(AIAgent agent, float dt) =>
        agent.Target is { } target && _attackRangeInfo.Contains(agent.Self, target, checkInFrontOf, _verticalType) == passesInRange;

    protected override void OnEnter(AIAgent agent) => _attackRangeInfo.OnEnter(agent);
}

[AddNodeMenu("Condition/TargetInRangeCondition")]
public sealed class TargetInRangeCondition() : TargetRangeCondition(passesInRange: true);

[AddNodeMenu("Condition/TargetOutOfRangeCondition")]
public sealed class TargetOutOfRangeCondition() : TargetRangeCondition(passesInRange: false)
{
    public override string Title => string.IsNullOrEmpty(Name) ? $"TargetOutOfRange {_attackRangeInfo.ToDesc()})" : Name;
}
