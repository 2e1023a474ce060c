/*
 * Picks the side opposite the target, while TimedFacingAction handles delays and turning.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Action/ChangeFaceAwayTarget")]
public sealed class ChangeFaceAwayTarget : TimedFacingAction
{
    protected override Direction ChooseDirection(AIAgent agent) => agent.DirectionToTarget.Opposite();
}
