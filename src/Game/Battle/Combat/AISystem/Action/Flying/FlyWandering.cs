namespace Vitrail.Battle.AI;

/// <summary>Drifts along the path, whichever way the combatant faces.</summary>
[AddNodeMenu("Action/FlyWandering")]
public sealed class FlyWandering : FlyAction
{
    private const float NoLimit = -1;

    public float speed = 3;
    public RandomValue distanceX = 3;
    public RandomValue distanceY = 3;

    /// <summary>Limits of the offset from the start, not world heights.</summary>
    public float highestY = NoLimit;
    public float lowestY = NoLimit;

    protected override MoveFollowPathLogic Plan(AIAgent agent)
    {
        var points = _path.ScaledBy(new(distanceX.GenerateValue(), distanceY.GenerateValue()));
        foreach (ref var point in points.AsSpan())
        {
            if (highestY != NoLimit)
                point.Y = MathF.Min(point.Y, highestY);
            if (lowestY != NoLimit)
                point.Y = MathF.Max(point.Y, lowestY);
        }
        return new(agent.Self, points, speed, isBackward: false, playAnimation: true);
    }
}
