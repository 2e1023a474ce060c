namespace Vitrail.Economy;

/// <summary>Opens the card shop on the tab of a pack.</summary>
public sealed class ShowShopCardPopupSignal : Signal<ShowShopCardParameter>;

public sealed class ShowShopCardParameter(ShopCardPackType packType, TriggerReason triggerReason) : AbsShowPopupParameter
{
    public ShopCardPackType ShopCardPackType { get; } = packType;
    public TriggerReason TriggerReason { get; } = triggerReason;
}
