namespace Vitrail.Online;

public sealed class ShowMailBoxPopupSignal : Signal;
