/*
 * Fills the overview tab from eventData and leads on to the leaderboards. Fill sets the texts,
 * banner, timer and featured items, while the button dispatches a request that fetches the boards
 * before their popup opens. The red dot and that request both read WaitingRewards.
 */
namespace Vitrail.Events;

/// <summary>Presents the event and its best prizes, and leads to its leaderboards.</summary>
public sealed class OverviewTabContainer() : TabContainer(RecurringEventTabType.OVERVIEW)
{
    [Child]
    private readonly Label lb_Name;

    [Child]
    private readonly Label lb_event_detail;

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly TextureWidget bannerTexture;

    [Child]
    private readonly Button btnLeaderboard;

    [Child]
    private readonly SceneObject notifyLeaderboard;

    [Child]
    private readonly List<ItemView> featuringReward;

    [Inject]
    private RecurringEventPullLeaderboardSignal RecurringEventPullLeaderboardSignal { get; set; }

    /// <summary>
    /// Builds a new list at each read, daily prizes first, so the popup can clear the one it was
    /// given without touching the event data. Two daily prizes and one event prize make three.
    /// </summary>
    private List<RecurringEventRewardData> WaitingRewards => [.. eventData.listDailyReward, .. eventData.listEventReward];

    protected override void OnCreated()
    {
        base.OnCreated();
        btnLeaderboard.Clicked += ClickButtonShowLeaderboard;
    }

    protected override void Fill()
    {
        lb_Name.Text = LocalizationText.GetString(eventData.eventName);
        lb_event_detail.Text = LocalizationText.GetString(eventData.details);
        bannerTexture.Picture = RecurringEventUtils.LoadTexture(eventData.banner);
        timer.Show(eventData.exchangeRewardDate);
        // Hides the whole button, and the red dot with it, because the dot is the button's child.
        btnLeaderboard.Owner.Active = eventData.toggleLeaderboard;
        notifyLeaderboard.Active = WaitingRewards.Count > 0;
        featuringReward.ShowRewards(
            RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, eventData.featuredRewards),
            Hero,
            ConfigManager
        );
        featuringReward.ForEach(view => view.DisableTextQuantity());
    }

    /// <summary>
    /// One request covers both boards, from page 1 and with as many rows as the popup draws. The
    /// reward bands are copied into lists of their own.
    /// </summary>
    private void ClickButtonShowLeaderboard() =>
        RecurringEventPullLeaderboardSignal.Dispatch(
            new(
                eventData.eventId,
                RecurringEventLeaderboardPopup.MAX_LEADERBOARD_ROW,
                page: 1,
                RecurringEventAPI.All,
                WaitingRewards,
                [.. eventData.dailyLeaderboardRewardConfig],
                [.. eventData.totalLeaderboardRewardConfig]
            )
        );
}
