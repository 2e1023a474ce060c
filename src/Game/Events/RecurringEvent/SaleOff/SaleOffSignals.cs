/*
 * Declares the signals of the sale and what they carry: showing the event popup, buying a pack,
 * showing the chest popup and claiming a chest. Buying and claiming each have a pair, a request
 * signal that names the event and the item or chest, and a success signal that carries the
 * server's reply. Views redraw from the second, as SaleOffChestMediator does for the chest popup.
 */
namespace Vitrail.Events;

/// <inheritdoc cref="ShowRecurringPopupSignal"/>
public sealed class ShowSaleOffEventPopupSignal : Signal<ShowRecurringEventPopupParameter, Action<ShowRecurringEventPopupParameter>>;

public sealed class PurchaseSaleOffItemSignal : Signal<PurchaseSaleOffItemParameter>;

public sealed record PurchaseSaleOffItemParameter(string eventId, int itemId, Action Success);

public sealed class PurchaseSaleOffItemSuccessSignal : Signal<PurchaseSaleOffItemResponseData>;

public sealed class ShowSaleOffBonusPopupSignal : Signal<ShowSaleOffBonusPopupParameter>;

public sealed class ShowSaleOffBonusPopupParameter(SaleOffChestData[] listSaleOffChestData, int totalSaleOffBonus, int maxSaleOffBonus)
    : AbsShowPopupParameter
{
    public SaleOffChestData[] listSaleOffChestData { get; } = listSaleOffChestData;
    public int totalSaleOffBonus { get; } = totalSaleOffBonus;
    public int maxSaleOffBonus { get; } = maxSaleOffBonus;
}

public sealed class ClaimSaleOffChestSignal : Signal<ClaimSaleOffChestParameter>;

public sealed record ClaimSaleOffChestParameter(string eventId, int chestId, Action Success);

public sealed class ClaimSaleOffChestSuccessSignal : Signal<ClaimSaleOffChestResponseData>;
