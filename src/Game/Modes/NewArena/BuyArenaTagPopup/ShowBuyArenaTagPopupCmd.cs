namespace Vitrail.Modes;

public sealed class ShowBuyArenaTagPopupSignal : Signal;
