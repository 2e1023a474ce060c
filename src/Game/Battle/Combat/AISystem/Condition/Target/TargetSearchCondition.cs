namespace Vitrail.Battle.AI;

/// <summary>Searches for the nearest living combatant of one side.</summary>
public abstract class TargetSearchCondition : Condition
{
    public ViewRangeValue viewRange = new();

    [EditorLabel("Target Info")]
    public TargetInfo _targetInfo = new();

    protected Entity? FindNearest(AIAgent agent) => BattleUtils.FindTarget(agent.Self, agent.World, viewRange, _targetInfo);

    /// <summary>Makes what was found the agent's target. A search that finds nothing keeps the old one.</summary>
    protected static void Publish(AIAgent agent, Entity? found)
    {
        if (found != null)
            agent.AiBlackboard.SetValue(found, BlackboardKey.GLOBAL_TARGET);
    }
}
