/*
 * Lists a battle's goals; the zero default is KillAllEnemy, not None.
 */
namespace Vitrail.Battle;

public enum GoalType
{
    KillAllEnemy = 0,
    Kill_SpecificEnemy = 1,
    None = 2,
}
