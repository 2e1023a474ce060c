/*
 * Shows a quest's name, progress and rewards, and picks at most one of three buttons: claim, claim
 * for a video, or go to the place of play. Show stores the quest's claim action and path, and the
 * click handlers set up in OnCreated read them at the time of the click. The claim itself is left
 * to the caller's handler.
 */
namespace Vitrail.Events;

/// <summary>One quest of a day, with the one button that fits its state.</summary>
public sealed class EventChallengeQuestView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly Button btnAdClaim;

    [Child]
    private readonly Button btnGo;

    [Child]
    private readonly SceneObject mask;

    [Child]
    private readonly SceneObject maskLock;

    private QuickPathName path;
    private Action? claim;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    [Inject]
    private QuickPathManager QuickPathManager { get; set; }

    public void Show(
        RecurringEventChallengeServerData quest,
        ShowRecurringEventPopupParameter eventData,
        Action<RecurringEventChallengeServerData> onClaim
    )
    {
        claim = () => onClaim(quest);
        path = Utils.AdapterAchievementMetricToQuickPath((MetricName)quest.metricId);
        lbName.Text = quest.name ?? "";
        spProgress.ShowGoal(lbProgress, quest.currentProgress, quest.totalProgress);
        itemViews.ShowRewards(
            RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, quest.itemRewards ?? []),
            Hero,
            ConfigManager
        );

        var isClaimable = RecurringEventUtils.IsClaimable(quest, eventData.currentDay);
        // The event's end hides only btnGo; the claim buttons depend on isClaimable alone.
        var isCounting = TimeUtils.CurrentUtcTimeInSecond() < eventData.endEventAt;
        mask.Active = quest.isClaimed;
        maskLock.Active = eventData.currentDay < quest.day;
        btnClaim.Owner.Active = isClaimable && !quest.watchAdsToClaim;
        btnAdClaim.Owner.Active = isClaimable && quest.watchAdsToClaim;
        // With day 2 running, an unclaimable quest of day 3 is locked and gets no button. Neither
        // does one whose metric has no path to open.
        btnGo.Owner.Active = isCounting && !isClaimable && !quest.isClaimed && !maskLock.Active && path != QuickPathName.None;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnGo.Clicked += () => QuickPathManager.OpenPath(path);
        btnClaim.Clicked += () => claim?.Invoke();
        btnAdClaim.Clicked += ClaimForVideo;
    }

    private void ClaimForVideo()
    {
        // Show may give this row another quest while the video runs. The action is therefore taken
        // now, so that the reward goes to the quest that was clicked.
        var chosen = claim;
        ShowAdsRewardSignal.Dispatch(
            new(
                (isWatched, _) =>
                {
                    if (isWatched)
                        chosen?.Invoke();
                }
            )
        );
    }
}
