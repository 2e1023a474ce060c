namespace Vitrail.Economy;

/// <summary>Refreshes the remove-ads subscription from the server.</summary>
public sealed class GetRemoveAdsPackSubSignal : Signal;
