/*
 * Shows one offer at a time out of the list held by the lobby's OfferPackContainer. OnShowPopup
 * takes over that list and displays the requested bundle; the navigator's steps go through Turn to
 * UpdatePackData, which redraws the page and restarts the countdown. Closing dispatches the lobby
 * refresh and then runs the caller's continuation.
 */
namespace Vitrail.Economy;

/// <summary>Pages through the offers of the lobby's carousel, and closes when the shown one ends.</summary>
public sealed class OfferPackPopup : AbsPopup<ShowOfferPackPopupParameter>
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly BundleView bundle;

    [Child]
    private readonly PopupNavigator navigator;

    [Child]
    private readonly SceneObject timeLeft;

    [Child]
    private readonly Countdown timer;

    [Child]
    private readonly Button btn_close;

    private ShowOfferPackPopupParameter request;
    private List<BundleProductInfo> offers = [];
    private int curIndex;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private RefreshPackMainScenePopupSignal RefreshPackMainScenePopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override Action CloseAction => OnClosed;

    public void BuySuccess()
    {
        // The shop can also be refreshed while the popup is closed, and then there is nothing to
        // hide.
        if (IsActive)
            Hide();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        navigator.Turned += Turn;
    }

    protected override void OnShowPopup(ShowOfferPackPopupParameter parameter)
    {
        request = parameter;
        // The container fills ProductInfos in this check, so without it the list taken over below
        // would still be empty.
        if (!request.PackContainer.HasCheckUnlockOfferPack)
            request.PackContainer.CheckUnlockOfferPack(Hero, ConfigManager);
        offers = request.PackContainer.ProductInfos;
        UpdatePackData(request.ProductInfo);
        Focus.Enter(btn_close.Owner);
        // A click on the banner marks the group through InActivePack; a popup opened as a
        // notification leaves it as it was.
        if (request.Source == ShowOfferPackPopupParameter.ClickIcon)
            PackUtils.InActivePack(PackUtils.GroupOf(request.ProductInfo, ConfigManager), Hero);
    }

    /// <summary>From a bundle that is not in the list, back leads to the last one.</summary>
    private void Turn(int step) => UpdatePackData(curIndex + step < 0 ? offers[^1] : offers[(curIndex + step) % offers.Count]);

    private void UpdatePackData(BundleProductInfo productInfo)
    {
        // IndexOf gives -1 for a bundle outside the list. A step of 1 then leads to index 0, and a
        // step of -1 to the last offer.
        curIndex = offers.IndexOf(productInfo);
        navigator.UpdateKnobs(curIndex, offers.Count);
        bundle.Show(productInfo, lb_title, request.Source);

        var (group, table) = (PackUtils.GroupOf(productInfo, ConfigManager), ConfigManager.GetConfig<PackConfig>());
        // Playing time counts while it is above zero; otherwise the cooldown does, and null there
        // hides the timer.
        var seconds = PackTimers.PlayingTimeLeft(group, Hero, table) is > 0 and var ofPlay
            ? ofPlay
            : PackTimers.CooldownLeft(group, Hero, table);
        timeLeft.Active = seconds != null;
        if (seconds != null)
            timer.Start(seconds.Value, Hide);
    }

    private void OnClosed()
    {
        RefreshPackMainScenePopupSignal.Dispatch();
        request.OnContinue?.Invoke();
    }
}
