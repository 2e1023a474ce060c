/*
 * Redeems gift codes and tells the game what each reward came to. Claim checks the signature, the
 * code and the hero's used codes in that order, then has Pay book each reward. AdFreeTime and
 * Tickets count their kinds in the backend; the others are only named in the reply.
 */
namespace Vitrail.Backend;

/// <summary>Each code pays once for each hero.</summary>
public sealed class GiftCodes(StateFile state, Tickets tickets, AdFreeTime adFreeTime) : IFunctionFamily
{
    private static readonly StateSection<Record> Section = new("giftCodes");

    /// <summary>The rewards by code, in upper case.</summary>
    public static Dictionary<string, MailBoxRewardData[]> Codes =>
        BackendContent.Load<Dictionary<string, MailBoxRewardData[]>>("GiftCodes");

    public Dictionary<string, Handler> Functions => new() { ["claimNewGiftcode"] = Claim };

    private RecurringEventRewardData[] Claim(FunctionCall call)
    {
        var typed = call.Get<string>("code");
        var code = typed.Trim().ToUpperInvariant();
        if (call.Get<string>("sign") != GiftCodeAPI.Sign(typed))
            throw new Refusal(ErrorCode.ERROR_POST_DATA);
        if (!Codes.TryGetValue(code, out var rewards))
            throw new Refusal(ErrorCode.UNDEFINED_GIFT_CODE);
        // Add returns false for a code already in the set, so one step both checks and books.
        // Unknown codes were refused above and are not stored.
        if (!state.Of(Section, call.UserId).Used.Add(code))
            throw new Refusal(ErrorCode.ALREADY_CLAIM_REWARD);
        return Array.ConvertAll(rewards, reward => Pay(call.UserId, reward));
    }

    private RecurringEventRewardData Pay(string userId, MailBoxRewardData reward)
    {
        // Null marks a reward that isn't counted here: 100 of it replies amount 100, gain 0. A
        // 7-day subscription replies the new end time as amount, gain 7.
        int? newValue =
            reward.type == nameof(ItemType.Subscription)
                ? (int)adFreeTime.Extend(userId, reward.amount)
                : tickets.AddIfTicket(userId, reward.type, reward.amount);
        return new()
        {
            type = reward.type,
            variant = reward.variant,
            amount = newValue ?? reward.amount,
            gain = newValue == null ? 0 : reward.amount,
        };
    }

    private sealed class Record
    {
        public HashSet<string> Used { get; set; } = [];
    }
}
