/*
 * Lets the player pick an amount and shows the token cost and the goods for it. OnShowPopup stores
 * the parameter before UpdateData, because MaxValue and OnChangeValue read it. Buy then hands the
 * amount to the parameter's callback or, if tokens are short, offers the bundles tab.
 */
namespace Vitrail.Events;

/// <summary>Asks how many units of a shop item to exchange.</summary>
public sealed class RecurringEventBuyItemScrollPopup : BuyKeyScrollPopup
{
    [Child]
    private readonly Button btnCancel;

    private BuyShopItemParamter param;

    protected override int MaxValue => param.maxQuantityItem;

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private SwitchEventTabSignal SwitchEventTabSignal { get; set; }

    /// <summary>
    /// The reply is unused; it is taken so that the method fits the signal's handler type.
    /// </summary>
    public void HidePopup(RecurringEventBuyItemResponseData reply) => Hide();

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnCancel);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        param = (BuyShopItemParamter)parameter;
        UpdateData();
    }

    protected override void OnChangeValue(int amount)
    {
        currentValue = amount;
        // At a price of 5, an amount of 3 shows a cost of 15 tokens; at 0 the button is switched
        // off.
        btn_sell.Owner.Active = amount > 0;
        btn_sell.Show(ItemType.RecurringEventToken, amount * param.price);
        var line = new RecurringEventRewardData
        {
            type = $"{param.itemType}",
            variant = param.variant,
            amount = amount * param.initialQuantityReward,
        };
        if (RecurringEventUtils.GenerateRewardLogic(ConfigManager, Hero, line) is { } reward)
            itemView.Show(reward, Hero.CharacterId(), ConfigManager);
    }

    protected override void Buy()
    {
        // Compares the locally stored balance with the full cost. The popup stays open after the
        // callback until HidePopup runs.
        if (Hero.GetRecurringEventLocalData().GetLocalEventToken(RecurringEventUtils.LastSelectedEventId) >= currentValue * param.price)
            param.confirmBuyItemAction(currentValue);
        else
            ShowConfirmPopupSignal.Dispatch(RecurringEventUtils.OfferBundles("FESTIVAL_GET_MORE", GoToBundles));
    }

    private void GoToBundles()
    {
        Hide();
        SwitchEventTabSignal.Dispatch(RecurringEventTabType.BUNDLE);
    }
}
