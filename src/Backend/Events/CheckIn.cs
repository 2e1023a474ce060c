namespace Vitrail.Backend;

/// <summary>The gifts of a fortnight: each day on which the hero comes by opens the next one.</summary>
public sealed class CheckIn(StateFile state, Calendar calendar, Mailbox mailbox) : IFunctionFamily, IAnnouncer, IVisited
{
    private static readonly StateSection<LatestRound> Latest = new("checkIn/latest");

    /// <summary>Followed by the number of the fortnight.</summary>
    private static readonly StateSection<Round> Rounds = new("checkIn-");

    public static CheckInRewardDayData[] GiftsFor(Difficulty furthest) => BackendContent.Load<CheckInRewardDayData[]>("CheckIn", furthest);

    public Dictionary<string, Handler> Functions =>
        new() { ["recurringEvent-getCheckInEventDetails"] = GetDetails, ["recurringEvent-claimCheckInEvent"] = Claim };

    private static Announcement Announcement => Announcement.All["CheckIn"];

    public IEnumerable<AnnouncementData> Announce(string userId)
    {
        var announcement = Announcement.For(calendar.Of(userId, Cycle.Events), EventIdOf(userId));
        announcement.lobbyButtonConfig = new() { isShow = true, path = announcement.path };
        announcement.isNotifyLobbyButton = Days(Today(userId)).Any(day => day.isClaimable);
        return [announcement];
    }

    public void Visit(string userId)
    {
        if (!calendar.HasBegun(userId, Cycle.Events))
            return;
        if (LatestRound.TakeEnded(state, Latest, userId, calendar) is { } ended)
        {
            var round = RoundOf(ended, userId);
            var left = Array.FindAll(Days(round), day => day.isClaimable);
            round.Claimed.AddRange(left.Select(day => day.day));
            mailbox.SendLeft(userId, Letter.Event, left.SelectMany(day => day.items));
        }
        Today(userId);
    }

    public string EventIdOf(string userId) => IdOf(calendar.Of(userId, Cycle.Events).Number);

    private static string IdOf(int number) => $"checkIn-{number}";

    private static CheckInRewardDayData[] Days(Round round) =>
        Array.ConvertAll(
            GiftsFor(round.Difficulty),
            gift =>
                gift with
                {
                    isCurrentDay = gift.day == round.VisitDays.Count,
                    isClaimed = round.Claimed.Contains(gift.day),
                    isClaimable = gift.day <= round.VisitDays.Count && !round.Claimed.Contains(gift.day),
                }
        );

    private CheckInEventServerData GetDetails(FunctionCall call)
    {
        var (round, period) = (Running(call), calendar.Of(call.UserId, Cycle.Events));
        var isNewDay = round.OpenedDay != calendar.Day;
        (round.OpenedDay, round.Difficulty) = (calendar.Day, call.Get<Difficulty>("difficulty"));
        return new()
        {
            eventId = IdOf(period.Number),
            name = Announcement.Title,
            description = Announcement.Description,
            startedAt = period.Start,
            endedAt = period.End,
            exchangeRewardDate = period.End,
            isNewDay = isNewDay,
            checkInRewards = Days(round),
            tabConfig = [new() { tabId = "check_in", backgroundImage = Announcement.Picture }],
        };
    }

    private ClaimCheckInEventSuccessResponse Claim(FunctionCall call)
    {
        var (round, number) = (Running(call), call.Get<int>("day"));
        if (round.Claimed.Contains(number))
            throw new Refusal(ErrorCode.ALREADY_CLAIM_REWARD);
        if (!Days(round).Any(day => day.day == number && day.isClaimable))
            throw new Refusal(ErrorCode.INVALID_ITEM);
        round.Claimed.Add(number);
        return new(Days(round));
    }

    private Round Running(FunctionCall call) =>
        call.Get<string>("eventId") == IdOf(calendar.Begin(call.UserId, Cycle.Events).Number)
            ? Today(call.UserId)
            : throw new Refusal(ErrorCode.EVENT_EXPIRED);

    /// <summary>Ended rounds are kept, or a clock that is set back by weeks would pay them again.</summary>
    private Round RoundOf(int number, string userId) => state.Of(Rounds.At(number), userId);

    /// <summary>The running round, in which today counts.</summary>
    private Round Today(string userId)
    {
        var round = RoundOf(calendar.Of(userId, Cycle.Events).Number, userId);
        if (!round.VisitDays.Contains(calendar.Day))
            round.VisitDays.Add(calendar.Day);
        return round;
    }

    private sealed class Round
    {
        public int OpenedDay { get; set; }

        /// <summary>The hero's furthest.</summary>
        public Difficulty Difficulty { get; set; }
        public List<int> VisitDays { get; set; } = [];
        public List<int> Claimed { get; set; } = [];
    }
}
