namespace Vitrail.Battle.AI;

/// <summary>Fails once the combatant is hit while the node runs.</summary>
[AddConstraintMenu("NoBehitConstraint")]
public sealed class NoBehitConstraint : Constraint
{
    private readonly HitFlag hit = new();

    public override void OnStart(AIAgent agent, AINode node) => hit.Start(agent);

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        hit.Clear();
    }

    protected override bool Evaluate(AIAgent agent, AINode node, float dt) => !hit.IsSet;
}
