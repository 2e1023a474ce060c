namespace Vitrail.Events;

/// <summary>Claims the gift of a day, counted from 1; the flag doubles it.</summary>
public sealed class ClaimRewardSignal : Signal<int, bool>;

/// <summary>A daily gift was claimed. Dispatched before and after its reward popup.</summary>
public sealed class OnClaimRewardSignal : Signal;

/// <summary>Ignores any day but the next one, and a second claim on one day.</summary>
public sealed class ClaimRewardCmd : HeroCmd
{
    [Inject]
    private int Day { get; set; }

    [Inject]
    private bool X2 { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnClaimRewardSignal OnClaimRewardSignal { get; set; }

    public override void Execute()
    {
        var calendar = Hero.dailyLoginData2;
        if (
            calendar.hasClaimTodayReward
            || Day != calendar.HighestDayClaimedReward + 1
            || DailyLoginUtils.HasClaimedAllReward(Hero, ConfigManager)
        )
            return;
        var gift = DailyLoginUtils.Gifts(ConfigManager)[Day - 1];
        var reward = DailyLoginUtils.RewardOf(gift, Hero, UserData, ConfigManager, times: X2 ? 2 : 1);
        if (DailyLoginUtils.IsFirstRewardOwned(gift, Hero, UserData, ConfigManager))
            calendar.daysOfSecondReward.Add(Day);
        calendar.ClaimReward(Day);
        OnClaimRewardSignal.Dispatch();
        AddRewardFromItemInfoSignal.Dispatch(
            new(reward, OnClaimRewardSignal.Dispatch, showPopup: true, X2 ? AddReason.AdsDailyLogin : AddReason.DailyLogin)
        );
        if (DailyLoginUtils.HasClaimedAllReward(Hero, ConfigManager) && !DailyLoginUtils.IsCanGenerateNewDailyLogin(ConfigManager))
            calendar.SetTimeToClose(TimeUtils.CurrentTimeInSecond() + DailyLoginUtils.TIME_TO_CLOSE_AFTER_CLAIMED_ALL_REWARD);
        Metrics.Event.ClaimDailyReward(Hero, ConfigManager, Day);
    }
}
