namespace Vitrail.Battle.AI;

/// <summary>Casts an active skill by its id; fails when it isn't equipped.</summary>
[AddNodeMenu("Action/Cast SkillId")]
public sealed class CastSkillAction : Action
{
    /// <summary>Holds the button for <see cref="releaseTime"/> seconds instead of pressing it once.</summary>
    public bool isPressInput;

    [EditorLabel("Interrupt Time")]
    public RandomValue releaseTime = new();
    public string? skillName;

    private SkillId? skillId;
    private float time;

    public override string Title => $"Cast {GetStringTitle()}";

    public string? GetStringTitle() => skillName;

    protected override void OnStart(AIAgent agent) => skillId = agent.FindActiveSkill(new(skillName ?? ""));

    protected override void OnEnter(AIAgent agent)
    {
        time = 0;
        releaseTime.GenerateValue();
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (skillId == null)
            return NodeStatus.Failure;
        if (isPressInput && (time += dt) >= releaseTime.GetValue())
            return NodeStatus.Success;
        agent.Input.StartSkill(skillId);
        return RunUntil(!isPressInput);
    }

    protected override void OnExit(AIAgent agent)
    {
        if (isPressInput)
            agent.Input.StopSkill();
    }
}
