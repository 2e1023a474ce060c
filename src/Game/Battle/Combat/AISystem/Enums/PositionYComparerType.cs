/*
 * Chooses whether a height comparison asks for higher or lower.
 */
namespace Vitrail.Battle.AI;

public enum PositionYComparerType
{
    Higher = 0,
    Lower = 1,
}
