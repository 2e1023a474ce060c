/*
 * Claims the reward of one step of the board. Execute turns away a step already claimed, then lets
 * the step's currency decide whether SuccessAddReward runs at once or from the callback of a
 * video. SuccessAddReward marks the step's log, adds a point to the board, hands out the reward,
 * saves and then announces the claim. When the point completes a level, the due milestone is
 * granted either directly or once the level-up popup closes.
 */
namespace Vitrail.Economy;

/// <summary>Claims the reward of a step, after a video if the step asks for one.</summary>
public sealed class GetFreeRewardsFromWatchingAdsSignal : Signal<int>;

public sealed class OnClaimFreeAdRewardSuccessSignal : Signal;

public sealed class GetFreeRewarsFromWatchingAdsCmd : Command
{
    [Inject]
    private int currentStep { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnClaimFreeAdRewardSuccessSignal OnClaimFreeAdRewardSuccessSignal { get; set; }

    [Inject]
    private ShowAdsFreeRewardLevelUpPopupSignal ShowAdsFreeRewardLevelUpPopupSignal { get; set; }

    [Inject]
    private AddMilestoneRewardSignal AddMilestoneRewardSignal { get; set; }

    /// <summary>
    /// Looked up anew at each use. The step must have a log already, which
    /// IaaUtils.GenerateIaaRewardDatas sees to before the board opens.
    /// </summary>
    private LogIaa StepLog => Hero.iaaData.GetLogIaa($"{currentStep}")!;

    public override void Execute()
    {
        if (StepLog.hasClaimed)
            return;
        // A step with a currency other than Free or Ads grants nothing.
        var currency = ConfigManager.GetConfig<IAAConfig>().GetConfigAtStep(currentStep)!.Currency;
        if (currency == ResourcesType.Free)
            SuccessAddReward();
        else if (currency == ResourcesType.Ads)
            WatchVideoSignal.Dispatch(new(AdRewardReason.FreeRewardsDailyNewIAA, OnVideoWatched));
    }

    private void OnVideoWatched()
    {
        SuccessAddReward();
        DLog.Log("Watch ad success to get free rewards daily!");
    }

    /// <summary>
    /// Stores the time of the claim, from which IaaUtils.SecondsUntilDue counts the step's
    /// interval.
    /// </summary>
    private void SuccessAddReward()
    {
        var reward = IaaUtils.GetReward(ConfigManager, StepLog.currentRewardId);
        (StepLog.lastTimeClaimed, StepLog.hasClaimed) = (TimeUtils.CurrentTimeInSecond(), true);
        var completesLevel = IaaUtils.AddPoint(ConfigManager, Hero);
        var isLastLevel = IaaUtils.IsMaxLevel(ConfigManager, Hero);
        Action finish = completesLevel && !isLastLevel ? ShowNextLevel : () => { };
        AddRewardFromItemInfoSignal.Dispatch(new(reward, finish, showPopup: true, AddReason.AdsFreeRewards));
        if (completesLevel && isLastLevel)
            AddMilestoneRewardSignal.Dispatch();
        SaveAndLoadController.SaveFrame();
        // Comes last, so that listeners find the claim and the point already in the hero's data.
        OnClaimFreeAdRewardSuccessSignal.Dispatch();
    }

    /// <summary>
    /// The milestone is dispatched as the popup's close action; until then its id stays in
    /// dueMilestoneIds.
    /// </summary>
    private void ShowNextLevel() => ShowAdsFreeRewardLevelUpPopupSignal.Dispatch(new(AddMilestoneRewardSignal.Dispatch));
}
