namespace Vitrail.Battle.AI;

/// <summary>Walks backwards; it never ends by itself.</summary>
[AddNodeMenu("Action/MoveBackward")]
public sealed class MoveBackward : Action
{
    /// <summary>Seconds; drawn only once.</summary>
    [EditorLabel("Startup Time")]
    public RandomValue startUpTimeValue = new();

    /// <summary>Backs away from the target. Without it, backs towards the target.</summary>
    public bool faceToTarget = true;

    private StartupTime startup;

    /// <summary>Kept from the last run when there is no target.</summary>
    private Direction? direction;

    public override void OnRecycle()
    {
        base.OnRecycle();
        direction = null;
    }

    protected override void OnEnter(AIAgent agent)
    {
        startup = new(startUpTimeValue.GetValue());
        if (agent.Target != null)
            direction = faceToTarget ? agent.DirectionToTarget.Opposite() : agent.DirectionToTarget;
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (startup.IsFnishStartup(dt))
            agent.PressRun(direction ?? agent.Movement.FacingDirection.Opposite(), isBackward: true);
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopRun();
}
