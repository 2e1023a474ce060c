/*
 * Lets the player pick how many tokens to buy and updates the price as the number changes.
 * UpdateData sets the title and the requested quantity, OnChangeValue stores the amount and
 * redraws item and cost, and Buy sends it off in BuyArcanaTokenSignal. The mediator hides the
 * popup on the success signal, so a refused purchase leaves it open.
 */
namespace Vitrail.Economy;

/// <summary>Sells a chosen number of draw tokens for Soul.</summary>
public sealed class BuyArcanaTokenScrollPopup : BuyKeyScrollPopup
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Button btnCancel;

    private BuyArcanaTokenParamter Request => (BuyArcanaTokenParamter)parameter!;
    /// <summary>
    /// The request must name a draw token, since Find returns null for other resources and the
    /// members built on Token rely on a result.
    /// </summary>
    private DrawToken Token => DrawToken.Find(Request.resourceType)!;

    [Inject]
    private BuyArcanaTokenSignal BuyArcanaTokenSignal { get; set; }

    /// <summary>
    /// The full capacity, whatever is already held; BuyArcanaTokenCmd takes the held tokens into
    /// account on purchase.
    /// </summary>
    protected override int MaxValue => Token.CounterOf(Hero).MaxKey;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnCancel);
    }

    protected override void UpdateData()
    {
        base.UpdateData();
        lb_title.Text = Token.Name;
        currencyModifierContainer.SetValue(Request.quantity);
    }

    protected override void ShowInfo(SceneObject clicked) =>
        ShowItemTooltipPopupSignal.Dispatch(new(clicked, Token.GetRewardLogic(currentValue), Hero, ConfigManager, showQuantity: true));

    protected override void OnChangeValue(int amount)
    {
        currentValue = amount;
        itemView.Show(Token.GetRewardLogic(amount), Hero.CharacterId(), ConfigManager);
        // Without a price the button keeps what it showed before. At 20 Soul a token, 3 tokens
        // show 60.
        if (ConfigManager.GetConfig<ShopCardConfig>().GetShopCardPurchaseInfo(Request.resourceType) is { } purchase)
            btn_sell.Show(ItemType.Soul, amount * purchase.Price);
    }

    protected override void Buy() => BuyArcanaTokenSignal.Dispatch(new(Request.resourceType, currentValue));
}

public sealed class BuyArcanaTokenPopupMediator : Mediator<BuyArcanaTokenScrollPopup>
{
    [Inject]
    private OnBuyArcanaTokenSuccessSignal OnBuyArcanaTokenSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnBuyArcanaTokenSuccessSignal, view.Hide);
}
