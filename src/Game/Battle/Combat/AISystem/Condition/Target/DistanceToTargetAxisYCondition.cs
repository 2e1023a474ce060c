namespace Vitrail.Battle.AI;

/// <summary>The same for how far the target is above the combatant.</summary>
[AddNodeMenu("Condition/DistanceToTargetAxis Y Condition")]
public sealed class DistanceToTargetAxisYCondition : DistanceToTargetAxisXCondition
{
    protected override char Axis => 'Y';

    protected override float GetDistance(MovementComponent own, MovementComponent target) => target.Position.Y - own.Position.Y;
}
