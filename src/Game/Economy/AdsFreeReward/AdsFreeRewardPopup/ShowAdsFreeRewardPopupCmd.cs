namespace Vitrail.Economy;

public sealed class ShowAdsFreeRewardPopupSignal : Signal;
