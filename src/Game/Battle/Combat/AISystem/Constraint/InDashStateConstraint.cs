namespace Vitrail.Battle.AI;

/// <summary>Holds while the combatant dashes or attacks out of a dash.</summary>
[AddConstraintMenu("InDashStateConstraint")]
public sealed class InDashStateConstraint : Constraint
{
    /// <summary>Seconds that the dash has to begin.</summary>
    public RandomValue delayCheck = 0.2f;

    private float time;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        delayCheck.GenerateValue();
        time = 0;
    }

    protected override bool Evaluate(AIAgent agent, AINode node, float dt) =>
        (time += dt) < delayCheck.GetValue() || agent.StateName.Contains(StateName.DASH);
}
