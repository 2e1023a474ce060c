/*
 * Declares the messages of a pack purchase: the request with its payload, and the successes.
 */
namespace Vitrail.Economy;

public sealed class BuyPackItemSignal : Signal<BuyPackItemParameter>;

public sealed record BuyPackItemParameter(PackItemProductInfo PackItemProductInfo, bool EnableBuy);

public sealed class OnBuyPackItemSuccessSignal : Signal<PackItemProductInfo>;

public sealed class OnBuyFirstBundleSuccessSignal : Signal;
