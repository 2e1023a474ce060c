/*
 * Runs the tab menu of the event screen and decides which tab is visible. OnShow deals the event's
 * tabs out to a fixed set of buttons and picks the first tab; clicks and outside requests then all
 * go through OnSwitchTab. That method hides the other tabs, remembers the choice for the hero and
 * raises Switched, which the popup uses to change its background.
 * RecurringEventUtils.LastSelectedEventId must already name the event when OnShow runs.
 */
namespace Vitrail.Events;

/// <summary>The buttons of an event's tabs. Button i stands for the i-th visible tab.</summary>
public sealed class RecurringEventMenuTabView : View
{
    [Child]
    private readonly List<SwitchTabButton> listTabButton;

    private List<TabContainer> listTabContainer = [];

    public event Action<RecurringEventTabType>? Switched;

    [Inject]
    private MainCharacterData Hero { get; set; }

    /// <summary>Opens the tab that the hero saw last; a paid event always opens on its first.</summary>
    public void OnShow(List<TabContainer> tabContainers, bool isPaidEvent, bool isShowTabContainer)
    {
        listTabContainer = tabContainers;
        listTabButton.ForEach(button => button.Hide());
        // Zip stops at the shorter list: with 5 tabs, buttons 6 to 8 stay hidden from the line
        // above, and a ninth tab would get no button.
        foreach (var (button, tab) in listTabButton.Zip(tabContainers))
            button.Show(tab);
        Owner.Active = isShowTabContainer;

        var first = RecurringEventUtils.GetLastTabEventShowing(RecurringEventUtils.LastSelectedEventId, Hero);
        if (first == RecurringEventTabType.NONE || isPaidEvent)
            first = tabContainers.FirstOrDefault()?.tabType ?? RecurringEventTabType.NONE;
        // Opening a tab counts as seeing it, so its notice is cleared, just as on a click.
        RecurringEventUtils.SetNotifyTab(first, false);
        OnSwitchTab(first);
    }

    public void OnSwitchTab(RecurringEventTabType type)
    {
        foreach (var button in listTabButton)
            button.SetHighlight(button.TabType == type);
        foreach (var tab in listTabContainer.Where(tab => tab.tabType != type))
            tab.Hide();
        // With NONE, as for an event without tabs, everything stays hidden, nothing is remembered
        // and Switched isn't raised.
        if (listTabContainer.Find(tab => tab.tabType == type) is not { } shown)
            return;
        RecurringEventUtils.SetLastTabEventShowing(RecurringEventUtils.LastSelectedEventId, Hero, type);
        // Focus moves only while the menu is visible; OnShow may have switched it off.
        if (Owner.Active && listTabButton.Find(button => button.TabType == type) is { } chosen)
            Focus.Enter(chosen.Owner);
        shown.Show();
        Switched?.Invoke(type);
    }

    public void OnDisableEventPopup()
    {
        foreach (var tab in listTabContainer)
        {
            tab.Hide();
            tab.OnEventPopupHide();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The type is read at the click, not here, because OnShow gives the same button another
        // tab for each event.
        foreach (var button in listTabButton)
            button.Get<Button>()!.Clicked += () => OnTabBtnClick(button.TabType);
    }

    private void OnTabBtnClick(RecurringEventTabType tab)
    {
        // A click on the shop opens its items, while RecurringEventPopup.OnSwitchEventTab opens
        // its bundles. The context must be set before the tab is shown.
        if (tab == RecurringEventTabType.SHOP)
            RecurringEventUtils.shopOpenContext = SHOP_OPEN_TYPE.SHOP_ITEM;
        RecurringEventUtils.SetNotifyTab(tab, false);
        OnSwitchTab(tab);
    }
}
