/*
 * Answers the tower's calls for joining, spending and buying keys, and sweeping. Each handler
 * makes its change first and then builds its answer with Reply, which reads keys, sweeps and
 * season afresh. The sweep count lives in a record per user, which Of refills when it is first
 * read on a new day; no timer is involved.
 */
namespace Vitrail.Backend;

/// <summary>The tower's seasons, keys and daily sweeps. The game itself keeps the progress.</summary>
public sealed class Tower(StateFile state, Calendar calendar, Tickets tickets) : IFunctionFamily
{
    private static readonly StateSection<Record> Section = new("tower");

    private const ItemType Key = ItemType.BloodTowerTicket;

    public static int SweepsPerDay => BackendContent.Load<Rules>("Tower").SweepsPerDay;

    public Dictionary<string, Handler> Functions =>
        new()
        {
            ["newBloodTower-joinSeason"] = Join,
            ["newBloodTower-consumeTicket"] = ConsumeTicket,
            ["newBloodTower-buyTicket"] = BuyTicket,
            ["newBloodTower-raidBloodTower"] = Sweep,
        };

    private BloodTowerBackEndData Join(FunctionCall call)
    {
        var (record, reply) = (Of(call), Reply(call));
        // Compared before JoinDay is overwritten, so the first join of a day reports a new day and
        // later ones don't. Replies to the other calls leave the flag unset.
        reply.isNewDay = record.JoinDay != calendar.Day;
        record.JoinDay = calendar.Day;
        return reply;
    }

    private BloodTowerBackEndData ConsumeTicket(FunctionCall call)
    {
        tickets.Spend(call.UserId, Key);
        return Reply(call);
    }

    private BloodTowerBackEndData BuyTicket(FunctionCall call)
    {
        tickets.Buy(call.UserId, Key, call.Get<int>("amount"), isForVideo: call.Get<string>("type") == TicketPayment.Video);
        return Reply(call);
    }

    private BloodTowerBackEndData Sweep(FunctionCall call)
    {
        var record = Of(call);
        if (record.SweepsLeft < 1)
            throw new Refusal(ErrorCode.INVALID_ITEM);
        // Must come before Reply, which reports what is left: with 3 sweeps left, the answer says
        // 2.
        record.SweepsLeft--;
        return Reply(call);
    }

    private Record Of(FunctionCall call)
    {
        var record = state.Of(Section, call.UserId);
        // Unused sweeps don't carry over, since the count is set and not added to. A changed
        // SweepsPerDay reaches a user's count on the next day, though maximumRaidPerDay shows it
        // at once.
        if (record.SweepDay != calendar.Day)
            (record.SweepDay, record.SweepsLeft) = (calendar.Day, SweepsPerDay);
        return record;
    }

    private BloodTowerBackEndData Reply(FunctionCall call)
    {
        var (keys, season) = (tickets.Of(call.UserId, Key), calendar.Begin(call.UserId, Cycle.Tower));
        return new()
        {
            currentTicket = keys.Count,
            buyTicketPerDay = keys.PurchasesLeft,
            freeAdsPerDay = keys.VideosLeft,
            raidPerDay = Of(call).SweepsLeft,
            updatedTime = TimeUtils.GetDateTimeFormatToSendMetric(calendar.Now),
            seasonInfo = new()
            {
                seasonId = season.Number,
                startTime = season.Start,
                endTime = season.End,
                maximumRaidPerDay = SweepsPerDay,
            },
        };
    }

    private sealed record Rules
    {
        public int SweepsPerDay { get; init; }
    }

    private sealed class Record
    {
        /// <summary>
        /// Kept apart from SweepDay because a sweep or key call may refill the sweeps before the
        /// day's first join.
        /// </summary>
        public int JoinDay { get; set; }
        public int SweepDay { get; set; }
        public int SweepsLeft { get; set; }
    }
}
