/*
 * Holds no state or logic, only the nested ReduceType enum.
 */
namespace Vitrail.Battle;

public class PercentReduceDamageOnBeHit
{
    public enum ReduceType
    {
        Addition = 0,
        Replace = 1,
    }
}
