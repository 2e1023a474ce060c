using System.Text.Json.Serialization;

namespace Vitrail.Events;

/// <summary>A hero's calendar of gifts. Times are seconds since 1970.</summary>
public sealed class DailyLoginData
{
    /// <summary>
    /// A clock that is set back by a month gives no gift twice. A last claim that lies further ahead was made on a wrong date, and
    /// would close the calendar until then.
    /// </summary>
    private const long MaxSecondsAhead = 60 * TimeSpan.SecondsPerDay;

    public int timeGenerate;

    /// <summary>0: never.</summary>
    public int lastTimeClaimed;

    /// <summary>Days count from 1.</summary>
    public List<int> dayClaimReward = [];
    public bool hasClaimTodayReward;

    /// <summary>The days that paid their second reward.</summary>
    public List<int> daysOfSecondReward = [];

    /// <summary>When the lobby stops offering the calendar.</summary>
    public int timeToClose;

    [JsonIgnore]
    public int HighestDayClaimedReward => dayClaimReward.DefaultIfEmpty().Max();

    public bool HasClaimedReward(int day) => dayClaimReward.Exists(claimed => claimed >= day);

    public void ClaimReward(int day)
    {
        if (HasClaimedReward(day))
            return;
        dayClaimReward.Add(day);
        hasClaimTodayReward = true;
    }

    public void GenerateNewGift(int time)
    {
        timeGenerate = time;
        dayClaimReward.Clear();
        daysOfSecondReward.Clear();
    }

    public void OnNewDay() => hasClaimTodayReward = false;

    /// <summary>Whether the last claim was on an earlier day of the player.</summary>
    /// <param name="time">Of the server, so that a gift can't be had by turning the device's clock.</param>
    public bool IsCheckLastTimeClaim(int time) =>
        lastTimeClaimed == 0
        || DayClock.Player.DayAt(lastTimeClaimed) < DayClock.Player.DayAt(time)
        || lastTimeClaimed - (long)time > MaxSecondsAhead;

    public void SetLastTimeClaim(int time) => lastTimeClaimed = time;

    public void SetTimeToClose(int time) => timeToClose = time;
}
