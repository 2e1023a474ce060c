/*
 * Fills the pack views on opening and then keeps the status in step with the remaining time.
 * OnFrame compares the seconds left with those last drawn, and a difference redraws the labels and
 * the prices together.
 */
namespace Vitrail.Economy;

/// <summary>The packs of time without ads, and the time that is left.</summary>
public sealed class RemoveAdsPackPopup : AbsPopup<ShowRemoveAdsPopupParameter>
{
    [Child]
    private readonly Label lbStageDes;

    [Child]
    private readonly Label lbStatus;

    [Child]
    private readonly Label lbTimeRemaining;

    [Child]
    private readonly List<RemoveAdsPackItemView> packs;

    [Child]
    private readonly Button btn_close;

    private long shownSeconds;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override Action? CloseAction => (parameter as ShowRemoveAdsPopupParameter)?.onClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(ShowRemoveAdsPopupParameter parameter)
    {
        // Zip stops at the shorter list. The config needs a pack for each view, because ShowStatus
        // calls ShowPrice on all of them.
        foreach (var (view, pack) in packs.Zip(ConfigManager.GetConfig<RemoveAdsPackConfig>().GetRemoveAdsPack()))
            view.Show(pack);
        ShowStatus();
        Focus.Enter(btn_close.Owner);
    }

    protected override void OnFrame()
    {
        if (parameter != null && AdsInterstitialUtils.GetRemainingSeconds(Hero) != shownSeconds)
            ShowStatus();
    }

    private void ShowStatus()
    {
        shownSeconds = AdsInterstitialUtils.GetRemainingSeconds(Hero);
        // With 86400 seconds left the status reads as activated; with 86399 the countdown replaces
        // it; with 0 neither flag is set.
        var (isActive, isLastDay) = (shownSeconds > 0, shownSeconds is > 0 and < TimeSpan.SecondsPerDay);
        lbStageDes.Text = LocalizationText.GetString(isActive ? "REMOVE_ADS_TIP_2" : "REMOVE_ADS_TIP_1");
        lbTimeRemaining.Text = isLastDay ? TimeUtils.TimeToDayFormat(shownSeconds) : "";
        // An end time of 0 hides the status, so a hero who never had ad-free time is not told that
        // it expired.
        lbStatus.Owner.Active = !isLastDay && Hero.GetEndTimeRemoveAds() > 0;
        lbStatus.Text = LocalizationText.GetString(isActive ? "LEVEL_PASS_ACTIVATED" : "EXPIRED");
        lbStatus.Color = isActive ? Look.Growth : Look.Shortage;
        foreach (var view in packs)
            view.ShowPrice();
    }
}
