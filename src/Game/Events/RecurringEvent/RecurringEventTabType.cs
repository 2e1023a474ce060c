/*
 * Names matter beyond the code: ParseTab reads them from text, and SwitchTabButton uses them as
 * localization keys.
 */
namespace Vitrail.Events;

public enum RecurringEventTabType
{
    OVERVIEW = 0,
    CHALLENGES = 1,
    SPIN = 2,
    SHOP = 3,
    NONE = 4,
    SALE_OFF = 5,
    PROGRESS_CHALLENGE = 6,
    BUNDLE = 7,
    CHECK_IN = 8,
}
