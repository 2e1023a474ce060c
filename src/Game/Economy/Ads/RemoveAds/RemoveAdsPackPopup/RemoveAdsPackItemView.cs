/*
 * Draws one pack of ad-free time and handles its buy button. Show must run first, because it sets
 * the pack that the price, the SKU and the click all read. RemoveAdsPackPopup then calls ShowPrice
 * whenever the remaining time changes. A pack that is paid but not yet confirmed appears as free,
 * and its click repeats the delivery instead of starting a second purchase.
 */
namespace Vitrail.Economy;

public sealed class RemoveAdsPackItemView : View
{
    [Child]
    private readonly Label lb_PackName;

    [Child]
    private readonly Label lb_packTime;

    [Child]
    private readonly Label lb_packDes;

    [Child]
    private readonly List<ItemView> rewards;

    [Child]
    private readonly ButtonWithPrice2 btn_buy;

    [Child]
    private readonly SceneObject mask;

    private RemoveAdsPackInfo pack;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private BuyRemoveAdsPackSignal BuyRemoveAdsPackSignal { get; set; }

    private string FinalSku => Sku.GetFinalSku(pack.Sku());

    public void Show(RemoveAdsPackInfo shown)
    {
        pack = shown;
        lb_PackName.Text = LocalizationText.GetString(pack.LocalizationNamePack);
        lb_packDes.Text = LocalizationText.GetString(pack.LocalizationDescPack);
        lb_packTime.Text = string.Format(LocalizationText.GetString("REMOVE_ADS_DAYS"), pack.Time);
        rewards.ShowRewards(pack.GetRewards(ConfigManager), Hero, ConfigManager);
    }

    public void ShowPrice()
    {
        var isUndelivered = pack.IsUndelivered(Hero);
        // An undelivered pack keeps its button even while it could not be bought again, since the
        // button is the way to finish it.
        mask.Active = !isUndelivered && !pack.CanBeBought(Hero);
        btn_buy.Owner.Active = !mask.Active;
        if (isUndelivered)
            btn_buy.ShowFree();
        else
            btn_buy.ShowLocalizedPrice(Purchaser.GetPriceText(FinalSku, pack.Price));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_buy.Button.Clicked += Buy;
    }

    private void Buy()
    {
        // Checked at the click, not taken from the last drawing. For a new purchase the delivery
        // starts only in the callback handed to the purchase signal.
        if (pack.IsUndelivered(Hero))
            BuyRemoveAdsPackSignal.Dispatch(pack);
        else
            PurchaseIAPSignal.Dispatch(new(FinalSku, pack.Price, () => BuyRemoveAdsPackSignal.Dispatch(pack)));
    }
}
