/*
 * Hosts three tabs, of which only the change log is drawn here. For the other two, ShowTab
 * dispatches a signal, and the popup that appears has to be passed to AddPopup so that
 * HideTabContent can find it. A change of tab hides the old content before it shows the new. Hide
 * does the same clean-up and may then open the subscription popup.
 */
namespace Vitrail.Online;

/// <summary>The tabs above the news, the daily gift and the change log. The first two are popups of their own.</summary>
public sealed class NewsEventPopup : AbsPopup<ShowNewsEventPopupParameter>
{
    [Child]
    private readonly List<Toggle> tabs;

    [Child]
    private readonly SceneObject changeLog;

    [Child]
    private readonly Label lb_version;

    [Child]
    private readonly Button btn_back;

    /// <summary>
    /// As a set it keeps a popup once, however often it is added. Popups that are gone stay in it
    /// and are skipped by the IsAlive check.
    /// </summary>
    private readonly HashSet<AbsPopup> listPopup = [];

    [Inject]
    private ShowNewsPopupSignal ShowNewsPopupSignal { get; set; }

    [Inject]
    private ShowDailyLoginPopupSignal ShowDailyLoginPopupSignal { get; set; }

    [Inject]
    private ShowSubscriptionPopupSignal ShowSubscriptionPopupSignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>The popup is hidden with its tab.</summary>
    public void AddPopup(AbsPopup popup) => listPopup.Add(popup);

    public override void Hide()
    {
        HideTabContent();
        base.Hide();
        // A preference that was never stored reads as true, so the subscription popup opens only
        // after false has been stored. Without a linked account the preference is left as it is,
        // and the popup can still come at a later close.
        if (PlayerPrefsX.GetBool(PlayerPrefsX.HAS_DAILY_SUBSCRIPTION_POPUP, true) || !LoginUtils.IsLinked())
            return;
        ShowSubscriptionPopupSignal.Dispatch();
        PlayerPrefsX.SetBool(PlayerPrefsX.HAS_DAILY_SUBSCRIPTION_POPUP, true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_back.Clicked += () => BackPopup();
        // Each pass has its own index, so each handler keeps the number of its tab.
        foreach (var (index, tab) in tabs.Index())
            tab.Get<Button>()!.Clicked += () => ShowTab((ResourceNewsEventTabType)index);
    }

    protected override void OnShowPopup(ShowNewsEventPopupParameter parameter)
    {
        lb_version.Text =
            $"{LocalizationText.GetString("CHANGELOG_TITLE")} - {LocalizationText.GetString("VERSION")}: {Application.Version}";
        // Setting Value only marks the tab. The content hangs on the button's click, so it is
        // shown by a call of its own.
        tabs[(int)parameter.TabType].Value = true;
        ShowTab(parameter.TabType);
    }

    private void ShowTab(ResourceNewsEventTabType tab)
    {
        HideTabContent();
        if (tab == ResourceNewsEventTabType.News)
            ShowNewsPopupSignal.Dispatch(new(() => { }));
        else if (tab == ResourceNewsEventTabType.DailyLogin)
            ShowDailyLoginPopupSignal.Dispatch(new(() => { }));
        else
            changeLog.Active = true;
    }

    private void HideTabContent()
    {
        // The set is being enumerated here, so a popup's Hide must not add a new popup to it, or
        // the loop throws.
        foreach (var popup in listPopup.Where(popup => popup.IsAlive && popup.IsActive))
            popup.Hide();
        changeLog.Active = false;
    }
}
