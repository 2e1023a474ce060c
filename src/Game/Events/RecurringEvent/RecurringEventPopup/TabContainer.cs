namespace Vitrail.Events;

/// <summary>The content of one tab of the <see cref="RecurringEventPopup"/>; it is the root of the tab's template.</summary>
public abstract class TabContainer(RecurringEventTabType tabType) : View
{
    [Child]
    private readonly Label lb_heading;

    private bool isStale;

    public RecurringEventTabType tabType { get; } = tabType;

    /// <summary>Keeps the red dot on the tab's button even after a click.</summary>
    public virtual bool HasNotice => false;

    /// <summary>Null until the popup has handed it over.</summary>
    protected ShowRecurringEventPopupParameter eventData { get; private set; }

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    public virtual void Show()
    {
        Owner.Active = true;
        FillIfStale();
    }

    public virtual void Hide() => Owner.Active = false;

    public virtual void OnEventPopupHide() { }

    public void InjectParameter(ShowRecurringEventPopupParameter parameter)
    {
        (eventData, isStale) = (parameter, true);
        FillIfStale();
    }

    /// <summary>Runs after each opening and every reply that concerns the tab, as soon as it is visible.</summary>
    protected abstract void Fill();

    /// <summary>In place of a heading of the tab's own.</summary>
    protected void ShowEventName() => lb_heading.Text = LocalizationText.GetString(eventData.eventName);

    private void FillIfStale()
    {
        if (!isStale || !IsActive)
            return;
        isStale = false;
        this.WaitUntilFinshRegister(Fill);
    }
}
