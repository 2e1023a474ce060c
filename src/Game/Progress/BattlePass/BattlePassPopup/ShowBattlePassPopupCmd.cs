namespace Vitrail.Progress;

public sealed class ShowBattlePassPopupSignal : Signal;
