namespace Vitrail.Economy;

public sealed class ShowBuyArcanaTokenPopupSignal : Signal<BuyArcanaTokenParamter>;

public sealed class BuyArcanaTokenParamter(ResourcesType resourceType, int quantity) : AbsShowPopupParameter
{
    public ResourcesType resourceType { get; } = resourceType;
    public int quantity { get; } = quantity;
}
