namespace Vitrail.Battle.AI;

/// <summary>Passes when the wall on one side is strictly nearer than the wall on the other.</summary>
public abstract class NearerWallCondition(Direction side) : Condition
{
    public override bool Evaluate(AIAgent agent, float dt) => DistanceToWall(agent, side) < DistanceToWall(agent, side.Opposite());

    private static float DistanceToWall(AIAgent agent, Direction direction) =>
        AIUtils.Probe(agent.Movement, direction, AIUtils.WallProbeLength, AIUtils.WallMask) ?? float.PositiveInfinity;
}

[AddNodeMenu("Condition/NearLeftWallCondition")]
public sealed class NearLeftWallCondition() : NearerWallCondition(Direction.Left);

[AddNodeMenu("Condition/NearRightWallCondition")]
public sealed class NearRightWallCondition() : NearerWallCondition(Direction.Right);
