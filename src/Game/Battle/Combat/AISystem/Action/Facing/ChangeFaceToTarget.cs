namespace Vitrail.Battle.AI;

/// <summary>It holds the run button for as long as it runs.</summary>
[AddNodeMenu("Action/ChangeFaceToTarget")]
public sealed class ChangeFaceToTarget : TimedFacingAction
{
    /// <summary>Without it only the run direction is set, and turning is left to the run state.</summary>
    public bool bypassInput = true;

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        var status = base.OnTick(agent, tick, dt);
        if (status != NodeStatus.Failure)
            agent.Input.StartRun();
        return status;
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopRun();

    protected override Direction ChooseDirection(AIAgent agent) => agent.DirectionToTarget;

    protected override void Turn(AIAgent agent, Direction direction)
    {
        if (bypassInput)
            base.Turn(agent, direction);
        else if (direction != agent.Movement.FacingDirection)
            agent.Input.SetRunDirection(direction, isBackward: false);
    }
}
