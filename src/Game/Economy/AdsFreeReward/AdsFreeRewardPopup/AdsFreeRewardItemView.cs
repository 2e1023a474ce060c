/*
 * Shows a step's reward with a video button, a free button or a countdown. Show sets the step, on
 * which the rest depends, and Refresh then runs on each frame, reading the hero's log anew. A
 * claim is only signalled from here; the view changes once the log does.
 */
namespace Vitrail.Economy;

/// <summary>One step of the board. It draws the step's next reward when the wait is over.</summary>
public sealed class AdsFreeRewardItemView : View
{
    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lb_itemDesc;

    [Child]
    private readonly Label lb_tier;

    [Child]
    private readonly Label lb_timer;

    [Child]
    private readonly Button btn_ads;

    [Child]
    private readonly Button btn_free;

    [Child]
    private readonly SceneObject wg_claimed;

    private IAAConfig.FreeRewardsAdConfig step;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private GetFreeRewardsFromWatchingAdsSignal GetFreeRewardsFromWatchingAdsSignal { get; set; }

    public SceneObject FreeButton => btn_free.Owner;

    /// <summary>
    /// The log is keyed by the step's number as text and must exist before Show is called.
    /// </summary>
    private LogIaa StepLog => Hero.iaaData.GetLogIaa($"{step.Step}")!;

    public void Show(IAAConfig.FreeRewardsAdConfig shown)
    {
        step = shown;
        ShowReward();
        Refresh();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_ads.Clicked += ClaimFreeReward;
        btn_free.Clicked += ClaimFreeReward;
    }

    protected override void OnFrame() => Refresh();

    private void Refresh()
    {
        var secondsLeft = IaaUtils.SecondsUntilDue(step, Hero);
        // Both conditions matter: an unclaimed step keeps its reward however long it waits, and a
        // claimed one gets a new reward only once the wait is below 0, so 0 is still shown on the
        // timer.
        if (secondsLeft < 0 && StepLog.hasClaimed)
        {
            IaaUtils.GenerateSingleIaaReward(ConfigManager, Hero, step.Step);
            ShowReward();
        }
        // Read after the possible new draw, so that the same frame shows its outcome. Exactly one
        // of the claimed sign, the video button and the free button is active.
        var isClaimed = wg_claimed.Active = StepLog.hasClaimed;
        var needsVideo = IaaUtils.NeedsVideo(step, Hero);
        btn_ads.Owner.Active = !isClaimed && needsVideo;
        btn_free.Owner.Active = !isClaimed && !needsVideo;
        if (isClaimed)
            lb_timer.Text = TimeUtils.TimeToStringHms(secondsLeft);
    }

    private void ShowReward()
    {
        var reward = IaaUtils.GetReward(ConfigManager, StepLog.currentRewardId);
        itemView.ShowWithTooltip(reward, Hero, ConfigManager);
        lb_itemDesc.Text = reward.NameText(Hero.CharacterId(), ConfigManager);
        TierRateView.ShowTier(lb_tier, ConfigManager.GetConfig<IAAConfig>().GetTierOfRewardId(StepLog.currentRewardId));
    }

    /// <summary>
    /// Both buttons end here and send only the step's number.
    /// </summary>
    private void ClaimFreeReward() => GetFreeRewardsFromWatchingAdsSignal.Dispatch(step.Step);
}
