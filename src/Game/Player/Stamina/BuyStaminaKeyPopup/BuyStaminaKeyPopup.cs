/*
 * Offers keys through two buttons, each with its own count of purchases but both measured against
 * the same maximum. `UpdateUI` copies the hero's counts into fields, and a tap sends the matching
 * one with `BuyStaminaKeySignal`. The mediator refreshes the popup once a purchase has succeeded.
 */
namespace Vitrail.Player;

/// <summary>Sells stamina keys for sapphires, or for a video.</summary>
public sealed class BuyStaminaKeyPopup : AbsBuyTicketPopup
{
    [Child]
    private readonly BuyTicketView btnAds;

    /// <summary>
    /// Set by `UpdateUI`, which therefore has to run before a tap; the purchase is then sent with
    /// the same count that the shown price and amount were worked out from.
    /// </summary>
    private int maxBuy,
        buyNumberSoul,
        buyNumberAds;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyStaminaKeySignal BuyStaminaKeySignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>Sapphires need no connection.</summary>
    protected override bool CheckInternet => false;

    public void UpdateUI()
    {
        var shop = ConfigManager.GetConfig<StaminaShopConfig>();
        var max = StaminaUtils.GetMaxStamina(Hero, ConfigManager);
        (buyNumberSoul, buyNumberAds, maxBuy) = (Hero.staminaData.numBuy, Hero.staminaData.numWatchAds, shop.GetMaxBuy);
        // The number left stops at 0: with a maximum of 3 and 4 bought it shows 0, not -1.
        Show($"X{shop.GetBuyStaminaValueAtNum(buyNumberSoul, max)}", Math.Max(0, maxBuy - buyNumberSoul), maxBuy);
        buy.ShowCurrency(ResourcesType.Soul, shop.GetBuyStaminaPriceAtNum(buyNumberSoul, max));
        btnAds.SetTitle($"X{shop.GetStaminaShopConfigAtNum(buyNumberAds).AdStaminaValue}");
        btnAds.Show(Math.Max(0, maxBuy - buyNumberAds), maxBuy);
    }

    public override void OnNewDay() => UpdateUI();

    protected override void OnCreated()
    {
        base.OnCreated();
        btnAds.RegisterBuy(BuyAds);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => UpdateUI();

    protected override void Buy() => Buy(buyNumberSoul, ResourcesType.Soul);

    private void BuyAds() => Buy(buyNumberAds, ResourcesType.Ads);

    private void Buy(int bought, ResourcesType currency)
    {
        BuyStaminaKeySignal.Dispatch(new(bought, currency));
        // The payment or video may still be running here, in which case this shows unchanged
        // counts and the mediator's later call brings the new ones.
        UpdateUI();
    }
}

public sealed class BuyStaminaKeyPopupMediator : Mediator<BuyStaminaKeyPopup>
{
    [Inject]
    private OnBuyStaminaKeySuccessSignal OnBuyStaminaKeySuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnBuyStaminaKeySuccessSignal, view.UpdateUI);
}
