/*
 * Defines the request to open the shop: the tab wanted, and the trigger reason reported to
 * metrics.
 */
namespace Vitrail.Economy;

public sealed class ShowShopResourceSignal : Signal<ShowShopResourceParameter>;

public sealed class ShowShopResourceParameter(ShopTabType tab, TriggerReason triggerReason) : AbsShowPopupParameter
{
    public ShopTabType ShopTabType { get; } = tab;
    public TriggerReason TriggerReason { get; } = triggerReason;
}
