namespace Vitrail.Economy;

public sealed class ShowSubscriptionPopupSignal : Signal;
