/*
 * Draws the sale tab from eventData. TabContainer calls Fill once the tab is visible and its data
 * is new, and Fill then redraws the timer, the purchase count, the chest effect and the packs. The
 * chest button is wired once and reads eventData at the click, so it passes on the latest chests
 * and count.
 */
namespace Vitrail.Events;

/// <summary>The packs of the sale, and the count of purchases that opens its chests.</summary>
public sealed class BlackFridayTabContainer() : TabContainer(RecurringEventTabType.SALE_OFF)
{
    private const int MAXIMUM_OF_ITEMSHOP = 15;

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly Label lb_ProgressPurchase;

    [Child]
    private readonly ProgressBar sp_ProgressPurchase;

    [Child]
    private readonly SceneObject lb_Chest_Active_Effect;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly Button btnShowChest;

    private readonly List<RecurringEventSaleOffItemView> listRecurringEventSaleOffItem = [];

    [Inject]
    private ShowSaleOffBonusPopupSignal ShowSaleOffBonusPopupSignal { get; set; }

    /// <summary>
    /// At least 1, which keeps the division in Fill away from zero and the bounds of Clamp in
    /// order. With 0 required and 3 bought, the label reads "1/1".
    /// </summary>
    private int MaxBonus => Math.Max(1, eventData.saleOffMaxBonusRequire);
    private int Bonus => Math.Clamp(eventData.totalSaleOffBonus, 0, MaxBonus);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnShowChest.Clicked += () => ShowSaleOffBonusPopupSignal.Dispatch(new(eventData.saleOffChests, Bonus, MaxBonus));
    }

    protected override void Fill()
    {
        ShowEventName();
        timer.Show(eventData.exchangeRewardDate);
        lb_ProgressPurchase.Text = $"{Bonus}/{MaxBonus}";
        // The cast comes before the division; 3 of 10 would give 0 in integers instead of 0.3.
        sp_ProgressPurchase.Value = (float)Bonus / MaxBonus;
        lb_Chest_Active_Effect.Active = eventData.saleOffChests.Any(chest => chest is { isClaimable: true, isClaimed: false });
        listRecurringEventSaleOffItem.Fill(
            table,
            SaleOffTabTemplate.PackPath,
            eventData.saleOffItems.Take(MAXIMUM_OF_ITEMSHOP),
            (view, pack) => view.Show(pack, eventData.eventId)
        );
        scrollView.ResetPosition();
    }
}
