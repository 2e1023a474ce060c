/*
 * Runs towards the x of the spawn position and succeeds once it is reached; height plays no part
 * in choosing the side.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Action/MoveBackSpawnPosition")]
public sealed class MoveBackSpawnPosition : SteppedAction
{
    private Direction direction;

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        var goalX = agent.SpawnPosition.X;
        if (tick == 0)
        {
            // Chosen once, so the arrival test keeps its side even if the combatant overshoots.
            // Equal x gives Left.
            direction = goalX > agent.Movement.Position.X ? Direction.Right : Direction.Left;
            agent.Input.SetRunDirection(direction, isBackward: false);
        }
        if (agent.IsReachPos(goalX, direction))
            return NodeStatus.Success;
        agent.Input.StartRun();
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopRun();
}
