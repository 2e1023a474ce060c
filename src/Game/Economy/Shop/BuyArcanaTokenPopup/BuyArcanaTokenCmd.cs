/*
 * Sells draw tokens at the Soul price that ShopCardConfig sets for them. Execute checks the
 * request and the hero's limit, then hands the payment to CheckAndConsumeResourcesSignal with
 * Success as its continuation. Success grants the tokens, saves, and dispatches the signal on
 * which the purchase popup closes.
 */
namespace Vitrail.Economy;

public sealed class BuyArcanaTokenSignal : Signal<BuyArcanaTokenParamter>;

public sealed class OnBuyArcanaTokenSuccessSignal : Signal;

/// <summary>Buys draw tokens with Soul.</summary>
public sealed class BuyArcanaTokenCmd : Command
{
    [Inject]
    private BuyArcanaTokenParamter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private OnBuyArcanaTokenSuccessSignal OnBuyArcanaTokenSuccessSignal { get; set; }

    public override void Execute()
    {
        var purchase = ConfigManager.GetConfig<ShopCardConfig>().GetShopCardPurchaseInfo(Parameter.resourceType);
        // A resource that is no draw token or has no price, or a quantity below 1, ends the
        // command without charge or message.
        if (DrawToken.Find(Parameter.resourceType) is not { } token || purchase == null || Parameter.quantity < 1)
            return;
        if (HasPassMaxCanBuy(token))
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("ARCANA_OVER_CAN_BUY")));
        else
            CheckAndConsumeResourcesSignal.Dispatch(
                new(ResourcesType.Soul, purchase.Price * Parameter.quantity, token.ConsumeReason, () => Success(token))
            );
    }

    /// <summary>
    /// Held and bought tokens together may reach MaxKey but not pass it: with a maximum of 100 and
    /// 95 held, 5 can be bought and 6 cannot.
    /// </summary>
    private bool HasPassMaxCanBuy(DrawToken token) => Parameter.quantity > token.CounterOf(Hero).MaxKey - token.HeldBy(Hero);

    private void Success(DrawToken token)
    {
        AddRewardFromItemInfoSignal.Dispatch(new(token.GetRewardLogic(Parameter.quantity), () => { }, showPopup: true, token.AddReason));
        // Comes after the grant is dispatched, so that the save can take in the new tokens.
        SaveAndLoadController.SaveFrame();
        OnBuyArcanaTokenSuccessSignal.Dispatch();
    }
}
