namespace Vitrail.Economy;

/// <summary>An offer as a tab of the shop lists it.</summary>
public sealed record ShopMappingData(ShopItemType ShopItemType, ShopTabType ShopTabType, BundleProductInfo Bundle);
