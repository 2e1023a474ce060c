namespace Vitrail.Online;

public class GiftCodeOperation
{
    public enum ErrorCode
    {
        SUCCESS = 0,
        UNDEFINED_GIFT_CODE = 101,
        NOT_EXISTED_GIFT_CODE = 104,
        EXPIRED_GIFT_CODE = 105,
        LOGIN_TO_USE_GIFT_CODE = 106,
        ALREADY_USED_GIFT_CODE = 107,
    }
}
