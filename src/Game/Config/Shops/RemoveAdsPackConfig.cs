/*
 * Reads the packs and their rewards from two tables and joins them by pack id. OnMapValue does
 * this once after the JSON fields are filled, and the getters then serve the cached lists without
 * copying them. Inactive packs are not filtered out, so callers have to look at IsActive
 * themselves.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Packs that remove the ad breaks before rewards for some days.</summary>
public sealed class RemoveAdsPackConfig : Config
{
    [JsonInclude]
    private Dictionary<string, RemoveAdsPackInfo> packs = [];

    [JsonInclude]
    private Dictionary<string, RemoveAdsPackRewardInfo> rewards = [];
    private List<RemoveAdsPackInfo> packInfosCache = [];
    /// <summary>
    /// Has an entry for each pack, with an empty list if it has no rewards.
    /// </summary>
    private readonly Dictionary<int, List<RemoveAdsPackRewardInfo>> packRewardById = [];

    public void OnMapValue(string text)
    {
        packInfosCache = [.. packs.Values];
        // Add throws on a repeated pack id, and also if this runs a second time on the same
        // object. Rewards keep the order of their table, and one whose pack doesn't exist is
        // dropped.
        foreach (var pack in packInfosCache)
            packRewardById.Add(pack.Id, [.. rewards.Values.Where(reward => reward.BundleId == pack.Id)]);
    }

    public List<RemoveAdsPackInfo> GetRemoveAdsPack() => packInfosCache;

    public List<RemoveAdsPackRewardInfo>? GetRewardInfoByPackId(int id)
    {
        if (packRewardById.TryGetValue(id, out var ofPack))
            return ofPack;
        // Reached only for an unknown pack id, since a pack without rewards has an empty list and
        // returns above.
        DLog.Log("Not have reward for this pack Id", new(1, 0, 0));
        return null;
    }
}

public sealed class RemoveAdsPackInfo
{
    [JsonInclude]
    private int id,
        time;

    [JsonInclude]
    private string localizationNamePack,
        localizationDescPack,
        sku;

    [JsonInclude]
    private bool bestTag,
        extraTag,
        isActive,
        isUnlockOnExpire;

    [JsonInclude]
    private double price;

    public int Id => id;
    public string LocalizationNamePack => localizationNamePack;
    public string LocalizationDescPack => localizationDescPack;
    public bool BestTag => bestTag;
    public bool ExtraTag => extraTag;
    public double Price => price;

    /// <summary>Days.</summary>
    public int Time => time;
    public bool IsActive => isActive;

    /// <summary>Whether it can only be bought again when its time is over.</summary>
    public bool IsUnlockOnExpire => isUnlockOnExpire;

    /// <summary>Without the prefix of the store.</summary>
    public string Sku() => sku;
}

public sealed class RemoveAdsPackRewardInfo
{
    [JsonInclude]
    private int id,
        bundleId;

    [JsonInclude]
    private string rewardType;

    [JsonInclude]
    private List<double> value = [],
        quantity = [];

    public int RewardId => id;

    /// <summary>The pack that it is in.</summary>
    public int BundleId => bundleId;
    /// <summary>
    /// The same text is read in two ways, here and in RewardType, so it has to be valid for
    /// whichever of them a caller uses.
    /// </summary>
    public ItemType ItemType => rewardType.ToItemType();
    public RewardType RewardType => rewardType.ToRewardType();
    /// <summary>
    /// Only the first number of the list counts, and its fraction is cut off: 2.9 gives 2. The row
    /// needs at least one number, as an empty list throws.
    /// </summary>
    public int Value => (int)value[0];
    public int Quantity => (int)quantity[0];
}
