/*
 * Probes for a wall on both sides and turns towards the farther one, with the delays and the
 * target check of TimedFacingAction.
 */
namespace Vitrail.Battle.AI;

/// <summary>A side without a wall counts as distance 0. The moving direction stays as it is.</summary>
[AddNodeMenu("Action/ChangeFaceToWallFarthest")]
public sealed class ChangeFaceToWallFarthest : TimedFacingAction
{
    protected override Direction ChooseDirection(AIAgent agent) => FaceToWallFarthest(agent.Movement);

    protected override void Turn(AIAgent agent, Direction direction)
    {
        agent.Movement.FacingDirection = direction;
        agent.Input.SetRunDirection(direction, isBackward: false);
    }

    /// <summary>
    /// A tie goes right, as with no wall on either side (0 &lt;= 0). A wall 4 units to the left and
    /// none to the right gives 4 &lt;= 0, so Left.
    /// </summary>
    private static Direction FaceToWallFarthest(MovementComponent from) =>
        DistanceToWall(from, Direction.Left) <= DistanceToWall(from, Direction.Right) ? Direction.Right : Direction.Left;

    private static float DistanceToWall(MovementComponent from, Direction side) =>
        AIUtils.Probe(from, side, AIUtils.WallProbeLength, AIUtils.WallMask) ?? 0;
}
