namespace Vitrail.Battle.AI;

/// <summary>Casts the skill with which a beaten combatant breaks down.</summary>
[AddNodeMenu("Action/GuardBreak")]
public sealed class GuardBreak : SteppedAction
{
    private const int DefaultOpponentGroup = 1;

    /// <summary>Marks the combatant as the one to be finished; one already at death's door doesn't cast again.</summary>
    public bool enableFatalityArena;

    /// <summary>Casts the variant for the opposing hero and opens the window for the finishing move.</summary>
    public bool enableDieSystem;

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        if (tick > 0)
            return NodeStatus.Success;
        InterruptChanneling(agent);
        if (!enableFatalityArena || !agent.SkillHost.IsInDeathDoor)
            agent.Input.StartSkill(
                new(agent.CharacterId.GroupId, SkillCategory.GuardBreak, GetTargetGroupId(agent), enableDieSystem ? 1 : 0)
            );
        if (enableFatalityArena)
        {
            DieSystem.instance?.UpdateBossEntity(agent.Self);
            agent.SkillHost.IsInDeathDoor = true;
        }
        if (enableDieSystem)
            DieSystem.instance?.TriggerVulnerableStateAndStartDistanceTracking();
        return NodeStatus.Running;
    }

    /// <summary>Asked at the cast: when the tree starts, the opposing hero may still be loading. Duellists have one guard break for all.</summary>
    private int GetTargetGroupId(AIAgent agent) =>
        enableDieSystem
        && !enableFatalityArena
        && BattleUtils.GetLeaderOfOpponent(agent.Self, agent.World)?.GetComponent<SkillComponent>() is { } leader
            ? leader.CharacterId.GroupId
            : DefaultOpponentGroup;

    private void InterruptChanneling(AIAgent agent)
    {
        try
        {
            agent.SkillHost.InterruptChannelingSkill();
        }
        catch (Exception error)
        {
            agent.ReportFailure(this, error);
        }
    }
}
