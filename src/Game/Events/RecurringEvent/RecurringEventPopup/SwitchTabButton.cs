/*
 * Ties one tab button to a TabContainer. Show stores the container, and the button's name, text,
 * icon and red dot all follow from it through TabType. Hide drops the container, so TabType falls
 * back to NONE and IsNotify answers false.
 */
namespace Vitrail.Events;

/// <summary>The button of one tab, with its red dot.</summary>
public sealed class SwitchTabButton : AbsIconNotify
{
    [Child]
    private readonly Label label;

    [Child("sp_icon")]
    private readonly Sprite icon;

    private TabContainer? tab;

    public RecurringEventTabType TabType => tab?.tabType ?? RecurringEventTabType.NONE;

    protected override float delay => 0.2f;

    public void Show(TabContainer container)
    {
        // Must come first: TabType reads the stored container, and the lines below would otherwise
        // use the former tab or NONE.
        tab = container;
        Owner.Name = $"tab_{TabType}";
        Owner.Active = true;
        // The enum member's name is the localization key, so SPIN looks up "SPIN".
        label.Text = LocalizationText.GetString($"{TabType}");
        icon.SpriteName = IconOf(TabType);
    }

    public void Hide() => (tab, Owner.Active) = (null, false);

    public void SetHighlight(bool isOn)
    {
        Get<Toggle>()!.Start(isOn);
        CheckIconNotify();
    }

    /// <summary>
    /// HasNotice holds the dot on regardless of the shared notify state, which is false for a tab
    /// that was never set.
    /// </summary>
    protected override bool IsNotify() => tab != null && (tab.HasNotice || RecurringEventUtils.IsNotifyTab(TabType));

    private static string IconOf(RecurringEventTabType type) =>
        type switch
        {
            RecurringEventTabType.CHALLENGES => "swords",
            RecurringEventTabType.PROGRESS_CHALLENGE or RecurringEventTabType.CHECK_IN => "calendar",
            RecurringEventTabType.SPIN => "oculus",
            RecurringEventTabType.SHOP or RecurringEventTabType.SALE_OFF => "shop",
            RecurringEventTabType.BUNDLE => "gift",
            _ => "star",
        };
}
