/*
 * Gives a battle's outcome a fixed number, with Pending beside both results.
 */
namespace Vitrail.Modes;

public enum ArenaResultBattle
{
    Lose = 0,
    Win = 1,
    Pending = 2,
}
