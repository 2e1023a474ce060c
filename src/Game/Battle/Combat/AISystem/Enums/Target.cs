/*
 * Chooses whether the combatant itself or its opponent is meant.
 */
namespace Vitrail.Battle.AI;

public enum Target
{
    Self = 0,
    Opponent = 1,
}
