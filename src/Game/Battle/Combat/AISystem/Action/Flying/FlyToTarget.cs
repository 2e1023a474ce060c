namespace Vitrail.Battle.AI;

/// <summary>
/// Flies a stretch towards the target at the own move speed, rising by its distance from the height of the target's head.
/// </summary>
[AddNodeMenu("Action/FlyToTarget")]
public sealed class FlyToTarget : FlyAction
{
    public bool playAnimationMove = true;

    /// <summary>Rises by <see cref="offsetY"/> only.</summary>
    public bool useCurrentPosition;
    public RandomValue offsetYWithTargetHead = new(-0.5f, 0.5f);

    /// <summary>The horizontal length of the stretch.</summary>
    public RandomValue offsetXWithTargetHead = new(3, 4);
    public RandomValue offsetY = new(-1, 1);

    protected override MoveFollowPathLogic? Plan(AIAgent agent)
    {
        var (width, aboveHead, offset) = (
            offsetXWithTargetHead.GenerateValue(),
            offsetYWithTargetHead.GenerateValue(),
            offsetY.GenerateValue()
        );
        if (agent.TargetHead is not { } head)
            return null;
        var (own, side) = (agent.Movement, agent.DirectionToTarget);
        var goalY = offset + (useCurrentPosition ? own.Position.Y : head.Y + aboveHead);
        var points = PathTowards(side, MathF.Abs(width), MathF.Abs(own.Position.Y - goalY));
        agent.Face(side);
        return new(agent.Self, points, own.ConfigData.MoveSpeed, isBackward: false, playAnimationMove);
    }
}
