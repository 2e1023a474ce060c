namespace Vitrail.Battle.AI;

/// <summary>A constraint with a box that is drawn anew on every entry.</summary>
public abstract class AttackRangeConstraint : Constraint
{
    public AttackRangeInfo _attackRangeInfo = new();

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        _attackRangeInfo.OnEnter(agent);
    }
}
