/*
 * The type under which SetCooldownService reads a length from the blackboard.
 */
namespace Vitrail.Battle.AI;

public enum ValueType
{
    Int = 0,
    Float = 1,
}
