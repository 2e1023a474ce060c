namespace Vitrail.Backend;

/// <summary>A hero's first week. It begins with its first call, and each day played opens a day of quests and deals.</summary>
public sealed class FirstWeek(StateFile state, Calendar calendar, Mailbox mailbox) : IFunctionFamily, IListedEvent, IVisited
{
    public static readonly StateSection<Event7DayProgressServer> Section = new("firstWeek");

    private const int Days = 10;

    public Dictionary<string, Handler> Functions =>
        new()
        {
            ["firstSevenDaysEvent-initUserProgressData"] = Begin,
            ["firstSevenDaysEvent-getEventData"] = Running,
            ["firstSevenDaysEvent-updateUserProgressData"] = UpdateQuests,
            ["firstSevenDaysEvent-claimQuest"] = ClaimQuest,
            ["firstSevenDaysEvent-claimChest"] = ClaimChest,
            ["firstSevenDaysEvent-claimBundle"] = ClaimBundle,
        };

    /// <summary>A hero who doesn't open the event still plays its days.</summary>
    public void Visit(string userId)
    {
        var progress = Today(userId);
        if (!HasEnded(progress))
            return;
        var table = BackendContent.Table<Event7DayConfig>();
        List<int> rewards = [];
        foreach (var quest in progress.All().Where(quest => quest.day <= progress.totalDaysLoggedIn && quest.IsClaimable()))
        {
            Claim(progress, quest);
            if (table.GetEventInDayByQuestId(quest.day, quest.questId) is { } row)
                rewards.Add(row.EventReward.Id);
        }
        foreach (var chest in progress.eventPointChests.Where(chest => !chest.isClaimed && progress.eventPoints >= chest.eventPointsNeed))
        {
            chest.isClaimed = true;
            rewards.AddRange(table.GetAllTreasure().Find(row => row.Point == chest.eventPointsNeed)?.RewardIds ?? []);
        }
        mailbox.SendLeft(userId, Letter.Event, table.GetAllRewards(rewards).Select(Event7DayUtils.ToRewardData));
    }

    public EventActiveInfo? Describe(string userId)
    {
        var progress = Today(userId);
        if (HasEnded(progress))
            return null;
        var end = HasBegun(progress) ? progress.endedAt : EndIfBegunToday;
        var type = EventTypeMethod.ToString(EventType.FIRST_SEVEN_DAYS);
        return new()
        {
            eventId = type,
            type = type,
            name = "7_DAY_EVENT_TITLE",
            description = "7_DAY_EVENT_DESC",
            miniBanner = "first_week",
            startedAt = progress.startedAt,
            endedAt = end,
            exchangeRewardDate = end,
            initProgress = HasBegun(progress),
        };
    }

    private int EndIfBegunToday => (calendar.Day + Days) * Calendar.SecondsPerDay;

    private static bool HasBegun(Event7DayProgressServer progress) => progress.startedAt > 0;

    private static T Read<T>(FunctionCall call, string key) =>
        Json.Read<T>(call.Get<string>(key)) ?? throw new Refusal(ErrorCode.ERROR_POST_DATA);

    private static Event7DayQuestServer? Find(Event7DayProgressServer progress, Event7DayQuestServer sent) =>
        progress.All().Find(quest => quest.day == sent.day && quest.questId == sent.questId);

    private static void RequireClaimable(bool isClaimed, bool isReached)
    {
        if (isClaimed)
            throw new Refusal(ErrorCode.ALREADY_CLAIM_REWARD);
        if (!isReached)
            throw new Refusal(ErrorCode.INVALID_ITEM);
    }

    /// <summary>A repeated call changes nothing.</summary>
    private EventActiveInfo Begin(FunctionCall call)
    {
        var progress = Today(call.UserId);
        if (!HasBegun(progress))
        {
            var quests = Read<Event7DayQuestServer[]>(call, "quests");
            progress.eventPointChests = Read<Event7DayTreasureServer[]>(call, "eventPointRewards");
            progress.progressData =
            [
                .. quests.GroupBy(quest => quest.day).Select(day => new Event7DayProgressServer.Data { day = day.Key, quests = [.. day] }),
            ];
            (progress.startedAt, progress.endedAt) = (calendar.Now, EndIfBegunToday);
        }
        return Describe(call.UserId) ?? throw new Refusal(ErrorCode.EVENT_EXPIRED);
    }

    /// <summary>After the end it still takes what the hero had done on a day of the week.</summary>
    private object UpdateQuests(FunctionCall call)
    {
        var (progress, day) = (Begun(call), call.Get<int>("day"));
        if (!HasEnded(progress) || day >= DayClock.Server.DayAt(progress.startedAt) && day < DayClock.Server.DayAt(progress.endedAt))
            foreach (var sent in Read<Event7DayQuestServer[]>(call, "quests"))
                Find(progress, sent)?.currentProgress = sent.currentProgress;
        Visit(call.UserId);
        return new { progress.endedAt };
    }

    /// <summary>Takes the progress that comes with the claim, because the report of it may have failed.</summary>
    private object ClaimQuest(FunctionCall call)
    {
        var (progress, sent) = (Running(call), Read<Event7DayQuestServer>(call, "quest"));
        var quest = Find(progress, sent) ?? throw new Refusal(ErrorCode.INVALID_ITEM);
        RequireClaimable(quest.isClaimed, quest.day <= progress.totalDaysLoggedIn && sent.currentProgress >= quest.totalProgress);
        quest.currentProgress = sent.currentProgress;
        Claim(progress, quest);
        return new { };
    }

    private static void Claim(Event7DayProgressServer progress, Event7DayQuestServer quest)
    {
        quest.isClaimed = true;
        progress.eventPoints += quest.eventPoints;
    }

    private object ClaimChest(FunctionCall call)
    {
        var (progress, points) = (Running(call), call.Get<int>("chestPoint"));
        var chest =
            Array.Find(progress.eventPointChests, each => each.eventPointsNeed == points) ?? throw new Refusal(ErrorCode.INVALID_ITEM);
        RequireClaimable(chest.isClaimed, progress.eventPoints >= points);
        chest.isClaimed = true;
        return new { };
    }

    private object ClaimBundle(FunctionCall call)
    {
        var (progress, id) = (Running(call), call.Get<int>("bundleId"));
        var deal = Enumerable
            .Range(1, progress.totalDaysLoggedIn)
            .SelectMany(BackendContent.Table<Event7DayConfig>().GetEventDeals)
            .FirstOrDefault(each => each.ID == id);
        RequireClaimable(progress.purchasedBundleIds.Contains(id), deal != null);
        progress.purchasedBundleIds = [.. progress.purchasedBundleIds, id];
        progress.eventPoints += deal!.ExpBonus;
        return new { };
    }

    private Event7DayProgressServer Running(FunctionCall call)
    {
        var progress = Begun(call);
        return HasEnded(progress) ? throw new Refusal(ErrorCode.EVENT_EXPIRED) : progress;
    }

    private Event7DayProgressServer Begun(FunctionCall call)
    {
        var progress = Today(call.UserId);
        return HasBegun(progress) ? progress : throw new Refusal(ErrorCode.ERORR_GET_DATA);
    }

    private bool HasEnded(Event7DayProgressServer progress) => HasBegun(progress) && calendar.Now >= progress.endedAt;

    /// <summary>Counts today, unless a clock that was turned back brings it a second time.</summary>
    private Event7DayProgressServer Today(string userId)
    {
        var progress = state.Of(Section, userId);
        if (!HasBegun(progress) || HasEnded(progress) || progress.loggedDays.Contains(calendar.Day))
            return progress;
        progress.loggedDays = [.. progress.loggedDays, calendar.Day];
        progress.totalDaysLoggedIn = Math.Min(progress.loggedDays.Length, Days);
        return progress;
    }
}
