namespace Vitrail.Economy;

/// <summary>Bought time without ads, and what is counted for the offer of it.</summary>
public sealed class AdsInterstitialData
{
    /// <summary>UTC seconds since 1970; 0 when none was ever bought.</summary>
    public long endTime;
    public List<PackTimeData>? packIds = [];
    public int countShowAdsInterInDay;
    public int countOfferRemoveAdsPack;

    /// <summary>Seconds of the local clock since 1970, as the next.</summary>
    public int lastTimeShowAds;
    public int lastTimeClickIconNotify;

    /// <summary>By pack id: purchases that are paid but not yet confirmed by the server.</summary>
    public Dictionary<string, string> undeliveredReceipts = [];

    public void AddTimeShowAdsInterToday() => countShowAdsInterInDay++;

    public void ResetTimeShowAdsInToday() => countShowAdsInterInDay = 0;

    public void AddTimeOfferRemoveAdsPack(int amount) => countOfferRemoveAdsPack += amount;

    public void ResetTimeOfferRemoveAdsPack() => countOfferRemoveAdsPack = 0;
}

/// <summary>A bought pack. Times are UTC seconds since 1970, and only the server sets them.</summary>
public sealed class PackTimeData
{
    public int id;
    public long buyTime;
    public long endTime;
}
