namespace Vitrail.Battle.AI;

/// <summary>Passes when another living fighter of the own side is horizontally within range. Hazards, runes and chests are none.</summary>
[AddNodeMenu("Condition/HasAllianceAroundCondition")]
public sealed class HasAllianceAroundCondition : Condition
{
    public float rangeX = 1;

    /// <summary>The only character group that counts; 0 for all.</summary>
    public int groupId;

    /// <summary>An ally with a larger fraction of its health left doesn't count.</summary>
    public float maxHealth = 1;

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
        MathF.Abs(ally.GetComponent<MovementComponent>()!.Position.X - x) <= rangeX
        && BattleUtils.IsAlive(ally)
        && BattleUtils.IsFighter(ally)
        && ally.GetComponent<HealthComponent>()!.Percent <= maxHealth
        && (groupId == 0 || ally.GetComponent<StatsComponent>()!.BasicStatsFromConfig.groupId == groupId);
}
