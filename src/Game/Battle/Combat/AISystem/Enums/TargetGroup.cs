/*
 * Chooses between the two teams; the default value is the opponents.
 */
namespace Vitrail.Battle.AI;

public enum TargetGroup
{
    OPPONENT_TEAM = 0,
    TEAM = 1,
}
