namespace Vitrail.Economy;

/// <param name="coundownTimeShowAds">Seconds from one interstitial's end to the next request that may show one.</param>
/// <param name="paidThreshold">The money from which on a paying player counts as a VIP.</param>
public sealed record ShowAdsInterConditionData(
    bool isTurnOnAdsInter,
    int coundownTimeShowAds,
    int paidThreshold,
    ADS_INTER_PAID_CONTEXT paidContext
);
