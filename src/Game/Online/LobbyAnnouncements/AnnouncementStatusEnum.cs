/*
 * Names two states, hidden and active, with explicit numbers.
 */
namespace Vitrail.Online;

public enum AnnouncementStatusEnum
{
    HIDDEN = 0,
    ACTIVE = 1,
}
