namespace Vitrail.Battle.AI;

/// <summary>Passes when the combatant faces the nearer gate or hard block; a tie counts as the right one.</summary>
[AddNodeMenu("Condition/FaceToWallNearCondition")]
public sealed class FaceToWallNearCondition : Condition
{
    private const float ProbeLength = 9999;

    public override bool Evaluate(AIAgent agent, float dt)
    {
        var own = agent.Movement;
        var nearer = DistanceToWall(own, Direction.Left) < DistanceToWall(own, Direction.Right) ? Direction.Left : Direction.Right;
        return own.FacingDirection == nearer;
    }

    private static float DistanceToWall(MovementComponent from, Direction side) =>
        AIUtils.Probe(from, side, ProbeLength, AIUtils.SolidWallMask) ?? float.PositiveInfinity;
}
