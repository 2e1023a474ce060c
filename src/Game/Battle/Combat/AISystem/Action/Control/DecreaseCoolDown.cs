namespace Vitrail.Battle.AI;

/// <summary>Shortens a timed state or a cooldown.</summary>
[AddNodeMenu("Action/DecreaseCoolDownState")]
public sealed class DecreaseCoolDown : Action
{
    public string stateName = BlackboardKey.DEFAULT;
    public float seconds;

    /// <summary>When above 0, the stored end time is multiplied by it instead.</summary>
    public float percent;

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        var end = agent.EndTimeOf(stateName);
        agent.AiBlackboard.SetValue(percent > 0 ? end * percent : end - seconds, stateName);
        return NodeStatus.Success;
    }
}
