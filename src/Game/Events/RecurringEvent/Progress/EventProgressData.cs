using System.Text.Json.Serialization;

namespace Vitrail.Events;

/// <summary>A hero's state in one event. Times are UTC seconds since 1970.</summary>
public sealed class EventProgressData
{
    public bool isUserRegisterEvent;
    public string? eventId;
    public string? tokenIcon;
    public string? spinIcon;

    /// <summary>Earned locally and not yet sent to the server, like the next field.</summary>
    public int localChangeTokenEventToken;
    public int localChangeSpinTicket;

    /// <summary>What the server was told of these without an answer so far.</summary>
    public EarningsReport? openReport;

    /// <summary>The server's last value, like the next two.</summary>
    public int eventToken;
    public int spinTicket;
    public int spinCount;
    public int limitSpinEarnPerDay;
    public int spinEarnToday;
    public int lastAddedSpinTicketTime;
    public int eventEndAt;

    /// <summary>Until then its rewards can be claimed; 0 in older saves.</summary>
    public int exchangeRewardDate;
    public bool hasChangeEventChallenge;
    public RecurringEventChallengeServerData[]? listChallengDataConfig;

    /// <summary>The event has ended.</summary>
    public bool IsLockAddResouces;
    public bool HasLoginToday;
    public int lastLoginToEventTime;
    public bool isSyncFromServer;
    public string? eventName;
    public int eventStartAt;

    /// <summary>Whether there are changes to send to the server.</summary>
    [JsonIgnore]
    public bool HasLocalChange =>
        localChangeSpinTicket != 0 || localChangeTokenEventToken != 0 || hasChangeEventChallenge || openReport != null;

    public RecurringEventChallengeServerData? GetChallengeData(QuickPathName path, CHALLENGE_TYPE challengeType) =>
        ChallengesFor(path, challengeType).FirstOrDefault();

    public List<int> GetListChallengeID(QuickPathName path, CHALLENGE_TYPE challengeType) =>
        [.. ChallengesFor(path, challengeType).Select(challenge => challenge.questId)];

    /// <summary>Draws what one piece of play earns and adds it to the local changes.</summary>
    public List<RecurringEventTempResourcesAdded> AddLocalChangeResources(QuickPathName path, CHALLENGE_TYPE challengeType)
    {
        List<RecurringEventTempResourcesAdded> earned = [];
        if (IsLockAddResouces)
            return earned;
        foreach (var line in GetChallengeData(path, challengeType)?.itemRewards ?? [])
        {
            var drawn = SharedRandom.Range(line.min, line.max + 1);
            if (line.type == nameof(ItemType.RecurringEventToken))
            {
                localChangeTokenEventToken += drawn;
                Note(drawn, ItemType.RecurringEventToken, tokenIcon);
            }
            else if (line.type == nameof(ItemType.RecurringSpinTicket) && !CheckLimitSpinPerDay())
            {
                if (AddLocalChangeSpinTicket(drawn) is > 0 and var added)
                    Note(added, ItemType.RecurringSpinTicket, spinIcon);
            }
        }
        return earned;

        void Note(int amount, ItemType type, string? icon) =>
            earned.Add(new(amount, type, icon, eventId, eventName, eventStartAt, $"{path}", $"{challengeType}"));
    }

    /// <summary>Whether play has earned all of today's spin tickets.</summary>
    public bool CheckLimitSpinPerDay() => GetSpinsEarnedToday() >= limitSpinEarnPerDay;

    public int GetSpinsEarnedToday() =>
        TimeUtils.IsThroughNewDay(lastAddedSpinTicketTime, TimeUtils.CurrentUtcTimeInSecond()) ? 0 : spinEarnToday;

    public override string ToString() => Json.Write(this);

    private IEnumerable<RecurringEventChallengeServerData> ChallengesFor(QuickPathName path, CHALLENGE_TYPE challengeType) =>
        (listChallengDataConfig ?? []).Where(challenge => challenge.path == $"{path}" && challenge.type == $"{challengeType}");

    /// <summary>Returns how many were added: no more than the day's limit leaves. Those of earlier days wait for the server.</summary>
    private int AddLocalChangeSpinTicket(int amount)
    {
        var earned = GetSpinsEarnedToday();
        var added = Math.Min(amount, limitSpinEarnPerDay - earned);
        spinEarnToday = earned + added;
        localChangeSpinTicket += added;
        lastAddedSpinTicketTime = TimeUtils.CurrentUtcTimeInSecond();
        return added;
    }
}
