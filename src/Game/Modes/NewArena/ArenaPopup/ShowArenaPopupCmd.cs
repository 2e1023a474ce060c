namespace Vitrail.Modes;

public sealed class ShowArenaPopupSignal : Signal;
