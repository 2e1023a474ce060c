/*
 * Offers the draws of one pack type at a time. Show stores the type in currentTab, from which the
 * later lookups of packages and availability start. A click calls its buy method, which finds the
 * package in config and dispatches the purchase, for the video draw only after the video.
 * RefreshButtonsStatus decides which of the three single draw buttons is visible; it runs on Show,
 * when the countdown moves by a second, and after a draw without price.
 */
namespace Vitrail.Economy;

/// <summary>The draw panel: guarantees, the ten draw, and beside it the free draw, the one for a video or the single one.</summary>
public sealed class ShopCardMainInfo : View
{
    private const int CardsInBundle = 10;

    [Child]
    private readonly SceneObject drawContainer;

    [Child]
    private readonly Label lbUnlock;

    [Child]
    private readonly GuaranteeView guarantee;

    [Child]
    private readonly Button btn_openFree;

    [Child]
    private readonly Button btn_openFreeAds;

    [Child]
    private readonly ShopCardButtonOpen btn_openX1;

    [Child]
    private readonly ShopCardButtonOpen btn_openX10;

    [Child]
    private readonly Label lbTimer;

    private ShopCardPackType currentTab = ShopCardPackType.Weapon;
    /// <summary>
    /// The countdown value last written to the label, which lets OnFrame do its work once a second
    /// instead of on each frame.
    /// </summary>
    private int shownSeconds;

    /// <summary>
    /// Raised after a click on any of the four draw buttons; ShopCardPopup sends its buy metric
    /// from it.
    /// </summary>
    public event Action? DrawRequested;

    /// <summary>Whichever of the free draw, the one for a video and the paid one is offered.</summary>
    public SceneObject? SingleDrawButton =>
        Array.Find([btn_openFree.Owner, btn_openFreeAds.Owner, btn_openX1.Owner], button => button.Active);

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AdsCounter AdCounter { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private BuyShopCardPackageSignal BuyShopCardPackageSignal { get; set; }

    [Inject]
    private BuyShopCardPackageFromTutSignal BuyShopCardPackageFromTutSignal { get; set; }

    public void Show(ShopCardPackType packType)
    {
        currentTab = packType;
        // Only the wing pack can be locked; for the other types the feature isn't even asked
        // about.
        var isLocked = packType == ShopCardPackType.Wing && !FeatureUtils.IsUnlockFeature(FeatureName.Wing, Hero, ConfigManager);
        drawContainer.Active = !isLocked;
        lbUnlock.Owner.Active = isLocked;
        lbUnlock.Text = FeatureUtils.GetStringUnlock(FeatureName.Wing, ConfigManager);
        ShowPrice(btn_openX1, ShopCardOffer.Single);
        ShowPrice(btn_openX10, ShopCardOffer.Ten);
        // Has to follow the ShowPrice calls: they switch btn_openX1 on whenever its package
        // exists, even if the free or the video draw should stand in its place.
        RefreshButtonsStatus();
        UpdateGuaranteeLabel();
    }

    public void UpdateGuaranteeLabel() => guarantee.Show(currentTab);

    /// <summary>The tutorial's draw; the day's free draw stays available.</summary>
    public void FreeDrawArcana()
    {
        // Dispatches directly instead of through DrawWithoutPrice, so no time of a free draw is
        // stamped.
        if (Find(ShopCardOffer.Free) is { } package)
            BuyShopCardPackageFromTutSignal.Dispatch(package, false);
    }

    public void UpdateButtonCardFree()
    {
        btn_openX1.SetButtonName(LocalizationText.GetString("SHOP_CARD_FREE_OPEN"));
        btn_openX1.ShowPrice(0, ResourcesType.VantleTicket);
    }

    public void ResetButtonCard() => ShowPrice(btn_openX1, ShopCardOffer.Ad);

    protected override void OnCreated()
    {
        base.OnCreated();
        OnClick(btn_openFree, BuyFree);
        OnClick(btn_openFreeAds, BuyFreeAds);
        OnClick(btn_openX1.Button, BuyX1);
        OnClick(btn_openX10.Button, BuyX10);
    }

    /// <summary>The buttons follow the countdown, so the free draw returns at midnight while the shop is open.</summary>
    protected override void OnFrame()
    {
        var now = TimeUtils.CurrentTime();
        // Whole seconds left until the next midnight: at 23:59:30 this is 30, and after midnight
        // it jumps back to nearly a full day.
        var seconds = (int)(now.Date.AddDays(1) - now).TotalSeconds;
        // Skips the frames within one second, and those before the view is registered with its
        // context, because the refresh below reads injected members.
        if (seconds == shownSeconds || !registeredWithContext)
            return;
        shownSeconds = seconds;
        lbTimer.Text = string.Format(
            LocalizationText.GetString("ARCANA_FREE_IN"),
            TimeUtils.TimeToStringHmFormat(seconds, changeToSecondFormat: true)
        );
        // Availability is asked again here, since the passing of midnight raises no event of its
        // own.
        RefreshButtonsStatus();
    }

    /// <summary>
    /// Aeon, and any type not listed, falls to the last case.
    /// </summary>
    private static AdRewardReason AdReasonOf(ShopCardPackType packType) =>
        packType switch
        {
            ShopCardPackType.Weapon => AdRewardReason.FreeWeapon,
            ShopCardPackType.Armor => AdRewardReason.FreeArmor,
            ShopCardPackType.Accessory => AdRewardReason.FreeAccessory,
            ShopCardPackType.Wing => AdRewardReason.FreeWing,
            _ => AdRewardReason.FreeAeon,
        };

    private void OnClick(Button button, Action buy) =>
        button.Clicked += () =>
        {
            // The purchase goes first and the event after it, also when the buy method dispatched
            // nothing.
            buy();
            DrawRequested?.Invoke();
        };

    private ShopCardPackageInfo? Find(ShopCardOffer offer) => ShopCardUtils.GetShopCardPackageInfo(currentTab, offer, ConfigManager);

    private void ShowPrice(ShopCardButtonOpen button, ShopCardOffer offer)
    {
        var package = Find(offer);
        // A pack type that lacks this offer in config hides the button instead of showing it
        // without a price.
        button.Owner.Active = package != null;
        if (package != null)
            button.ShowPrice(package);
    }

    private void RefreshButtonsStatus()
    {
        // The tutorial's draw is free, whatever has been drawn today.
        var isLesson = TutorialManager?.IsInTutorial(TutorialName.ARCANA_TUTORIAL, out var lesson) == true && lesson.CurrentStage != null;
        var isFree = isLesson || ShopCardUtils.IsFreeDrawAvailable(currentTab, Hero);
        // The buttons exclude each other in the order free, video, paid. With the free draw used
        // and a video left, isFree is false and isAd true, so only btn_openFreeAds shows.
        var isAd = !isFree && ShopCardUtils.IsAdDrawAvailable(currentTab, Hero);
        btn_openFree.Owner.Active = isFree;
        btn_openFreeAds.Owner.Active = isAd;
        btn_openX1.Owner.Active = !isFree && !isAd;
    }

    private void BuyX1()
    {
        if (Find(ShopCardOffer.Single) is { } package)
            BuyShopCardPackageSignal.Dispatch(package, false);
    }

    private void BuyX10()
    {
        // The pattern also checks the amount: a package configured with any number but ten isn't
        // bought from this button.
        if (Find(ShopCardOffer.Ten) is { Quantity: CardsInBundle } package)
            BuyShopCardPackageSignal.Dispatch(package, false);
    }

    private void BuyFree()
    {
        // Availability is checked again at the click, because the tutorial can show this button
        // when today's draw is already used.
        if (Find(ShopCardOffer.Free) is { } package && ShopCardUtils.IsFreeDrawAvailable(currentTab, Hero))
            DrawWithoutPrice(package);
    }

    private void BuyFreeAds()
    {
        // The package is captured before the video starts, so the draw and its time stamps belong
        // to the tab that was clicked, whatever currentTab is when the video ends.
        if (Find(ShopCardOffer.Ad) is { } package)
            WatchVideoSignal.Dispatch(new(AdReasonOf(currentTab), () => OnVideoWatched(package)));
    }

    private void OnVideoWatched(ShopCardPackageInfo package)
    {
        // A video draw leaves two stamps, this one and the free draw's in DrawWithoutPrice, both
        // set before the purchase is dispatched.
        Hero.shopCardData.SetLastTimeWatchAds(package.PackType, TimeUtils.CurrentTimeInSecond());
        DrawWithoutPrice(package);
        AdCounter.OnWatchAds(AdReasonOf(package.PackType));
    }

    /// <summary>The time is stamped first, so that the purchase saves it with the card.</summary>
    private void DrawWithoutPrice(ShopCardPackageInfo package)
    {
        Hero.shopCardData.SetLastTimeOpenFree(package.PackType, TimeUtils.CurrentTimeInSecond());
        BuyShopCardPackageSignal.Dispatch(package, false);
        // Updates the buttons at once, so the used draw doesn't stay on offer until the
        // countdown's next second.
        RefreshButtonsStatus();
    }
}
