/*
 * Shows one pack and sells it. Show binds the card to a pack and may run again with another. A
 * click on the mask starts a turn that OnFrame advances and ShowFace ends. A click on the buy
 * button either reports a purchase already paid for or starts a payment, whose success leads to
 * the same Report. PurchaseSaleOffItemCmd keeps the purchase in the hero's undelivered list until
 * the server confirms it, and both the price and the next click depend on that list.
 */
namespace Vitrail.Events;

/// <summary>One pack of the sale. It lies face down until it is clicked, and is not charged again while it is undelivered.</summary>
public sealed class RecurringEventSaleOffItemView : View
{
    public const int IconSize = 190;
    private const float FlipSeconds = 0.28f;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Sprite spIcon;

    [Child]
    private readonly SceneObject soldOutTag;

    [Child]
    private readonly Button secretMask;

    [Child]
    private readonly SceneObject itemContainer;

    [Child]
    private readonly SceneObject activeVfx;

    private RecurringEventSaleOffItemData itemData = new();
    private string eventId = "";

    /// <summary>Null unless the card is being turned over.</summary>
    private float? flipElapsed;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private PurchaseSaleOffItemSignal PurchaseSaleOffItemSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// A sku that already carries the store prefix is used as it is, so that it isn't completed
    /// twice.
    /// </summary>
    private string StoreSku =>
        itemData.sku.StartsWith(Sku.StorePrefix, StringComparison.Ordinal) ? itemData.sku : Sku.GetFinalSku(itemData.sku);

    /// <summary>In US dollars; the discount is rounded down.</summary>
    private int SalePrice => itemData.price - (int)(itemData.discountRate * itemData.price / 100);

    /// <summary>
    /// Matched by event and item, as the same itemId may occur in another event.
    /// </summary>
    private PurchaseSaleOffItemParameter? Undelivered =>
        Hero.GetRecurringEventLocalData().undeliveredSalePacks.Find(paid => paid.eventId == eventId && paid.itemId == itemData.itemId);

    public void Show(RecurringEventSaleOffItemData pack, string ofEvent)
    {
        (itemData, eventId) = (pack, ofEvent);
        var rarityColor = Look.Rarity(pack.tier);
        lbProgress.Text = pack.isUnlimitedQuantity ? "" : $"-{pack.discountRate}%";
        (lbName.Text, lbName.Color) = (pack.name, Color.Lerp(rarityColor, Color.White, 0.3f));
        secretMask.Get<Shape>()!.Form = new GlassForm(Color.Lerp(rarityColor, Look.Night, 0.35f));
        ShowIcon();
        ShowPrice();
        (btnBuy.Owner.Active, soldOutTag.Active) = (pack.isPurchasable, !pack.isPurchasable);
        // Comes through ShowFace, which also stops a turn still running from the card's former
        // pack.
        ShowFace(!Hero.GetRecurringEventLocalData().GetHiddenStatusItem(eventId, pack.itemId));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Wired here and not in Show, which runs at every refill and would add another handler
        // each time.
        btnBuy.Button.Clicked += Buy;
        secretMask.Clicked += Flip;
    }

    protected override void OnFrame()
    {
        if (flipElapsed is not { } elapsed)
            return;
        flipElapsed += Clock.RealDelta;
        // Uses the time before this frame's step, which is still below FlipSeconds, so the width
        // never turns negative. At 0.14 of 0.28 seconds the mask is half as wide.
        secretMask.Transform.LocalScale = new(1 - elapsed / FlipSeconds, 1, 1);
        if (flipElapsed < FlipSeconds)
            return;
        // Clears flipElapsed, so the effect and the focus change below run once per turn.
        ShowFace(true);
        EffectType.AchievementComplete.PlayInPanel(activeVfx, depth: 100);
        Focus.Enter(btnBuy.Owner);
    }

    private void ShowPrice()
    {
        // The pack is paid for already, and a click will only report it again, so no price is
        // shown.
        if (Undelivered != null)
        {
            btnBuy.ShowFree();
            return;
        }
        // SalePrice for a price of 10 at 25 percent: 2.5 off is cut to 2, which leaves 8.
        ShopUtils.GetPriceLocalize(Purchaser, StoreSku, SalePrice, itemData.discountRate, out var price, out var formerPrice);
        btnBuy.ShowLocalizedPriceWithFakePrice(price, showFakePrice: itemData.price > 0, formerPrice, sale: "");
    }

    private void ShowIcon()
    {
        // Lines that name no reward are left out of the list, so it can be empty; the pack's own
        // icon then serves.
        if (itemData.isAbsolute && RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, itemData.items) is [var first, ..])
            spIcon.Show(first.AtlasName(), first.IconName(Hero.CharacterId(), ConfigManager));
        else
            spIcon.Show(AtlasNames.SHOP_ICON, itemData.icon);
        spIcon.FitInto(IconSize, IconSize);
    }

    private void ShowFace(bool isUp)
    {
        flipElapsed = null;
        secretMask.Transform.LocalScale = Vector3.One;
        (itemContainer.Active, secretMask.Owner.Active) = (isUp, !isUp);
    }

    private void Flip()
    {
        // A second click during the turn keeps the time already elapsed instead of starting over.
        flipElapsed ??= 0;
        Hero.GetRecurringEventLocalData().SetHiddenStatusForItem(eventId, itemData.itemId);
    }

    private void Buy()
    {
        if (itemData.buyType is RecurringEventBundleData.ForVideo or RecurringEventBundleData.ForSoul)
            return;
        // Checked before the expiry, so that a pack already paid for can still be delivered after
        // the event has closed.
        if (Undelivered is { } paid)
            Report(paid);
        else if (RecurringEventUtils.IsCurrentEventShowingExpired())
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("EVENT_EXPIRED")));
        else
            Pay();
    }

    private void Pay()
    {
        // The receipt is made once per purchase, before the payment. A retry sends the stored
        // record with the same receipt. The callback holds this record too, so it reports the
        // right pack even if the card shows another by then.
        var purchase = new PurchaseSaleOffItemParameter(eventId, itemData.itemId, itemData.items, $"{Guid.NewGuid():N}");
        PurchaseIAPSignal.Dispatch(new(StoreSku, SalePrice, () => Report(purchase)));
    }

    private void Report(PurchaseSaleOffItemParameter purchase)
    {
        PurchaseSaleOffItemSignal.Dispatch(purchase);
        // The payment may finish after the card is gone. The dispatch must come first, as
        // ShowPrice looks the purchase up in the undelivered list.
        if (IsAlive)
            ShowPrice();
    }
}
