namespace Vitrail.Modes;

/// <summary>What the arena's server does not keep of a hero.</summary>
public sealed class ArenaData
{
    /// <summary>Purchases in this season, by the id of the offer.</summary>
    public Dictionary<string, int> purchaseItems = [];

    /// <summary>Today's claims.</summary>
    public List<int> questsClaimed = [];
    public bool isClaimedRewardDaily;

    /// <summary>UTC seconds since 1970.</summary>
    public int lastTickRefreshOpponent;

    /// <summary>Free new opponents still have to wait.</summary>
    public bool waitRefresh;
    public int seasonId;

    /// <summary>Server time at which the day of the claims ends.</summary>
    public int nextDayAt;

    public bool HasClaimedQuest(int id) => questsClaimed.Contains(id);

    public void ClaimQuest(int id) => questsClaimed.Add(id);

    public bool HasClaimReward() => isClaimedRewardDaily;

    public void ClaimReward() => isClaimedRewardDaily = true;

    public void LogPurchase(int id) => purchaseItems[$"{id}"] = GetPurchaseTime(id) + 1;

    public int GetPurchaseTime(int id) => purchaseItems.GetValueOrDefault($"{id}");

    public void NextDay()
    {
        questsClaimed.Clear();
        isClaimedRewardDaily = false;
    }

    public void NextSeason() => purchaseItems.Clear();
}
