/*
 * Shows one day of the event as open or locked, selected, finished or with something to claim.
 * Show sets the lamps from its arguments, and Click later relies on them: an open day is announced
 * through OnEvent7DayShowDaySignal, a locked one explains itself in a tooltip.
 */
namespace Vitrail.Events;

public sealed class OnEvent7DayShowDaySignal : Signal<int>;

/// <summary>The button of one day. Its lamp is lit once the day is open.</summary>
public sealed class Event7DayButton : View
{
    [Child]
    private readonly Label lbDay;

    [Child]
    private readonly SceneObject highlight;

    [Child]
    private readonly SceneObject active;

    [Child]
    private readonly SceneObject deactivate;

    [Child]
    private readonly SceneObject claimAll;

    [Child]
    private readonly SceneObject notify;

    private int day;

    [Inject]
    private OnEvent7DayShowDaySignal OnEvent7DayShowDaySignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// Reads the lamp last set by Show, so it is only as fresh as that call.
    /// </summary>
    public bool HasNotice => notify.Active;

    public void Show(int number, bool isOpen, bool isSelected, List<Event7DayQuestServer> quests)
    {
        day = number;
        Owner.Name = $"day_{day}";
        lbDay.Text = string.Format(LocalizationText.GetString("DAILY_LOGIN_DAY"), day);
        (active.Active, deactivate.Active, highlight.Active) = (isOpen, !isOpen, isSelected);
        // An empty list also counts as all claimed.
        claimAll.Active = quests.TrueForAll(quest => quest.isClaimed);
        // A locked day gives no notice, even if a quest of it could be claimed.
        notify.Active = isOpen && quests.Exists(quest => quest.IsClaimable());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += Click;
    }

    private void Click()
    {
        if (active.Active)
            OnEvent7DayShowDaySignal.Dispatch(day);
        else
            ShowTooltipPopupSignal.Dispatch(new(string.Format(LocalizationText.GetString("7_DAY_EVENT_LOCKED"), day)));
    }
}
