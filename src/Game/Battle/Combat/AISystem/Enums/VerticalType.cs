/*
 * Limits a vertical direction to one way; the default allows both.
 */
namespace Vitrail.Battle.AI;

public enum VerticalType
{
    All = 0,
    Up = 1,
    Down = 2,
}
