namespace Vitrail.Battle.AI;

/// <summary>Passes when another living creature of the own side is horizontally within range.</summary>
[AddNodeMenu("Condition/HasAllianceAroundCondition")]
public sealed class HasAllianceAroundCondition : Condition
{
    public float rangeX = 1;

    public override bool Evaluate(AIAgent agent, float dt)
    {
        if (agent.Self.Group is not { } group)
            return false;
        foreach (var ally in agent.World.EntityWorld.GroupManager.GetEntities(group))
            if (ally != agent.Self && PromiseWorld.IsCompleted(ally, EntityType.Creature) && IsAround(ally, agent.Movement.Position.X))
                return true;
        return false;
    }

    private bool IsAround(Entity ally, float x) =>
        ally.GetComponent<HealthComponent>() is { IsAlive: true, IsBeatable: true }
        && MathF.Abs(ally.GetComponent<MovementComponent>()!.Position.X - x) <= rangeX;
}
