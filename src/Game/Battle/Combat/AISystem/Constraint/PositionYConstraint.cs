namespace Vitrail.Battle.AI;

/// <summary>Holds while the combatant is above, or below, a world height.</summary>
[AddConstraintMenu("PositionYConstraint")]
public sealed class PositionYConstraint : Constraint
{
    public PositionYComparerType comparerType;
    public RandomValue value = 1;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        value.GenerateValue();
    }

    protected override bool Evaluate(AIAgent agent, AINode node, float dt) =>
        comparerType.Holds(agent.Movement.Position.Y, value.GetValue());
}
