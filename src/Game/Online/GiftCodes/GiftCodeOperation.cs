namespace Vitrail.Online;

/// <summary>Reads the reply to a gift code.</summary>
public static class GiftCodeOperation
{
    /// <summary>Throws if the reply is neither a list of rewards nor "null".</summary>
    public static Result Use(string reply) =>
        Json.Parse(reply) == null
            ? new([], ErrorCode.NOT_EXISTED_GIFT_CODE)
            : new(Array.ConvertAll(ServerRequest.Parse<RecurringEventRewardData[]>(reply), line => line.FromReply()), ErrorCode.SUCCESS);

    public sealed record Result(RecurringEventRewardData[] rewards, ErrorCode errorCode);

    /// <summary>A name is also the key of its text.</summary>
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
