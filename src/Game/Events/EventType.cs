/*
 * The values index the names in EventTypeMethod, so both must keep the same order.
 */
namespace Vitrail.Events;

public enum EventType
{
    RECURRING = 0,
    FIRST_SEVEN_DAYS = 1,
    PAID = 2,
    COMMUNITY_CHECKIN = 3,
}
