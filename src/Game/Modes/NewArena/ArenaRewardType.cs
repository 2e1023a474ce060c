/*
 * Tells apart three kinds of arena reward by fixed numbers.
 */
namespace Vitrail.Modes;

public enum ArenaRewardType
{
    Season = 0,
    Tier = 1,
    Daily = 2,
}
