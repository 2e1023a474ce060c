/*
 * Shows one bundle and leads the player through paying for it. Show has to come first, because the
 * button, the obstacle check and the payment read the bundle that it stores. A click repeats the
 * report of an unconfirmed purchase if there is one, otherwise names what forbids a payment, and
 * otherwise pays. Soul, video and store payments all end in Report, which dispatches the purchase
 * and redraws the button.
 */
namespace Vitrail.Events;

/// <summary>One bundle. While a paid purchase of it is unconfirmed, its button repeats the report and charges nothing.</summary>
public sealed class RecurringEventShopBunldeView : View
{
    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly SceneObject soldOutTag;

    [Child]
    private readonly BundleHeap heap;

    [Child]
    private readonly List<ItemView> listItemView;

    private RecurringEventBundleData bundle = new();
    private string eventId = "";

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private RecurringEventPurchaseShopBundleSignal RecurringEventPurchaseShopBundleSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// Searched again at each use, so the button follows the saved list. The match is by event and
    /// sku, which finds a pending purchase even if another view or an earlier session made it.
    /// </summary>
    private RecurringEventBuyBundleParameter? Unconfirmed =>
        Hero.GetRecurringEventLocalData().unconfirmedBundles.Find(paid => paid.eventId == eventId && paid.sku == bundle.sku);

    /// <summary>The text key of what forbids a payment; null if nothing does.</summary>
    private string? Obstacle =>
        !bundle.isPurchasable ? (bundle.currentProgress < bundle.quantity ? "NOT_ENOUGH_EVENT_TOKEN" : "ITEM_WAS_SOLD")
        : RecurringEventUtils.IsCurrentEventShowingExpired() ? "EVENT_EXPIRED"
        : !Utils.HasConnection() ? "NO_INTERNET"
        : null;

    /// <param name="rank">Its place in the list.</param>
    public void Show(RecurringEventBundleData shown, string shownEventId, int rank)
    {
        (bundle, eventId) = (shown, shownEventId);
        var rewards = RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, bundle.items);
        listItemView.ShowRewards(rewards, Hero, ConfigManager);
        heap.Show(rewards, rank, Hero.CharacterId(), ConfigManager);
        btnBuy.Owner.Name = $"bundle_{rank}";
        lbName.Text = LocalizationText.GetString(bundle.name);
        var limit = bundle.buyType == RecurringEventBundleData.ForMoney ? "FESTIVAL_LIMIT" : "FESTIVAL_DAILY_LIMIT";
        lbProgress.Text = string.Format(LocalizationText.GetString(limit), bundle.currentProgress, bundle.quantity);
        SetBtnBuy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy.Button.Clicked += OnClick;
    }

    private void SetBtnBuy()
    {
        // A pending purchase keeps a sold-out bundle's button in use, as a click on it must still
        // be able to repeat the report.
        soldOutTag.Active = btnBuy.Button.IsGrey = !bundle.isPurchasable && Unconfirmed == null;
        if (Unconfirmed != null)
            btnBuy.ShowFree();
        else if (bundle.buyType == RecurringEventBundleData.ForSoul)
            btnBuy.ShowSoulPrice((int)bundle.price);
        else if (bundle.buyType == RecurringEventBundleData.ForVideo)
            btnBuy.ShowAdPrice(Hero);
        else
            btnBuy.ShowLocalizedPrice(Purchaser.GetPriceText(Sku.GetFinalSku(bundle.sku), bundle.price));
    }

    private void OnClick()
    {
        // Tested before Obstacle, because a bundle that is already paid has to be reported even
        // when it is sold out or the event has expired.
        if (Unconfirmed is { } paid)
            Report(paid);
        else if (Obstacle is { } reason)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(reason)));
        else
            Pay();
    }

    private void Pay()
    {
        // The purchase carries its own items, since the grant is made from them when the reply
        // comes, and this view may show another bundle by then.
        var items = Hero.GetRecurringEventLocalData().WithEventIcons(eventId, bundle.items);
        // Starts out as a store purchase; the soul and video branches replace the currency on a
        // copy. The fresh Guid sets apart two purchases of the same bundle that are otherwise
        // equal.
        var purchase = new RecurringEventBuyBundleParameter(eventId, bundle.sku, "iap", (float)bundle.price, items, $"{Guid.NewGuid():N}");
        if (bundle.buyType == RecurringEventBundleData.ForSoul)
            PayWithSoul(purchase with { itemCurrency = "soul" });
        else if (bundle.buyType == RecurringEventBundleData.ForVideo)
            PayWithVideo(purchase with { itemCurrency = "ads", itemPrice = 0 });
        else
            PurchaseIAPSignal.Dispatch(new(Sku.GetFinalSku(bundle.sku), bundle.price, () => Report(purchase)));
    }

    /// <summary>
    /// The report is handed over as a callback, so nothing is reported unless the consuming of the
    /// resources calls it.
    /// </summary>
    private void PayWithSoul(RecurringEventBuyBundleParameter purchase) =>
        CheckAndConsumeResourcesSignal.Dispatch(
            new(ResourcesType.Soul, (int)bundle.price, ConsumeReason.RecurringEvent, () => Report(purchase), ShouldShowLocation: true)
        );

    private void PayWithVideo(RecurringEventBuyBundleParameter purchase) =>
        ShowAdsRewardSignal.Dispatch(
            new(
                (isWatched, _) =>
                {
                    // A video that wasn't watched to its reward leaves no purchase behind, and the
                    // button stays as it was.
                    if (isWatched)
                        Report(purchase);
                }
            )
        );

    private void Report(RecurringEventBuyBundleParameter purchase)
    {
        // Comes before the redraw, because the command enters the purchase in the list that
        // SetBtnBuy reads.
        RecurringEventPurchaseShopBundleSignal.Dispatch(purchase);
        // A store or a video may answer after the view is gone; the report is sent all the same
        // and only the redraw is left out.
        if (IsAlive)
            SetBtnBuy();
    }
}
