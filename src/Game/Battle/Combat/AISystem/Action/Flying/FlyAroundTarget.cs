namespace Vitrail.Battle.AI;

/// <summary>Flies to a random point of a grid around the target, without turning.</summary>
[AddNodeMenu("Action/FlyAroundTarget")]
public sealed class FlyAroundTarget : FlyAction
{
    public float speed;
    public float radius = 7;

    /// <summary>Grid points per unit.</summary>
    public int pointPerX = 4;
    public int pointPerY = 4;

    /// <summary>World heights.</summary>
    public float minY = 3;
    public float maxY = 7;

    /// <summary>When above 0, the half width of a column over the target that is left out.</summary>
    public float ignoreXAroundTarget = -1;

    /// <summary>Points this near to the target are left out.</summary>
    public float targetRadius = 3;
    public float minDistanceMove = 1;
    public float maxDistanceMove = 8;

    /// <summary>Shifts the grid, so that flyers don't share its points.</summary>
    public RandomValue offsetX = new(0, 0.2f);
    public RandomValue offsetY = new(0, 0.2f);

    /// <summary>For an editor.</summary>
    public bool drawGizmo;

    protected override MoveFollowPathLogic? Plan(AIAgent agent)
    {
        if (agent.TargetMovement is not { } target)
            return null;
        var own = agent.Movement;
        var shift = new Vector2(offsetX.GenerateValue(), offsetY.GenerateValue());
        var candidates = Graph(own.Position + shift, target.Position + shift).GetListPoints();
        if (candidates.Count == 0)
            return null;
        var way = candidates[BattleUtils.RandomRangeInt(0, candidates.Count)] - own.Position;
        var isBackward = own.FacingDirection == Direction.Right ? way.X <= 0 : way.X >= 0;
        return new(agent.Self, _path.ScaledBy(way), speed, isBackward, playAnimation: true);
    }

    private FlyGraph Graph(Vector2 start, Vector2 center)
    {
        Circle[] circles = [new(center, targetRadius), new(start, minDistanceMove)];
        RangeXIgnore? column = ignoreXAroundTarget > 0 ? new(center.X - ignoreXAroundTarget, center.X + ignoreXAroundTarget) : null;
        return new(start, center, radius, maxDistanceMove, pointPerX, pointPerY, minY, maxY, circles, column);
    }
}
