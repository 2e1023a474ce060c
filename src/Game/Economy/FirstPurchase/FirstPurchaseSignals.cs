namespace Vitrail.Economy;

/// <summary>Pays for a bundle and grants it.</summary>
public sealed class BuyFirstPurchaseSignal : Signal<BundleProductInfo>;

public sealed class OnBuyFirstBundleSuccessSignal : Signal;

public sealed class ShowFirstPurchasePopupSignal : Signal<ShowFirstPurchaseParameter>;
