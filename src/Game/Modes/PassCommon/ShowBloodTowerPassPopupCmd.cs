/*
 * Signal dispatched to open the tower's pass popup, as after a purchase.
 */
namespace Vitrail.Modes;

public sealed class ShowBloodTowerPassPopupSignal : Signal;
