/*
 * Gives the kinds of arena quest fixed numbers, whatever their order.
 */
namespace Vitrail.Modes;

public enum ArenaQuestType
{
    Fighting = 0,
    Win = 1,
    WinStreak = 2,
}
