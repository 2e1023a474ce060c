/*
 * Turns a request to buy a pack into a store purchase and announces the success once it is paid.
 * Execute hands OnPaid to PurchaseIAPSignal as a callback; the items are granted by whatever
 * handles OnBuyPackItemSuccessSignal, not here.
 */
namespace Vitrail.Economy;

public sealed class BuyPackItemSignal : Signal<BuyPackItemParameter>;

/// <param name="EnableBuy">False lets a developer skip the store.</param>
public sealed record BuyPackItemParameter(PackItemProductInfo PackItemProductInfo, bool EnableBuy);

public sealed class BuyPackItemCmd : Command
{
    [Inject]
    private BuyPackItemParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private OnBuyPackItemSuccessSignal OnBuyPackItemSuccessSignal { get; set; }

    private PackItemProductInfo Pack => Parameter.PackItemProductInfo;

    public override void Execute()
    {
        // Both conditions are needed to skip the store: outside developer mode the purchase runs
        // even when EnableBuy is false.
        if (!Parameter.EnableBuy && DeveloperMode.IsOn)
            Announce();
        else
            PurchaseIAPSignal.Dispatch(new(Pack.Sku(), Pack.Price, OnPaid));
    }

    private void OnPaid()
    {
        Announce();
        // Sent from the paid path only; the developer's shortcut calls Announce directly and
        // reports nothing.
        if (Pack.GetPackType() == PackItemProductInfo.PackType.AllCharacter)
            Metrics.ShopAndIap.SendAllCharacterPurchase(Hero);
    }

    private void Announce()
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        OnBuyPackItemSuccessSignal.Dispatch(Pack);
    }
}
