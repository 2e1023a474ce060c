/*
 * States that exclude each other; an unset value is 0 and reads as CAN_NOT_REQUEST.
 */
namespace Vitrail.Events;

public enum SPIN_X1_BUTTON_STATUS
{
    CAN_NOT_REQUEST = 0,
    DAILY_FREE = 1,
    DAILY_ADS = 2,
    NORMAL = 3,
}
