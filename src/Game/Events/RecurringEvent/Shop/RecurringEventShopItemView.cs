/*
 * Shows one shop offer and starts its purchase. Show stores the offer and the event id, which the
 * click handlers read later. A click on an available offer opens the amount popup with BuyRequest
 * as its callback, and BuyRequest dispatches the purchase signal with the chosen units. A click on
 * an unavailable one opens a tooltip with the reason.
 */
namespace Vitrail.Events;

/// <summary>One offer of the token shop. While it can't be had, its button is grey and says why.</summary>
public sealed class RecurringEventShopItemView : View
{
    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly SceneObject soldOutTag;

    private RecurringEventShopItemServerData item = new();
    private string eventId = "";

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private RecurringEventBuyItemSignal RecurringEventBuyItemSignal { get; set; }

    [Inject]
    private RecurringEventShowBuyItemPopupSignal RecurringEventShowBuyItemPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// With a total of 10 and a progress of 3, 7 units are left. An unlimited offer ignores
    /// progress, so its total stays the limit for each purchase.
    /// </summary>
    private int UnitsLeft => item.totalQuantity - (item.isUnlimitedQuantity ? 0 : item.currentProgress);

    /// <summary>Servers use both names for the spin ticket.</summary>
    private string RewardType => item.itemType == nameof(ItemType.ResurrectPotion) ? nameof(ItemType.RecurringSpinTicket) : item.itemType;

    public void Show(RecurringEventShopItemServerData shown, string shownEventId)
    {
        (item, eventId) = (shown, shownEventId);
        // One unit is enough to find the item's rarity and look. If no reward can be made from the
        // data, the whole card is hidden.
        if (RecurringEventUtils.GenerateRewardLogic(ConfigManager, Hero, RewardOf(1)) is not { } reward)
        {
            Owner.Active = false;
            return;
        }
        // An absolute item is drawn from the generated reward. Otherwise the icon comes from the
        // offer and the event's atlas, and the reward supplies only the rarity.
        if (item.isAbsolute)
            itemView.ShowWithTooltip(reward, Hero, ConfigManager);
        else
            itemView.Show(item.itemIcon, RecurringEventUtils.SelectedEventAtlasName, reward.Rarity());
        lbName.Text = $"{item.exchangeAmount.ToNumberQuantityFormat()} {item.name}";
        lbName.Color = Color.Lerp(Look.Rarity((int)reward.Rarity()), Color.White, 0.5f);
        lbProgress.Text = item.isUnlimitedQuantity || item.isExclusive ? "" : $"{UnitsLeft}/{item.totalQuantity}";
        btnBuy.Owner.Name = $"offer_{item.itemId}";
        btnBuy.ShowEventTokenPrice(item.exchangeTokenRequire);
        // Grey marks the state only; OnClick handles clicks on such an offer and explains it.
        btnBuy.Button.IsGrey = !item.isExchangeable;
        soldOutTag.Active = UnitsLeft <= 0;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy.Button.Clicked += OnClick;
    }

    /// <summary>
    /// Scales by the amount in one unit: 3 units of 5 make a reward of 15.
    /// </summary>
    private RecurringEventRewardData RewardOf(int units) =>
        new()
        {
            type = RewardType,
            variant = item.itemVariant,
            amount = units * item.exchangeAmount,
        };

    private void OnClick()
    {
        if (!item.isExchangeable)
        {
            // The order matters: an exclusive offer gives its own reason even when units are left.
            // After that, 7 units left point to missing tokens, and 0 to a sold-out offer.
            var reason =
                item.isExclusive ? "BUY_ALL_ITEM"
                : UnitsLeft > 0 ? "NOT_ENOUGH_EVENT_TOKEN"
                : "ITEM_WAS_SOLD";
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(reason)));
            return;
        }
        // UnitsLeft becomes the popup's upper limit. Enum.Parse throws if RewardType is not the
        // name of an ItemType value.
        RecurringEventShowBuyItemPopupSignal.Dispatch(
            new(Enum.Parse<ItemType>(RewardType), item.itemVariant, UnitsLeft, item.exchangeTokenRequire, item.exchangeAmount, BuyRequest)
        );
    }

    private void BuyRequest(int units)
    {
        var reward = RewardOf(units);
        // Tests the type after RewardType has mapped it, so an offer sent as ResurrectPotion also
        // counts as SPIN.
        var source = reward.type == nameof(ItemType.RecurringSpinTicket) ? RecurringEventUtils.SPIN : RecurringEventUtils.TOKEN;
        RecurringEventBuyItemSignal.Dispatch(new(eventId, item.itemId, units, reward, source));
    }
}
