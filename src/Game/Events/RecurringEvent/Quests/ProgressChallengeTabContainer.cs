/*
 * Fills the tab from eventData and handles its claims. Fill sets up the chests and the point bar,
 * then ShowChallenge lists the selected day's quests and ShowDays updates the day buttons. Claims
 * from rows and chests both go through Claim as a server order. The reply changes eventData first,
 * and Refresh then announces the new balances with ClaimChallengeSuccessSignal.
 */
namespace Vitrail.Events;

/// <summary>The quests of the event's days, and the chests that their points open.</summary>
public sealed class ProgressChallengeTabContainer() : TabContainer(RecurringEventTabType.PROGRESS_CHALLENGE)
{
    private readonly List<EventChallengeQuestView> allQuestViews = [];

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly Label lbEventTimer;

    [Child]
    private readonly SceneObject dayContainer;

    [Child("days")]
    private readonly List<EventChallengeTabButton> weeks;

    [Child]
    private readonly ProgressBar dayBarUI;

    [Child]
    private readonly ScrollView questScroll;

    [Child]
    private readonly SceneObject questTable;

    [Child]
    private readonly ChallengePointBar pointBar;

    [Child]
    private readonly RecurringEventCostumePreview previewReward;

    /// <summary>
    /// Counts from 1, while weeks and startTimeOfDays are indexed by day - 1. A refill keeps the
    /// selection; Show goes back to day 1.
    /// </summary>
    private int daySelected = 1;

    public override bool HasNotice => eventData.listChallenge.Any(IsClaimable);

    [Inject]
    private ClaimChallengeSuccessSignal ClaimChallengeSuccessSignal { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    private int Points => eventData.userEventProgress.totalChallengePoint;

    public override void Show()
    {
        base.Show();
        OpenDay(1);
        // Comes after the bar has been given its target, so that the opened tab shows the points
        // at once instead of sliding there.
        pointBar.SkipSlide();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Each pass has its own index, so every handler keeps its own day.
        foreach (var (index, button) in weeks.Index())
            button.Get<Button>()!.Clicked += () => OpenDay(index + 1);
    }

    protected override void Fill()
    {
        timer.Show(eventData.endEventAt);
        dayContainer.Active = eventData.challengeUnlockProgressToggle;
        // The bar runs between the first and last button, hence the - 1: 4 of 7 days give 3 / 6,
        // half the bar.
        dayBarUI.Value = (eventData.startTimeOfDays.Length - 1) / (weeks.Count - 1f);
        // The chest views read this flag, so it must be set before pointBar.Show.
        foreach (var chest in eventData.challengeChests)
            chest.isClaimable = IsClaimable(chest);
        pointBar.Show(eventData.challengeChests, Points, eventData.challengePointIcon, ClaimChest);
        previewReward.Show(eventData);
        ShowChallenge();
    }

    private bool IsClaimable(RecurringEventChallengeServerData quest) => RecurringEventUtils.IsClaimable(quest, eventData.currentDay);

    /// <summary>
    /// Exactly the required points are enough.
    /// </summary>
    private bool IsClaimable(RecurringEventChestItemData chest) => !chest.isClaimed && Points >= chest.requireToClaim;

    private void OpenDay(int day)
    {
        daySelected = day;
        ShowChallenge();
        questScroll.ResetPosition();
    }

    /// <summary>What can be claimed comes first, those for a video after the others; claimed quests come last.</summary>
    private void ShowChallenge()
    {
        // False sorts before true, and quests that tie keep their order in listChallenge.
        var quests = eventData
            .listChallenge.Where(quest => quest.day == daySelected)
            .OrderBy(quest => quest.isClaimed)
            .ThenBy(quest => quest.currentProgress < quest.totalProgress)
            .ThenBy(quest => IsClaimable(quest) && quest.watchAdsToClaim);
        allQuestViews.Fill(
            questTable,
            AssetPaths.EVENT_CHALLENGE_QUEST_VIEW,
            quests,
            (row, quest) => row.Show(quest, eventData, ClaimQuest)
        );
        ShowDays();
    }

    private void ShowDays()
    {
        for (var day = 1; day <= weeks.Count; day++)
        {
            var hasNotice = eventData.listChallenge.Any(quest => quest.day == day && IsClaimable(quest));
            weeks[day - 1].Owner.Active = day <= eventData.startTimeOfDays.Length;
            weeks[day - 1].Show(day, isOpen: day <= eventData.currentDay, isSelected: day == daySelected, hasNotice);
        }
        // A day without a start time yields 0 here, so wait is negative and no countdown appears.
        // The text is worked out anew on each fill or choice of a day, and doesn't tick by itself.
        var wait = eventData.startTimeOfDays.ElementAtOrDefault(daySelected - 1) - TimeUtils.CurrentServerTimeInSeconds();
        lbEventTimer.Text =
            daySelected > eventData.currentDay && wait >= 1
                ? string.Format(LocalizationText.GetString("NEXT_CHALLENGE_OPEN"), TimeUtils.TimeToDayFormat(wait))
                : "";
    }

    private void ClaimQuest(RecurringEventChallengeServerData quest)
    {
        var order = RecurringEventAPI.ClaimChallenge(eventData.eventId, quest.questId, quest.currentProgress) with { source = quest.name };
        Claim<ClaimedQuestData>(
            order,
            quest.itemRewards ?? [],
            reply =>
            {
                // Looked up by id, as the list may hold other objects by the time the reply
                // arrives; a quest no longer in it is skipped.
                Array.Find(eventData.listChallenge, each => each.questId == quest.questId)?.isClaimed = true;
                Refresh(reply.userData);
            }
        );
    }

    private void ClaimChest(RecurringEventChestItemData chest) =>
        Claim<ChallengeChest>(
            RecurringEventAPI.ClaimChallengeChest(eventData.eventId, chest.chestId),
            chest.items,
            reply =>
            {
                // Must precede Refresh and SendMetrics, which work with the chests of the reply.
                eventData.challengeChests = reply.challengeChests;
                Refresh(reply.userData);
                // Also runs when Refresh ignores a late reply, because the chest has been claimed
                // all the same.
                SendMetrics(chest);
            }
        );

    private void Claim<T>(ServerOrder order, RecurringEventRewardData[] goods, Action<T> onBooked)
        where T : class
    {
        // These are copies with the event's icons, so the rewards in eventData stay unchanged.
        var shown = Hero.GetRecurringEventLocalData().WithEventIcons(eventData.eventId, goods);
        (order with { goods = shown, reason = AddReason.EventChallenge }).Place(onBooked);
    }

    /// <summary>By the time of a late reply another event may be open.</summary>
    private void Refresh(RecurringEventProgressServer progress)
    {
        if (IsAlive && RecurringEventUtils.LastSelectedEventId == eventData.eventId)
            ClaimChallengeSuccessSignal.Dispatch(progress);
    }

    /// <summary>
    /// Names the chest by its threshold, so one of 50 points ends in _50. The last chest's
    /// threshold is sent as well, which needs at least one chest in eventData.
    /// </summary>
    private void SendMetrics(RecurringEventChestItemData chest) =>
        Metrics.Resource.SendChallengePointOut(
            Hero,
            ConfigManager,
            $"{RecurringEventUtils.CHEST_REWARD}_{chest.requireToClaim}",
            eventData.challengeChests.Length,
            chest.requireToClaim,
            eventData.challengeChests[^1].requireToClaim,
            eventData.eventId,
            RecurringEventUtils.GetEventNameToSendMetric(eventData.eventName, eventData.startEventAt)
        );
}
