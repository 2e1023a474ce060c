/*
 * Tells the daily board from that of the whole event.
 */
namespace Vitrail.Events;

public enum LEADERBOARD_TYPE
{
    DAILY = 0,
    TOTAL = 1,
}
