/*
 * Runs the tabbed settings popup. The lists wg_tab and panels run in parallel, so a tab's position
 * decides its panel. A toggle reports to OnTabChanged, which lets OnSelectTab show the matching
 * panel and hide the others. Each opening refreshes the version labels and the optional buttons,
 * then returns to the first tab.
 */
namespace Vitrail.Lobby;

/// <summary>The full settings: a strip of tabs and one panel for each.</summary>
public sealed class SettingPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_Credit;

    [Child]
    private readonly Button btn_devTool;

    [Child]
    private readonly Label lb_version;

    [Child]
    private readonly Label lb_dBversion;

    [Child]
    private readonly Label lb_configVersion;

    [Child]
    private readonly List<Toggle> wg_tab;

    [Child]
    private readonly List<AbsTabDetailInfo> panels;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private ShowCreditPopupSignal ShowCreditPopupSignal { get; set; }

    [Inject]
    private ShowDevToolPopupSignal ShowDevToolPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        lb_dBversion.Text = LoginUtils.GetDBVersionProvider();
        btn_Credit.Clicked += () => ShowCreditPopupSignal.Dispatch(new());
        btn_devTool.Clicked += OpenDevTool;
        foreach (var tab in wg_tab)
            tab.Changed += isOn => OnTabChanged(tab, isOn);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        lb_version.Text = $"{LocalizationText.VERSION}: {Application.Version}";
        // With version 1.4, pack 3 and feature unlock 7, the value reads 1.4.0-P_3-F_7.
        lb_configVersion.Text =
            $"{LocalizationText.CONFIG_VERSION}: {Application.Version}.0-P_{UserData.packConfigVersion}-F_{UserData.featureUnlockConfigVersion}";
        btn_devTool.Owner.Active = DeveloperMode.IsOn;
        // Only the tab's object is switched off. Its entry stays in wg_tab, so the pairing with
        // panels is kept.
        Owner.FindDeepChild(SettingPopupTemplate.TabName(SettingPopupTabType.GiftCode))!.Active =
            Scenes.ActiveName != nameof(SceneName.Title) && RemoteConfig.IsGiftCodeEnable();
        foreach (var tab in wg_tab)
            tab.Start(tab == wg_tab[0]);
        // Called directly, so the first panel appears whether or not Start raises Changed.
        OnSelectTab(wg_tab[0]);
        Focus.Enter(wg_tab[0].Owner);
    }

    private void OnTabChanged(Toggle tab, bool isOn)
    {
        // The tab being switched off may report too; acting on it would bring back the panel just
        // left.
        if (isOn)
            OnSelectTab(tab);
    }

    private void OnSelectTab(Toggle selected)
    {
        // Zip stops at the shorter list, so a tab without a panel would show nothing.
        foreach (var (tab, detail) in wg_tab.Zip(panels))
        {
            if (tab == selected)
                detail.Show();
            else
                detail.Hide();
        }
    }

    private void OpenDevTool()
    {
        Hide();
        ShowDevToolPopupSignal.Dispatch();
    }
}
