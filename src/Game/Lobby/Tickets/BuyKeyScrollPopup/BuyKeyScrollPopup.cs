/*
 * Lets the player pick an amount and buy it, or watch a video for one unit. The amount picker
 * reports its value to OnChangeValue, which keeps it in currentValue and redraws the item; Buy and
 * the tooltip then read that field. A video goes through ShowAds, and its reward is granted in
 * OnVideoEnded once the video was watched. Purchases leave as signals, so the popup itself changes
 * no balance.
 */
namespace Vitrail.Lobby;

/// <summary>
/// Base of the popups that sell a chosen amount, or give one unit for a video. Its defaults are for boss-trial keys.
/// A subclass supplies <see cref="MaxValue"/> and the price, and builds its template with <see cref="BuyKeyScrollPopupTemplate"/>.
/// </summary>
public class BuyKeyScrollPopup : AbsPopup
{
    /// <summary>
    /// The daily limit and the metrics of the video offer are kept under this placement.
    /// </summary>
    private const AdRewardReason Placement = AdRewardReason.FreeBossKey;

    [Child]
    protected readonly ButtonWithPrice btn_sell;

    [Child]
    protected readonly ItemView itemView;

    [Child]
    protected readonly CurrencyModifierContainer currencyModifierContainer;

    [Child]
    private readonly Button btn_close;

    /// <summary>
    /// Null, like the two labels below, when the template was made without the video offer.
    /// </summary>
    [Child]
    private readonly Button? btn_ads;

    [Child]
    private readonly Label? adsLabel;

    [Child]
    private readonly Label? adsQuantity;

    protected int currentValue { get; set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ShowItemTooltipPopupSignal ShowItemTooltipPopupSignal { get; private set; }

    protected override bool EnableBack => true;

    /// <summary>
    /// Upper end of the picker, whose lower end is 1. The default of 0 gives no usable range, so a
    /// subclass overrides it.
    /// </summary>
    protected virtual int MaxValue => 0;

    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    [Inject]
    private AdsCounter AdCounter { get; set; }

    [Inject]
    private BuyBossModeEntryKeySignal BuyBossModeEntryKeySignal { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        currencyModifierContainer.ListenerOnChangeValue(OnChangeValue);
        btn_sell.Button.Clicked += Buy;
        btn_ads?.Clicked.Add(ShowAds);
        itemView.Owner.GetOrAdd<PressArea>().Clicked.Add((SceneObject clicked) => ShowInfo(clicked));
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        itemView.EnableCollider();
        UpdateData();
        UpdateButtonAdView();
    }

    /// <summary>
    /// Creates the reward anew from currentValue, so the tooltip shows the amount picked at the
    /// moment of the press.
    /// </summary>
    protected virtual void ShowInfo(SceneObject clicked) =>
        ShowItemTooltipPopupSignal.Dispatch(
            new(clicked, new BossEntryKeyRewardLogic(currentValue), Hero, ConfigManager, showQuantity: true)
        );

    protected virtual void UpdateData()
    {
        currencyModifierContainer.Init(1, MaxValue);
        currencyModifierContainer.EnterFocus();
    }

    protected virtual void OnChangeValue(int amount)
    {
        currentValue = amount;
        itemView.Show(new BossEntryKeyRewardLogic(amount), Hero.CharacterId(), ConfigManager);
    }

    /// <summary>
    /// An amount of 0 sends nothing. The payment is in Soul here; a subclass that sells something
    /// else overrides this.
    /// </summary>
    protected virtual void Buy()
    {
        if (currentValue > 0)
            BuyBossModeEntryKeySignal.Dispatch(new(currentValue, ResourcesType.Soul));
    }

    /// <summary>
    /// Availability is checked again at the press, since it may have changed after the button was
    /// drawn. A subclass that gives another unit must override this method, because OnVideoEnded is
    /// private and grants a boss key.
    /// </summary>
    protected virtual void ShowAds()
    {
        if (!AdCounter.IsAdsAvailable(Placement))
            return;
        SendAdRewardRequestMetric();
        ShowAdsRewardSignal.Dispatch(new((isWatched, _) => OnVideoEnded(isWatched)));
    }

    protected virtual void UpdateButtonAdView()
    {
        btn_ads?.IsGrey = !AdCounter.IsAdsAvailable(Placement);
        adsLabel?.Text = $"{LocalizationText.GetString("SHOP_CARD_FREE_OPEN")} 1 {LocalizationText.GetString("BOSS_ENTRY_KEY")}";
        adsQuantity?.Text = $"({AdCounter.GetCurrentAdCount(Placement)}/{AdCounter.GetMaxAdPerDay(Placement)})";
    }

    protected virtual void SendAdRewardRequestMetric() => Metrics.IAA.SendIAARequest(Hero, ConfigManager, Placement);

    protected virtual void SendAdRewardResponseMetric() => Metrics.IAA.SendIAAResponse(Hero, ConfigManager, Placement);

    private void OnVideoEnded(bool isWatched)
    {
        if (!isWatched)
            return;
        // One unit, whatever amount is picked.
        BuyBossModeEntryKeySignal.Dispatch(new(1, ResourcesType.Ads));
        // Recorded before the button is refreshed, so that its counter and grey state can take
        // this video into account.
        AdCounter.OnWatchAds(Placement);
        UpdateButtonAdView();
        DLog.Log("Watch ads and get boss key!");
        SendAdRewardResponseMetric();
    }
}
