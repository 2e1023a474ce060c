namespace Vitrail.Battle.AI;

/// <summary>Passes when another living fighter of the own side is horizontally within range. Hazards, runes and chests are none.</summary>
[AddNodeMenu("Condition/HasAllianceAroundCondition")]
public sealed class HasAllianceAroundCondition : Condition
{
    public float rangeX = 1;

    /// <summary>Where the ally has to be. Of two in the very same place, the older one is in front.</summary>
    public Side side;

    /// <summary>The only character group that counts; 0 for all.</summary>
    public int groupId;

    /// <summary>An ally with a larger fraction of its health left doesn't count.</summary>
    public float maxHealth = 1;

    public override bool Evaluate(AIAgent agent, float dt)
    {
        foreach (var ally in agent.Team)
            if (agent.IsAlly(ally) && IsAround(ally, agent) && Counts(ally))
                return true;
        return false;
    }

    private bool IsAround(Entity ally, AIAgent agent)
    {
        var distance = ally.GetComponent<MovementComponent>()!.Position.X - agent.Movement.Position.X;
        if (MathF.Abs(distance) > rangeX)
            return false;
        var isAhead =
            distance == 0 ? ally.UniqueId < agent.Self.UniqueId : distance > 0 == (agent.Movement.FacingDirection == Direction.Right);
        return side == Side.All || isAhead == (side == Side.InFrontOf);
    }

    private bool Counts(Entity ally) =>
        ally.GetComponent<HealthComponent>()!.Percent <= maxHealth
        && (groupId == 0 || ally.GetComponent<StatsComponent>()!.BasicStatsFromConfig.groupId == groupId);
}
