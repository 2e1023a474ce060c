namespace Vitrail.Events;

/// <summary>The content of one tab of the <see cref="RecurringEventPopup"/>; it is the root of the tab's template.</summary>
public abstract class TabContainer(RecurringEventTabType tabType) : View
{
    public RecurringEventTabType tabType { get; } = tabType;

    /// <summary>Keeps the red dot on the tab's button even after a click.</summary>
    public virtual bool HasNotice => false;

    /// <summary>Null until the first <see cref="Fill"/>.</summary>
    protected ShowRecurringEventPopupParameter eventData { get; private set; }

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    public virtual void Show() => Owner.Active = true;

    public virtual void Hide() => Owner.Active = false;

    public virtual void OnEventPopupHide() { }

    public void InjectParameter(ShowRecurringEventPopupParameter parameter)
    {
        eventData = parameter;
        Fill();
    }

    /// <summary>Runs at each opening and after every reply that concerns the tab, also while it is hidden.</summary>
    protected abstract void Fill();
}
