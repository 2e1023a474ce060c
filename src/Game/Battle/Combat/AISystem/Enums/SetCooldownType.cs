/*
 * How SetCooldownService combines its length with the stored end time.
 */
namespace Vitrail.Battle.AI;

public enum SetCooldownType
{
    Reset = 0,
    IncreaseIfSmallerThan = 1,
    Decrease = 2,
}
