namespace Vitrail.Battle.AI;

/// <summary>Reacts once in a run, when the target has passed to the other side.</summary>
[AddServiceMenu("SetStateWhenTargetRunBehind")]
public sealed class SetStateWhenTargetRunBehind : SetStateWhenService
{
    private Entity? target;
    private Direction sideAtEntry;
    private bool hasReacted;

    public override void OnEnter(AIAgent agent, AINode node) =>
        (target, sideAtEntry, hasReacted) = (agent.Target, agent.DirectionToTarget, false);

    protected override bool HasHappened(AIAgent agent)
    {
        if (hasReacted)
            return false;
        return hasReacted = BattleUtils.GetDirectionToTarget(agent.Self, target) != sideAtEntry;
    }
}
