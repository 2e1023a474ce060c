/*
 * Numbers the five tabs of the arena from zero.
 */
namespace Vitrail.Modes;

public enum ArenaTab
{
    Battle = 0,
    History = 1,
    Ranking = 2,
    Shop = 3,
    Quest = 4,
}
