/*
 * Buys one pass of one tier. Execute looks up the price and dispatches the store purchase with
 * OnPaid as its callback; the hero's data stays unchanged until that callback runs.
 */
namespace Vitrail.Economy;

public sealed class PurchaseLevelPassSignal : Signal<PurchaseLevelParameter>;

/// <param name="PackIndex">The tier.</param>
public sealed record PurchaseLevelParameter(int PackIndex, bool IsNormalPass, Action OnSuccess);

public sealed class PurchaseLevelPassCmd : Command
{
    [Inject]
    private PurchaseLevelParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    public override void Execute()
    {
        var price = ConfigManager.GetConfig<GrowthPassConfig>().GetPrice(Parameter.PackIndex, Parameter.IsNormalPass);
        PurchaseIAPSignal.Dispatch(new(price.Sku, price.price, OnPaid));
    }

    /// <summary>
    /// The pass is marked as bought before OnSuccess, because the caller repaints from HasPurchase
    /// and would otherwise still show the price.
    /// </summary>
    private void OnPaid()
    {
        Hero.levelPass.Purchase(Parameter.PackIndex, Parameter.IsNormalPass);
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        Parameter.OnSuccess();
    }
}
