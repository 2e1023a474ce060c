/*
 * Shows one day of the week at a time from eventParameter, the popup's single copy of the
 * progress. OnShowPopup stores it, starts the countdown and opens the latest open day. After that
 * a chosen day changes currentDay, a claim or purchase changes the marks in eventParameter, and
 * Refresh redraws the parts from both. LeadToClaim has to follow Refresh, because the FirstClaim
 * it reads comes from the containers that Refresh fills.
 */
namespace Vitrail.Events;

/// <summary>The first week: the quests and deals of each day, and the chests that their points open.</summary>
public sealed class Event7DayPopup : AbsPopup<ShowEvent7DayPopupParameter>
{
    private readonly List<Event7DayButton> buttons = [];

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly SceneObject tbDay;

    [Child]
    private readonly Countdown timer;

    [Child]
    private readonly Event7DayMenuTabView menu;

    [Child]
    private readonly Event7DayQuestContainer questContainer;

    [Child]
    private readonly Event7DayDealContainer dealContainer;

    [Child]
    private readonly Event7DayTreasureContainer treasureContainer;

    [Child]
    private readonly Event7DayBigRewardContainer rewardContainer;

    private ShowEvent7DayPopupParameter eventParameter = new();
    private int currentDay;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowEvent7DayPopupSignal ShowEvent7DayPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override bool CheckInternet => true;

    public void ShowDay(int day)
    {
        currentDay = day;
        Refresh();
        questContainer.ScrollToTop();
        LeadToClaim();
    }

    public void ClaimQuest(Event7DayConfig.EventData quest)
    {
        // The mark adds the quest's points before the redraw, so Refresh can move the quest behind
        // the open ones and light a chest that the points have just reached.
        eventParameter.MarkQuest(quest.Day, quest.QuestId);
        Refresh();
        LeadToClaim();
    }

    public void ClaimTreasure(int points)
    {
        eventParameter.MarkChest(points);
        Refresh();
    }

    public void BuyBundle(Event7DayConfig.EventDailyDeal deal)
    {
        // A deal also brings points, its ExpBonus, so the chests are redrawn along with the deals.
        eventParameter.MarkDeal(deal);
        Refresh();
    }

    /// <summary>The day opens its quests and deals.</summary>
    public override void OnNewDay()
    {
        // The new parameter has HasInit false, which makes the command fetch the progress again
        // instead of reusing a copy from yesterday. The empty callback drops a reply that comes
        // after the time-out.
        if (IsTopmost && timer.SecondsLeft > 0)
            ShowEvent7DayPopupSignal.Dispatch(new(), _ => { });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.DisableBlood();
        resourceBar.AddListenerWhenBack(Leave);
    }

    protected override void OnShowPopup(ShowEvent7DayPopupParameter parameter)
    {
        eventParameter = parameter;
        timer.Start(parameter.ProgressServer.endedAt - TimeUtils.CurrentUtcTimeInSecond(), Hide);
        menu.ShowPage(isDeals: false);
        // TotalLoginDays is capped at the length of the event, so a hero with 9 login days lands
        // on day 7.
        ShowDay(parameter.TotalLoginDays);
    }

    private void LeadToClaim()
    {
        // Quests go before chests, and without either the focus stays where it is.
        if ((questContainer.FirstClaim ?? treasureContainer.FirstClaim) is { } claim)
            Focus.Enter(claim);
    }

    private void Leave()
    {
        BackPopup();
        Metrics.Event.ClickEventTab(Hero, ConfigManager);
    }

    private void Refresh()
    {
        buttons.Fill(
            tbDay,
            AssetPaths.EVENT_7_DAY_BUTTON,
            Enumerable.Range(1, Event7DayUtils.TOTAL_DAY_OF_EVENT),
            (button, day) =>
                button.Show(
                    day,
                    day <= eventParameter.TotalLoginDays,
                    day == currentDay,
                    eventParameter.GetAllQuestByDay(day, ConfigManager)
                )
        );
        questContainer.Show(eventParameter.GetAllQuestByDay(currentDay, ConfigManager));
        dealContainer.Show(ConfigManager.GetConfig<Event7DayConfig>().GetEventDeals(currentDay), eventParameter.BundlesPurchased);
        treasureContainer.Show(eventParameter);
        rewardContainer.Show(eventParameter);
        // Has to come after the buttons are filled, since HasNotice is read from them.
        StaticDataRunTime.Event7DayCanClaim = buttons.Exists(button => button.HasNotice);
    }
}
