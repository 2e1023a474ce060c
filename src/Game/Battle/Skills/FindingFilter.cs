/*
 * Lists what a search leaves out; the values are consecutive, not bit flags.
 */
namespace Vitrail.Battle;

public enum FindingFilter
{
    ExcludeMe = 0,
    ExcludeAllies = 1,
    ExcludeEnemies = 2,
    ExcludeDead = 3,
}
