namespace Vitrail.Battle.AI;

/// <summary>Presses one skill, which is looked up at the start, and leaves the request to the state machine.</summary>
/// <param name="runningTicks">Ticks before the one on which it succeeds.</param>
public abstract class EquippedSkillAction(int runningTicks) : SteppedAction
{
    private SkillId? skillId;

    protected override void OnStart(AIAgent agent) => skillId = FindSkill(agent);

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        if (skillId == null)
            return NodeStatus.Failure;
        if (tick == 0)
            agent.Input.StartSkill(skillId);
        return RunUntil(tick >= runningTicks);
    }

    protected abstract SkillId? FindSkill(AIAgent agent);
}

[AddNodeMenu("Action/HealingAction")]
public sealed class HealingAction() : EquippedSkillAction(runningTicks: 5)
{
    protected override SkillId? FindSkill(AIAgent agent) => agent.FindHealingSkill();
}

[AddNodeMenu("Action/RecoveryAction")]
public sealed class RecoveryAction() : EquippedSkillAction(runningTicks: 0)
{
    protected override SkillId? FindSkill(AIAgent agent) => agent.FindRecoverySkill();
}
