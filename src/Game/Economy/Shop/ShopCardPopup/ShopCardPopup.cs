/*
 * Runs the card shop popup and measures how long each tab is viewed. OnCreated wires the tabs, the
 * rate button and the draw panel; OnShowPopup picks the tab from the parameter and calls ShowPack,
 * which later tab clicks reach through ClickTab. ShowPack sets packType, fills the banner and the
 * panel and starts the time that SendMetrics reports on a draw, a change of tab or the way out.
 * The mediator updates the guarantees when a card purchase succeeds.
 */
using Vitrail.Online.Analytics;

namespace Vitrail.Economy;

/// <summary>The card shop: a tab for each pack type, with its banner and its draw panel.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>]
public sealed class ShopCardPopup : AbsPopup<ShowShopCardParameter>
{
    private const float CalmSeconds = 0.5f;

    [Child]
    public ShopCardMainInfo mainInfo;

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly List<ShopCardTabView> tabContainer;

    [Child]
    private readonly ShopCardBanner banner;

    [Child]
    private readonly Label lb_banner;

    [Child]
    private readonly Button btn_rate;

    private ShopCardPackType packType = ShopCardPackType.Weapon;
    /// <summary>
    /// Clock time at which the current tab was shown. A draw doesn't reset it, so two draws on one
    /// tab report 10 and then 25 seconds, not 10 and 15.
    /// </summary>
    private double timeStartSelectATab;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowShopCardRatePopupSignal ShowShopCardRatePopupSignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>
    /// Reports the last tab viewed, which no further tab click would do.
    /// </summary>
    protected override Action CloseAction => () => SendMetrics(ShopAnalytics.GetOut);

    /// <summary>
    /// Follows packType, so each tab has its own count, such as ShopAndIap_ViewShopCard_Wing.
    /// </summary>
    private string ViewCounter => $"ShopAndIap_ViewShopCard_{packType}";

    public UserResourcesView GetUserResourcesBar() => resourceBar;

    /// <summary>For the way back from a reveal: the confirm key leads on to the lobby, but not in the burst of presses that closed the reveal.</summary>
    public void FocusBackButton()
    {
        Focus.WaitForMainControl(Owner);
        Tasks.Run(FocusWhenCalm(), owner: this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        btn_rate.Clicked += () => ShowShopCardRatePopupSignal.Dispatch(packType);
        mainInfo.DrawRequested += () => SendMetrics(ShopAnalytics.Buy);
        foreach (var tab in tabContainer)
            tab.Toggle.Changed += isOn => ClickTab(tab.PackType, isOn);
    }

    protected override void OnShowPopup(ShowShopCardParameter parameter)
    {
        // Opens the first tab if none has the requested pack type.
        var tab = tabContainer.Find(tab => tab.PackType == parameter.ShopCardPackType) ?? tabContainer[0];
        resourceBar.EnableForArcana();
        SetActiveCharacterModelSignal.Dispatch(false);
        // Comes before the toggle is set. ShowPack has then stored packType, so if the toggle
        // raises Changed, ClickTab finds the tab already shown and neither fills it twice nor
        // reports a change of tab.
        ShowPack(tab.PackType, parameter.TriggerReason);
        tab.Toggle.Value = true;
        Focus.Enter(tab.Toggle.Owner);
        // ShowPack has already refreshed the draw buttons, so with a free draw waiting
        // SingleDrawButton finds btn_openFree, the first in its list.
        if (ShopCardUtils.IsFreeDrawAvailable(tab.PackType, Hero))
            Focus.Enter(mainInfo.SingleDrawButton!);
    }

    private IEnumerator<Wait> FocusWhenCalm()
    {
        // The calm has to be unbroken: a held key or another popup on top sets it back to 0, so a
        // press after 0.4 seconds makes the full half second start again.
        for (var calm = 0f; calm < CalmSeconds; calm = IsTopmost && Input.KeysDown.Count == 0 ? calm + Clock.RealDelta : 0)
            yield return Wait.Frame;
        // Takes the focus only if the popup is still waiting for it; a choice the player made in
        // the meantime stands.
        if (Focus.IsWaitingForMainControl(Owner))
            Focus.Enter(resourceBar.btn_back.Owner);
    }

    private void ClickTab(ShopCardPackType clicked, bool isOn)
    {
        // Changed also reports a toggle going off, which must not show that tab's pack.
        if (!isOn || clicked == packType)
            return;
        // Sent before ShowPack, while packType and the start time still belong to the tab being
        // left.
        SendMetrics(ShopAnalytics.NextTab);
        ShowPack(clicked, TriggerReason.CLICK_TAB);
    }

    private void ShowPack(ShopCardPackType shown, TriggerReason trigger)
    {
        packType = shown;
        lb_banner.Text = LocalizationText.GetString(packType == ShopCardPackType.Armor ? "CLAIM_FEATURED_EQUIPMENT" : "CLAIM_EQUIPMENT");
        banner.Show(packType);
        mainInfo.Show(packType);
        // Starts the new tab's viewing time; without it the next report would include the time
        // spent on the tab before.
        timeStartSelectATab = Clock.Time;
        UserData.metricData.RecognizeActionOfMetric(ViewCounter);
        Metrics.ShopAndIap.SendShopView(Hero, ConfigManager, ShopType.Arcana, $"{packType}", trigger);
    }

    private void SendMetrics(string action)
    {
        var seconds = Numbers.Round(Clock.Time - timeStartSelectATab);
        Metrics.ShopAndIap.SendViewShopCard(
            Hero,
            ConfigManager,
            $"{packType}",
            seconds,
            action,
            UserData.metricData.ShowActionCount(ViewCounter)
        );
    }
}

public sealed class ShopCardPopupMediator : Mediator<ShopCardPopup>
{
    [Inject]
    private BuyShopCardSuccessSignal BuyShopCardSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(BuyShopCardSuccessSignal, UpdateGuaranteeLabel);

    private void UpdateGuaranteeLabel() => view.mainInfo.UpdateGuaranteeLabel();
}
