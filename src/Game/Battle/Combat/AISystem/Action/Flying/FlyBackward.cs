namespace Vitrail.Battle.AI;

/// <summary>Flies along the direction that it faces; it takes negative distances, or a path with negative x, to back away.</summary>
[AddNodeMenu("Action/FlyBackward")]
public sealed class FlyBackward : FlyAction
{
    private const float Speed = 3;

    public RandomValue distanceX = new(3, 6);
    public RandomValue distanceY = new(3, 6);

    /// <summary>Faces the target first.</summary>
    public bool moveBackwardTarget = true;

    protected override MoveFollowPathLogic? Plan(AIAgent agent)
    {
        var (height, width) = (distanceY.GenerateValue(), distanceX.GenerateValue());
        if (moveBackwardTarget)
        {
            if (agent.Target == null)
                return null;
            agent.Movement.FacingDirection = agent.DirectionToTarget;
        }
        return new(agent.Self, PathTowards(agent.Movement.FacingDirection, width, height), Speed, isBackward: true, playAnimation: false);
    }
}
