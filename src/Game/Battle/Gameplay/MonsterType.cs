/*
 * Gives monster kinds fixed numbers; an unassigned field reads as Undefined.
 */
namespace Vitrail.Battle;

public enum MonsterType
{
    Undefined = 0,
    Normal = 1,
    Champion = 2,
    MiniBoss = 3,
    Boss = 4,
}
