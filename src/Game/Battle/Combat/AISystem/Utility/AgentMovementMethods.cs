namespace Vitrail.Battle.AI;

/// <summary>The steps that movement actions share.</summary>
public static class AgentMovementMethods
{
    public static void PressRun(this AIAgent agent, Direction direction, bool isBackward = false)
    {
        agent.Input.SetRunDirection(direction, isBackward);
        agent.Input.StartRun();
    }

    /// <summary>Sets the facing and the moving direction, but not the input's run direction.</summary>
    public static void Face(this AIAgent agent, Direction direction)
    {
        agent.Movement.FacingDirection = direction;
        agent.Movement.MovingDirection = direction.ToNormalizedVector2();
    }

    /// <summary>Points the moving direction and the input's run direction where the combatant faces.</summary>
    public static void AlignMovementWithFacing(this AIAgent agent)
    {
        var facing = agent.Movement.FacingDirection;
        agent.Movement.MovingDirection = facing.ToNormalizedVector2();
        agent.Input.SetRunDirection(facing, isBackward: false);
    }

    /// <summary>Whether a walk in that direction has reached or passed the goal.</summary>
    public static bool IsReachPos(this AIAgent agent, float goalX, Direction direction) =>
        direction == Direction.Right ? agent.Movement.Position.X >= goalX : agent.Movement.Position.X <= goalX;
}
