namespace Vitrail.Modes;

public sealed class ShowNewBloodTowerPopupSignal : Signal<TriggerReason>;
