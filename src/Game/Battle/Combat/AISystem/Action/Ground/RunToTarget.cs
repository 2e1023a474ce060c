namespace Vitrail.Battle.AI;

/// <summary>Runs towards the target; it never ends by itself.</summary>
[AddNodeMenu("Action/RunToTarget")]
public sealed class RunToTarget : Action
{
    /// <summary>A shorter run leaves the button pressed for the next node.</summary>
    private const int MinTicksToRelease = 4;

    /// <summary>The chance, 0 to 1, to stand still for a whole run of the node.</summary>
    public float rate;

    private Entity? target;
    private bool isRunEnabled;
    private int ticks;

    public override string Title => $"Run to target: {rate * 100:0.##}%";

    protected override void OnEnter(AIAgent agent)
    {
        target = agent.Target;
        ticks = 0;
        isRunEnabled = Utils.Random.RandomRange(0f, 1f) > rate;
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (target == null)
            return NodeStatus.Failure;
        if (isRunEnabled)
            agent.PressRun(BattleUtils.GetDirectionToTarget(agent.Self, target));
        ticks++;
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent)
    {
        if (ticks >= MinTicksToRelease)
            agent.Input.StopRun();
    }
}
