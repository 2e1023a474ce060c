namespace Vitrail.Battle.AI;

/// <summary>Walks to random goals around a centre and rests at each; it never ends by itself.</summary>
[AddNodeMenu("Action/Wandering")]
public sealed class Wandering : Action
{
    private static readonly ViewRangeValue AnyDistance = new();
    private static readonly TargetInfo Allies = new(TargetGroup.TEAM);

    /// <summary>Without it the centre is where the node was entered.</summary>
    public bool aroundSpawnPos = true;

    /// <summary>The centre is the nearest member of the own side, if there is one.</summary>
    public bool aroundAlliance;

    /// <summary>Seconds of rest.</summary>
    [EditorLabel("Interval")]
    public RandomValue interval = new();

    /// <summary>The furthest that a goal lies from the centre.</summary>
    public RandomValue amplitude = new();

    /// <summary>The shortest walk.</summary>
    public RandomValue minMove = new();

    private float anchorX;
    private float goalX;
    private Direction direction;
    private float delay;

    protected override void OnEnter(AIAgent agent)
    {
        anchorX = (aroundSpawnPos ? agent.SpawnPosition : agent.Movement.Position).X;
        GenerateNewTargetPos(agent);
        delay = 0;
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (agent.IsReachPos(goalX, direction))
        {
            GenerateNewTargetPos(agent);
            agent.Input.StopRun();
        }
        if (delay < 0)
            agent.Input.StartRun();
        else if ((delay -= dt) < 0)
            agent.Input.SetRunDirection(direction, isBackward: false);
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopRun();

    /// <summary>A coin picks the side; the other side is taken when that goal would lie outside the amplitude.</summary>
    private void GenerateNewTargetPos(AIAgent agent)
    {
        delay = interval.GenerateValue();
        var (reach, step) = (amplitude.GenerateValue(), minMove.GenerateValue());
        var (x, centre) = (agent.Movement.Position.X, GetTargetPost(agent));
        var left = BattleUtils.RandomRange(centre - reach, x - step);
        var right = BattleUtils.RandomRange(x + step, centre + reach);
        var goesRight = BattleUtils.RandomRange(0, 2) == 1 ? right <= centre + reach : left < centre - reach;
        goalX = goesRight ? right : left;
        direction = goalX < x ? Direction.Left : Direction.Right;
    }

    private float GetTargetPost(AIAgent agent) =>
        aroundAlliance && BattleUtils.FindTarget(agent.Self, agent.World, AnyDistance, Allies) is { } ally
            ? ally.GetComponent<MovementComponent>()!.Position.X
            : anchorX;
}
