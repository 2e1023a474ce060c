namespace Vitrail.Battle.AI;

/// <summary>Turns between two delays, both of which are skipped when the facing is right already. Fails without a target.</summary>
public abstract class TimedFacingAction : SteppedAction
{
    /// <summary>Seconds before the turn.</summary>
    public float startUpTime;

    /// <summary>Seconds after it.</summary>
    public float recoveryWhenChangeFace;

    private Direction wanted;
    private float countdown;
    private bool hasTurned;

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        countdown -= dt;
        if (tick == 0)
        {
            if (agent.Target == null)
                return NodeStatus.Failure;
            wanted = ChooseDirection(agent);
            countdown = wanted != agent.Movement.FacingDirection ? startUpTime : 0;
            hasTurned = false;
        }
        if (!hasTurned && countdown <= 0)
        {
            if (wanted != agent.Movement.FacingDirection)
                countdown = recoveryWhenChangeFace;
            Turn(agent, wanted);
            hasTurned = true;
        }
        return RunUntil(countdown <= 0);
    }

    protected abstract Direction ChooseDirection(AIAgent agent);

    protected virtual void Turn(AIAgent agent, Direction direction)
    {
        agent.Movement.FacingDirection = direction;
        agent.AlignMovementWithFacing();
    }
}
