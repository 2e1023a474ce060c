namespace Vitrail.Battle.AI;

/// <summary>Casts a finishing move; the three texts are the group, minor id and level of its id.</summary>
[AddNodeMenu("Action/CastFinishSkill")]
public sealed class CastFinishSkill : Action
{
    public string? characterId;
    public string? targetId;
    public string? skillLevel;

    private SkillId? skillId;

    protected override void OnStart(AIAgent agent) =>
        skillId = agent.FindActiveSkill(new($"{characterId}_FinishMove{targetId}_{skillLevel}"));

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (skillId == null)
            return NodeStatus.Failure;
        agent.Input.StartSkill(skillId);
        DieSystem.instance?.StopPvpFatalityCounter();
        return NodeStatus.Success;
    }
}
