namespace Vitrail.Battle.AI;

/// <summary>Plans a flight when it is entered and succeeds at its end; fails when there is none to plan.</summary>
public abstract class FlyAction : Action
{
    public PathData _path = new();

    private MoveFollowPathLogic? flight;

    protected sealed override void OnEnter(AIAgent agent) => flight = Plan(agent);

    protected sealed override NodeStatus OnExecute(AIAgent agent, float dt) => flight?.OnExecute(dt) ?? NodeStatus.Failure;

    protected sealed override void OnExit(AIAgent agent)
    {
        flight?.OnExit();
        flight = null;
    }

    protected abstract MoveFollowPathLogic? Plan(AIAgent agent);

    /// <summary>The path at that size, mirrored unless it leads to the right.</summary>
    protected Vector2[] PathTowards(Direction side, float width, float height) =>
        _path.ScaledBy(new(side == Direction.Right ? width : -width, height));
}
