/*
 * Sent without data to ask for the vendor popup.
 */
namespace Vitrail.Economy;

public sealed class ShowShopVendorPopupSignal : Signal;
