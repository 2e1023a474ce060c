/*
 * Grades of aggressiveness, numbered upwards so that they can be compared.
 */
namespace Vitrail.Battle.AI;

public enum AggressiveLevel
{
    LOW = 0,
    MEDIUM = 1,
    HIGH = 2,
}
