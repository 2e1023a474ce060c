/*
 * Draws one subscription pack and sends its buy and claim clicks to the commands.
 * SubscriptionPopup calls Show with a product and a clock, and from then on OnFrame redraws the
 * status as that clock advances. Nothing about the state is kept here: ShowStatus reads it from
 * the hero's logs each time.
 */
namespace Vitrail.Economy;

/// <summary>One subscription: its price, or its remaining time and today's claim.</summary>
public sealed class SubscriptionPackView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbTimer;

    [Child]
    private readonly ItemView immediate;

    [Child]
    private readonly List<ItemView> daily;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly SceneObject claimed;

    [Child]
    private readonly SceneObject glow;

    private SubscriptionItemProduct product;
    /// <summary>
    /// Null until Show has run, which keeps OnFrame from drawing a pack without a product.
    /// </summary>
    private Func<DateTime>? serverNow;
    /// <summary>
    /// The whole second last drawn, so that the status is rebuilt once a second and not on each
    /// frame.
    /// </summary>
    private long shownSecond;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private BuySubscriptionSignal BuySubscriptionSignal { get; set; }

    [Inject]
    private ClaimSubscriptionRewardSignal ClaimSubscriptionRewardSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public void Show(SubscriptionItemProduct shown, Func<DateTime> clock)
    {
        (product, serverNow) = (shown, clock);
        Owner.Active = true;
        lbName.Text = LocalizationText.GetString(product.Name(Hero.CharacterId()));
        btnBuy.ShowLocalizedPrice(Purchaser.GetPriceText(product.Sku(), product.Price));
        immediate.ShowWithTooltip(product.RewardReceiveImmediately(), Hero, ConfigManager);
        daily.ShowRewards(product.RewardReceiveEachDay(), Hero, ConfigManager);
        ShowStatus(clock());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The handlers are attached once and read the product field at the click, so a later Show
        // with another product needs no new handlers.
        btnBuy.Button.Clicked += () => BuySubscriptionSignal.Dispatch(new(product, Toast));
        // An empty error means the claim succeeded and is turned into a success text; for a
        // purchase, Toast drops the empty text instead.
        btnClaim.Clicked += () =>
            ClaimSubscriptionRewardSignal.Dispatch(
                new(product, error => Toast(error == "" ? LocalizationText.GetString("SUBSCRIPTION_CLAIMED") : error))
            );
    }

    protected override void OnFrame()
    {
        if (serverNow?.Invoke() is { } now && now.Ticks / TimeSpan.TicksPerSecond != shownSecond)
            ShowStatus(now);
    }

    private void ShowStatus(DateTime now)
    {
        shownSecond = now.Ticks / TimeSpan.TicksPerSecond;
        var remaining = SubscriptionUtils.GetRemainingTime(product, now, Hero);
        var isRunning = remaining != null;
        // Claiming requires a running subscription, so exactly one of the buy button, the claim
        // button and the claimed mark is visible. As the clock passes midnight UTC, the date no
        // longer equals the logged claim and the claim button returns.
        var canClaim = SubscriptionUtils.ClaimSubscriptionAvailable(product, now, Hero);
        // A remaining time of 2 days, 3 hours, 4 minutes and 5 seconds reads "2d 3h 4m 5s";
        // without one, the length of the term is shown.
        lbTimer.Text = remaining is { } time
            ? $"{time.Days}d {time.Hours}h {time.Minutes}m {time.Seconds}s"
            : string.Format(LocalizationText.GetString("REMOVE_ADS_DAYS"), product.GetExpiryTime());
        (btnBuy.Owner.Active, btnClaim.Owner.Active, claimed.Active, glow.Active) = (
            !isRunning,
            canClaim,
            isRunning && !canClaim,
            isRunning
        );
        immediate.ShowTaken(isRunning);
        // Daily items look taken only when today's claim is done, while the immediate reward looks
        // taken for the whole term.
        foreach (var item in daily)
            item.ShowTaken(claimed.Active);
    }

    private void Toast(string text)
    {
        if (text != "")
            ShowTooltipPopupSignal.Dispatch(new(text));
    }
}
