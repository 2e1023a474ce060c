/*
 * Keeps one of two pages visible, the calendar or the events, with its tab set to match. Show
 * picks the first page from the claim state and the tab buttons switch later, all through
 * ShowPage.
 */
namespace Vitrail.Events;

/// <summary>Switches between the calendar and the list of events.</summary>
public sealed class DailyLoginMenuTabView : View
{
    [Child]
    private readonly Toggle tab_dailyReward;

    [Child]
    private readonly Toggle tab_events;

    [Child]
    private readonly SceneObject dailyRewardContainer;

    [Child]
    private readonly DailyEventContainer eventContainer;

    [Inject]
    private MainCharacterData Hero { get; set; }

    /// <summary>Opens on the events once today's gift is claimed.</summary>
    public void Show()
    {
        Owner.Active = true;
        this.WaitUntilFinshRegister(() => ShowPage(isEvents: Hero.dailyLoginData2.hasClaimTodayReward));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        tab_dailyReward.Get<Button>()!.Clicked += () => ShowPage(isEvents: false);
        tab_events.Get<Button>()!.Clicked += () => ShowPage(isEvents: true);
    }

    private void ShowPage(bool isEvents)
    {
        // A failed refresh may call back after the view is gone.
        if (!IsAlive)
            return;
        (isEvents ? tab_events : tab_dailyReward).Value = true;
        (dailyRewardContainer.Active, eventContainer.Owner.Active) = (!isEvents, isEvents);
        // The events are refreshed at each opening. A failure returns to the calendar, which
        // requests nothing, so this cannot loop.
        if (isEvents)
            eventContainer.WaitUntilFinshRegister(() => eventContainer.Refresh(onFailure: () => ShowPage(isEvents: false)));
    }
}
